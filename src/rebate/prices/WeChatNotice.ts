/*
 * Loads whether WeChat reminders are offered and on, and changes that. The single loaded answer
 * feeds both getters, so they change together.
 */
import { openWeChatFollowMiniProgram } from '#/actions/links/weChatMiniProgram.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userConfigService } from '#/services/account/UserConfigService.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'

/** Notifications about prices through WeChat. The user gets them by following the operator there. */
export class WeChatNotice {
  readonly #answer: LoadedValue<{ isOffered: boolean; isOn: boolean }>

  constructor(closed: AbortSignal) {
    this.#answer = new LoadedValue(keepTryingNewest(loadNotice, closed))
  }

  /**
   * False until the first answer arrives, which keeps the switch hidden.
   */
  get isOffered() {
    return this.#answer.value?.isOffered === true
  }

  get isOn() {
    return this.#answer.value?.isOn === true
  }

  refresh() {
    return this.#answer.refresh()
  }

  async turn(on: boolean) {
    // The user follows the operator inside WeChat, so nothing is settled here. The page refreshes
    // the notice on resume.
    if (on) return openWeChatFollowMiniProgram()
    const isOff = await askServer(userConfigService.submitPriceProtectWechatNotifyOff)
    // Otherwise the server's state is uncertain, so it is read again.
    if (isOff) this.#answer.settle({ isOffered: this.isOffered, isOn: false })
    else await this.refresh()
  }
}

async function loadNotice() {
  // A guest gets no switch, and neither request is sent.
  if (!(await getAccessToken())) return { isOffered: false, isOn: false }
  const [{ showWechatNotify }, isOn] = await Promise.all([
    userConfigService.fetchMiniProgramConfig(),
    userConfigService.fetchPriceProtectWechatNotify(),
  ])
  return { isOffered: showWechatNotify === 1, isOn }
}
