import { makeAutoObservable, observableRef } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type BankInfo, withdrawService } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isWholePhoneNumber } from '#/ui/form/phoneNumber.ts'
import { showToast } from '#/ui/showToast.tsx'
import { bindPayCard, bindWithdrawCard } from './bindBankCard.tsx'
import { isWholeCardNumber } from './cardNumber.ts'

export class AddCardPageState {
  /** The number of the card, without blanks. */
  bankNo = ''
  private typedPhone: string | undefined
  /** The bank and kind of the card; undefined while the number is incomplete. */
  bank: LoadedValue<BankInfo> | undefined
  readonly isForWithdrawals: boolean

  constructor(isForWithdrawals: boolean) {
    this.isForWithdrawals = isForWithdrawals
    makeAutoObservable(this, { bank: observableRef })
  }

  /** The user's own number, until they type something. */
  get phone() {
    return this.typedPhone ?? appGlobals.currentUser?.mobile ?? ''
  }

  /** A debit card: others cannot be bound. */
  get recognised() {
    return this.bank?.value?.cardType === 'DEBIT'
  }

  /** Looks up each number in a `LoadedValue` of its own, so that a late reply is never shown for another number. */
  editBankNo(digits: string) {
    if (digits === this.bankNo) return
    this.bankNo = digits
    this.bank = isWholeCardNumber(digits)
      ? new LoadedValue(() => withdrawService.fetchPayBankInfo(digits))
      : undefined
    void this.bank?.refresh()
  }

  editPhone(digits: string) {
    this.typedPhone = digits
  }

  /** Returns whether the card is bound. */
  async submitAddCard(): Promise<boolean> {
    const { bankNo, phone } = this
    if (!isWholePhoneNumber(phone)) {
      showToast('手机号不正确')
      return false
    }
    const bind = this.isForWithdrawals ? bindWithdrawCard : bindPayCard
    const isBound = await bind({ bankNo, phone })
    if (isBound) showToast('绑定成功')
    return isBound
  }
}
