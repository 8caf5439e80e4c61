import { openWeChatFollowMiniProgram } from '#/actions/links/weChatMiniProgram.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userConfigService } from '#/services/account/UserConfigService.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'

/** Whether news of prices come through WeChat. They do as soon as the user follows the operator there. */
export class WeChatNotice {
  private readonly answer = new LoadedValue(async () => {
    if (!(await getAccessToken())) return { isOffered: false, isOn: false }
    const [{ showWechatNotify }, isOn] = await Promise.all([
      userConfigService.fetchMiniProgramConfig(),
      userConfigService.fetchPriceProtectWechatNotify(),
    ])
    return { isOffered: showWechatNotify === 1, isOn }
  })

  get isOffered() {
    return this.answer.value?.isOffered === true
  }

  get isOn() {
    return this.answer.value?.isOn === true
  }

  refresh() {
    return this.answer.refresh()
  }

  async turn(on: boolean) {
    if (on) return openWeChatFollowMiniProgram()
    await askServer(userConfigService.submitPriceProtectWechatNotifyOff)
    await this.refresh()
  }
}
