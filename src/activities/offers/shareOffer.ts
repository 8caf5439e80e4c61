import { copyText } from '#/actions/share/copyText.ts'
import { isWeChatInstalled, weChat } from '#/bridge/weChat.ts'
import { appLog } from '#/net/appLog.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

const failure = '分享失败，请重试'

/** Copies an offer with the address of its web page, and hands it to a chat where there is WeChat. */
export async function shareOffer(title: string, fetchAddress: () => Promise<string>) {
  const address = await askServer(fetchAddress, { text: '生成分享链接', insteadOfReason: failure })
  if (address === '') showToast('生成链接失败')
  if (!address) return
  const text = `${title}\n-------\n${address}`
  try {
    await copyText(text, '已复制，打开微信分享给好友')
    if (await isWeChatInstalled()) await weChat.shareText({ text, scene: 'session' })
  } catch (error) {
    appLog('offer', error)
    showToast(failure)
  }
}
