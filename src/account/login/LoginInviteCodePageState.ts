/*
 * Holds the entry of the invitation page, decides whether it can be sent or skipped, and closes
 * the page after a success.
 */
import { makeAutoObservable } from 'mobx'
import { isHuaweiDevice } from '#/bridge/isHuaweiDevice.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { readPrefString } from '#/store/preferences.ts'
import { isWholePhoneNumber } from '#/ui/form/phoneNumber.ts'
import { sendInviteCode } from '../invite/sendInviteCode.ts'

export class LoginInviteCodePageState {
  entry = ''
  mayBeSkipped = false
  readonly #close: () => void

  constructor(close: () => void) {
    this.#close = close
    makeAutoObservable(this)
  }

  async start() {
    // The code that the inviter's text had, copied before the application was opened.
    this.entry ||= await readPrefString('inviteCode')
    this.mayBeSkipped = appGlobals.config.skipCode === 1 || (await isHuaweiDevice())
  }

  /** An invitation code or the inviter's phone number. */
  get inviter() {
    return this.entry.replace(/\s/g, '')
  }

  /**
   * Counted without whitespace: "ab 12" has four characters and passes, while "abc" is too short.
   * Anything longer than eight must be a whole phone number.
   */
  get canBeSent() {
    const { length } = this.inviter
    return (length >= 4 && length <= 8) || isWholePhoneNumber(this.inviter)
  }

  async submitInviteCode() {
    if (!this.canBeSent) return
    // An empty string also means that an inviter is bound, so only undefined keeps the page open.
    if ((await sendInviteCode('parentCode', this.inviter)) !== undefined) this.#close()
  }
}
