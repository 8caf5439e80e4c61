import { isWeChatInstalled, launchWeChatMiniProgram, weChat } from '#/bridge/weChat.ts'
import { isNotBlank } from '#/net/format.ts'
import { type MiniProgramConfig, userConfigService } from '#/services/account/UserConfigService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { whileLoading } from '#/ui/loading.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Opens the page of the operator's mini program on which the user follows the operator. */
export async function openWeChatFollowMiniProgram() {
  const config = await loadMiniProgram()
  if (!config) return
  const path = config.miniprogramPagePath ?? '/pages/wechat/qr-follow'
  const userId = appGlobals.currentUser?.id ?? ''
  await launchWeChatMiniProgram(
    config.miniprogramAppid,
    `${path}${path.includes('?') ? '&' : '?'}userId=${userId}`,
  )
}

interface Card {
  /** The page of the mini program that the card opens. */
  path: string
  title: string
  description: string
  /** A small picture as a Base64 text. */
  thumbnail: string
}

/** Shares a card of the operator's mini program to a chat. Callers tell the user when it fails. */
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

/** The configuration of a mini program that can be opened; else tells the user why it cannot. */
async function loadMiniProgram(): Promise<(MiniProgramConfig & { miniprogramAppid: string }) | undefined> {
  if (!(await isWeChatInstalled())) {
    showToast('请先安装微信')
    return
  }
  const config = await whileLoading(userConfigService.fetchMiniProgramConfig, '正在打开微信小程序')
  const miniprogramAppid = config?.miniprogramAppid
  if (isNotBlank(miniprogramAppid)) return { ...config, miniprogramAppid }
  showToast('小程序配置未开启，请联系管理员')
}
