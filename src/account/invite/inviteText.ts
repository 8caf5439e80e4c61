import { fillShareText } from '#/actions/share/fillShareText.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** The operator's text for sharing, for those who are to have the application. Its lines about goods are left out. */
export function inviteText(code: string): string {
  const { share, shareContent } = appGlobals.shareConfig
  const values = { code: code && `邀请码：${code}\n━┉┉┉┉∞┉┉┉┉━\n` }
  const text = shareContent
    .split('\n')
    .map((line) => fillShareText(line, values))
    .filter((line) => !/#\w+#/.test(line))
    .join('\n')
  return text || share
}
