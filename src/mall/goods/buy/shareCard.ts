import { openWeChatMiniProgram } from '#/actions/links/weChatMiniProgram.ts'
import { loadShareImageBytes } from '#/actions/share/loadShareImageBytes.ts'
import { appLog } from '#/net/appLog.ts'
import { resolveImageUrl } from '#/ui/picture/resolveImageUrl.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Shares a card of the operator's mini program; a toast says when that fails. */
export async function shareCard(card: Parameters<typeof openWeChatMiniProgram>[0]) {
  try {
    await openWeChatMiniProgram(card)
  } catch (error) {
    appLog('share', error)
    showToast('分享失败，请确认已安装微信')
  }
}

/** A card without a picture is better than none. */
export async function loadThumbnail(address: string): Promise<string> {
  try {
    return address && (await loadShareImageBytes(resolveImageUrl(address), 200, 200))
  } catch (error) {
    appLog('loadThumbnail', error)
    return ''
  }
}
