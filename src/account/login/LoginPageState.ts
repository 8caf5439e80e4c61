/*
 * Runs the login through WeChat. startWeChatLogin just asks for consent and then for
 * authorisation; the code arrives separately, through the callback that start registers, so start
 * has to run first. The code then goes to the server, whose answer leads either to the phone
 * number page or to the shared handling of logins.
 */
import { makeAutoObservable } from 'mobx'
import { handleLoginResult } from '#/actions/login/loginResult.ts'
import { WeChatAuthorisation } from '#/bridge/WeChatAuthorisation.ts'
import { isWeChatInstalled } from '#/bridge/weChat.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { authService } from '#/services/account/AuthService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { AgreementConsent } from './AgreementConsent.tsx'

/** Sent with a code from WeChat: the code is for a login. */
const loginState = 'vantrel_login'

const failed = '登录失败'

export class LoginPageState {
  readonly consent = new AgreementConsent()
  hasWeChat = false
  readonly #authorisation = new WeChatAuthorisation()
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  async start() {
    this.#authorisation.onCode(this.#closed, (code) => this.completeWeChatLogin(code))
    this.hasWeChat = await isWeChatInstalled()
  }

  async startWeChatLogin() {
    if (!(await this.consent.ask())) return
    if (!(await this.#authorisation.ask())) showToast(failed)
  }

  private async completeWeChatLogin(code: string) {
    const login = await askServer(() => authService.submitSocialLogin(code, loginState), {
      refusal: failed,
    })
    if (!login) return
    const { mobile, openId } = login
    // All three must hold: with skipMobile 0, no mobile and an openId, the user goes on to enter a
    // number for that openId. With skipMobile 1, or a mobile in the answer, the login is completed
    // at once.
    const lacksNumber = appGlobals.config.skipMobile === 0 && mobile === undefined && openId !== ''
    if (lacksNumber) void pushNamedRoute('/loginSecond', { openId })
    else await handleLoginResult(async () => login)
  }
}
