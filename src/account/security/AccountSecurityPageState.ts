import { makeAutoObservable } from 'mobx'
import { alipay } from '#/bridge/alipay.ts'
import { WeChatAuthorisation } from '#/bridge/WeChatAuthorisation.ts'
import { appLog } from '#/net/appLog.ts'
import { authService } from '#/services/account/AuthService.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Tells the server what a code of WeChat is for. */
const bindingState = 'vantrel_binding'

const refused = '授权失败'

/** Whether accounts of others belong to the user's. What the server has not told, a tap asks for again. */
export class AccountSecurityPageState {
  loading = true
  /** Nobody is signed in, perhaps since the server has ended the session. */
  isGuest = false
  isWeChatBound: boolean | undefined
  isAlipayBound: boolean | undefined
  readonly #authorisation = new WeChatAuthorisation()
  readonly #closed: AbortSignal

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

  async loadAccountSecurityInfo() {
    const [isWeChatBound, isAlipayBound] = await Promise.all([
      userService.hasSocialUser().catch(() => this.isWeChatBound),
      hasAlipay().catch(() => this.isAlipayBound),
    ])
    const isGuest = !(await getAccessToken())
    Object.assign(this, { isWeChatBound, isAlipayBound, isGuest, loading: false })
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
    this.tellBinding(isBound, '该微信已被授权，请使用其他微信账号')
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
    this.tellBinding(isBound, refused)
  }

  /** What holds now the server knows best: it may have bound an account though its reply was lost. */
  private tellBinding(isBound: boolean | undefined, refusal: string) {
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
