import { openMiniProgram } from '#/actions/platforms/openMiniProgram.ts'
import { isWeChatInstalled, weChat } from '#/bridge/weChat.ts'
import { type MiniProgramConfig, userConfigService } from '#/services/account/UserConfigService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens the page of the operator's mini program on which the user follows the operator. */
export async function openWeChatFollowMiniProgram() {
  const config = await loadMiniProgram()
  if (!config) return
  const path = config.miniprogramPagePath || '/pages/wechat/qr-follow'
  const userId = appGlobals.currentUser?.id ?? ''
  await openMiniProgram({
    account: config.miniprogramAppid,
    path: `${path}${path.includes('?') ? '&' : '?'}userId=${userId}`,
  })
}

interface Card {
  /** The page of the mini program that the card opens. */
  path: string
  title: string
  description: string
  /** A small picture as a Base64 text. */
  thumbnail: string
}

/** Shares a card of the operator's mini program to a chat. Callers show a failure. */
export async function openWeChatMiniProgram({ path, title, description, thumbnail }: Card) {
  const config = await loadMiniProgram()
  if (!config) return
  await weChat.shareMiniProgram({
    userName: config.miniprogramAppid,
    path,
    webPageUrl: path,
    miniProgramType: 0,
    title,
    description,
    withShareTicket: false,
    thumbData: thumbnail,
    scene: 'session',
  })
}

/** The configuration of a mini program that can be opened; undefined after a message that says why it cannot. */
async function loadMiniProgram(): Promise<MiniProgramConfig | undefined> {
  if (!(await isWeChatInstalled())) {
    showToast('请先安装微信')
    return undefined
  }
  const config = await askServer(userConfigService.fetchMiniProgramConfig, { text: '正在打开微信小程序' })
  if (!config || config.miniprogramAppid) return config
  showToast('小程序配置未开启，请联系管理员')
  return undefined
}
