import { makeAutoObservable } from 'mobx'
import { alipay } from '#/bridge/alipay.ts'
import { WeChatAuthorisation } from '#/bridge/WeChatAuthorisation.ts'
import { appLog } from '#/net/appLog.ts'
import { NewestLoad } from '#/net/NewestLoad.ts'
import { authService } from '#/services/account/AuthService.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Sent with a code from WeChat: the code is for binding the account. */
const bindingState = 'vantrel_binding'

const refused = '授权失败'

/**
 * Whether a WeChat and an Alipay account are bound to the user's. A tap on a status that has not loaded retries it.
 */
export class AccountSecurityPageState {
  loading = true
  /** Nobody is signed in, perhaps since the server has ended the session. */
  isGuest = false
  isWeChatBound: boolean | undefined
  isAlipayBound: boolean | undefined
  readonly #authorisation = new WeChatAuthorisation()
  readonly #closed: AbortSignal
  readonly #newest = new NewestLoad()

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    this.#authorisation.onCode(this.#closed, (code) => this.completeWeChatBinding(code))
    void this.loadAccountSecurityInfo()
  }

  get isIncomplete() {
    return this.isWeChatBound === undefined || this.isAlipayBound === undefined
  }

  loadAccountSecurityInfo() {
    const none = () => undefined
    return this.#newest.run(
      async () => {
        const answers = await Promise.all([userService.hasSocialUser().catch(none), hasAlipay().catch(none)])
        return { answers, isGuest: !(await getAccessToken()) }
      },
      ({ answers: [isWeChatBound = this.isWeChatBound, isAlipayBound = this.isAlipayBound], isGuest }) => {
        Object.assign(this, { isWeChatBound, isAlipayBound, isGuest, loading: false })
      },
      { failure: undefined },
    )
  }

  async bindWeChatAccount() {
    if (this.isWeChatBound) return showToast('微信已授权')
    if (this.isWeChatBound === undefined) {
      this.isWeChatBound = await askServer(userService.hasSocialUser)
      return
    }
    const isSent = await this.#authorisation.ask()
    appLog(`wx authed: ${isSent}`)
    if (!isSent) showToast(refused)
  }

  private async completeWeChatBinding(code: string) {
    const isBound = await askServer(() => authService.submitSocialBindAuth(code, bindingState))
    if (isBound) this.isWeChatBound = true
    this.showBindingResult(isBound, '该微信已被授权，请使用其他微信账号')
  }

  async handleAlipayAuthResult() {
    if (this.isAlipayBound) return showToast('支付宝已授权')
    if (this.isAlipayBound === undefined) {
      this.isAlipayBound = await askServer(hasAlipay)
      return
    }
    const authInfo = await askServer(authService.fetchAlipayAuthInfo)
    if (!authInfo) return
    const code = await askAlipayForCode(authInfo)
    const isBound = code !== '' && (await askServer(() => authService.submitAlipayBinding(code)))
    if (isBound) this.isAlipayBound = true
    this.showBindingResult(isBound, refused)
  }

  /** Reloads the status too, as the server may have bound the account although its reply was lost. */
  private showBindingResult(isBound: boolean | undefined, refusal: string) {
    if (isBound !== undefined) showToast(isBound ? '授权成功' : refusal)
    void this.loadAccountSecurityInfo()
  }
}

async function hasAlipay() {
  await userService.loadCurrentUser()
  return Boolean(appGlobals.currentUser?.aliProfile)
}

/** What the server needs to bind the account; "" when the user does not agree. */
async function askAlipayForCode(authInfo: string): Promise<string> {
  const { result } = await alipay.auth({ authInfo }).catch(() => ({ result: '' }))
  const answer = new URLSearchParams(result)
  return (answer.get('result_code') === '200' && answer.get('auth_code')) || ''
}
