import { appGlobals } from '#/store/appGlobals.ts'

/** What is filled in: `#url#`. */
const place = /#(\w+)#/g

/** The operator's text for sharing, for those who are to have the application. Its lines about goods are left out. */
export function inviteText(code: string): string {
  const { shareConfig, config } = appGlobals
  const values: Record<string, string> = {
    url: shareConfig.share,
    APPNAME: config.appInfo.appName,
    code: code && `邀请码：${code}\n━┉┉┉┉∞┉┉┉┉━\n`,
  }
  const text = shareConfig.shareContent
    .split('\n')
    .filter((line) => [...line.matchAll(place)].every(([, name = '']) => name in values))
    .map((line) => line.replace(place, (_, name) => values[name] ?? ''))
    .join('\n')
  return text || shareConfig.share
}
