import { openInWebView, type WebViewPageOptions } from '#/bridge/openLink.ts'
import { isWeChatInstalled, launchWeChatMiniProgram } from '#/bridge/weChat.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

interface MiniProgram {
  /** Names it in WeChat; "" where the operator has none. */
  account: string
  path: string
  /** Stands under the loading ring. */
  text?: string
}

const failure = '打开失败，请重试'

/** Opens a page of a WeChat mini program, or says why it can't be opened. */
export async function openMiniProgram({ account, path, text = '正在打开微信小程序' }: MiniProgram) {
  if (!account) return showToast('小程序配置未开启，请联系管理员')
  if (!(await isWeChatInstalled())) return showToast('请先安装微信')
  const launch = await askServer(() => launchWeChatMiniProgram(account, path), {
    text,
    insteadOfReason: failure,
  })
  if (launch?.value === false) showToast(failure)
}

/** For a phone without the platform's app: its mini program, else its web page. */
export async function openMiniProgramOrWebPage(program: MiniProgram, url = '', options?: WebViewPageOptions) {
  const canOpen = program.account !== '' && (await isWeChatInstalled())
  if (url && !canOpen) openInWebView(url, options)
  else await openMiniProgram(program)
}
