import { makeAutoObservable } from 'mobx'
import { handleLoginResult } from '#/actions/login/loginResult.ts'
import { isWeChatInstalled, onWeChatResponse, type WeChatResponse, weChat } from '#/bridge/weChat.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { authService } from '#/services/account/AuthService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { AgreementConsent } from './AgreementConsent.tsx'

/** Tells the answer to a login from the one to the binding of an account, which WeChat reports in the same way. */
const loginState = 'vantrel_login'

const failed = '登录失败'

export class LoginPageState {
  readonly consent = new AgreementConsent()
  hasWeChat = false
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, { consent: false, closed: false })
  }

  async start() {
    onWeChatResponse(this.closed, (response) => this.onWeChatLoginResponse(response))
    this.hasWeChat = await isWeChatInstalled()
  }

  async startWeChatLogin() {
    if (!(await this.consent.ask())) return
    const request = weChat.sendAuth({ scope: 'snsapi_userinfo', state: loginState })
    const { value: isOpened } = await request.catch(() => ({ value: false }))
    if (!isOpened) showToast(failed)
  }

  private onWeChatLoginResponse({ errCode, code, state }: WeChatResponse) {
    if (state === loginState && errCode === 0 && code) void this.completeWeChatLogin(code)
  }

  private async completeWeChatLogin(code: string) {
    const login = await askServer(() => authService.submitSocialLogin(code, loginState), {
      refusal: failed,
    })
    if (!login) return
    const { mobile, openId } = login
    const lacksNumber = appGlobals.config.skipMobile === 0 && mobile === undefined && openId !== ''
    if (lacksNumber) void pushNamedRoute('/loginSecond', { openId })
    else await handleLoginResult(async () => login)
  }
}
