/*
 * Holds the typed number and, once it is whole and consent is given, has a code sent and opens the
 * page for entering it.
 */
import { makeAutoObservable } from 'mobx'
import { sendSmsCodeWithCaptcha } from '#/actions/login/sendSmsCodeWithCaptcha.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { isWholePhoneNumber } from '#/ui/form/phoneNumber.ts'
import { AgreementConsent } from './AgreementConsent.tsx'

export class LoginPhonePageState {
  readonly consent = new AgreementConsent()
  mobile = ''
  /** The WeChat account that the number is for, or "". */
  readonly #openId: string

  constructor(openId = '') {
    this.#openId = openId
    makeAutoObservable(this)
  }

  get isNumber() {
    return isWholePhoneNumber(this.mobile)
  }

  async requestLoginSmsCode() {
    // Copied before the waits, since the field can change this.mobile meanwhile: the next page
    // must get the number that the code was sent to.
    const { mobile } = this
    if (!this.isNumber || !(await this.consent.ask())) return
    if (await sendSmsCodeWithCaptcha(mobile, 1))
      void pushNamedRoute('/loginThird', { mobile, openId: this.#openId })
  }
}
