/*
 * Holds what the user fills in to withdraw commission, together with the config and the bank list
 * that the form offers. Submitting runs in fixed steps: readWithdrawForm checks the fields and
 * gives either a message to show or the finished request, and only the latter goes out through
 * spendOnce. The amount and the method are emptied on success alone, so a refused request can be
 * corrected and sent again.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { spendOnce } from '#/account/funds/spendOnce.ts'
import { AddedPictures } from '#/actions/upload/AddedPictures.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { tradeConfigService } from '#/services/mall/TradeConfigService.ts'
import { type BrokerageWithdrawal, brokerageService } from '#/services/team/BrokerageService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { type PayeeDetails, readWithdrawForm } from './readWithdrawForm.ts'
import { brokerageWithdrawMethods, type PayeeDetail, type WithdrawMethod } from './withdrawMethods.ts'

export class MallBrokerageWithdrawPageState {
  readonly config = new LoadedValue(tradeConfigService.fetchTradeConfig)
  readonly banks = new LoadedValue(brokerageService.fetchBankNameDict)
  /** In yuan, as the user has typed it. */
  amount = ''
  /**
   * Undefined until the user picks one, and again after a successful request.
   */
  method: WithdrawMethod | undefined
  details: PayeeDetails = {}
  /** At most one picture: the code with which others pay the user. */
  payeeCodes: AddedPictures
  submitting = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    this.payeeCodes = new AddedPictures(closed)
    makeAutoObservable(this, { method: observableRef })
  }

  start() {
    void this.config.refresh()
    void this.banks.refresh()
  }

  get offeredMethods(): WithdrawMethod[] {
    // Nothing is offered until the config has loaded. The filter keeps the order of
    // brokerageWithdrawMethods, so an offer of [5, 2] and one of [2, 5] give the same list.
    const offered = this.config.value?.brokerageWithdrawTypes ?? []
    return brokerageWithdrawMethods.filter(({ value }) => offered.includes(value))
  }

  editAmount(amount: string) {
    this.amount = amount
  }

  /** Clears what was filled in for another method, with pictures that are still uploading. */
  chooseMethod(method: WithdrawMethod | undefined) {
    this.method = method
    this.details = {}
    this.payeeCodes = new AddedPictures(this.#closed)
  }

  editDetail(name: PayeeDetail, value: string | number) {
    this.details[name] = value
  }

  /** Returns true once the server has accepted the request. After a failure the form stays filled in. */
  async submitBrokerageWithdraw(): Promise<boolean> {
    const [qrCodeUrl] = this.payeeCodes.urls
    // The picture's address is kept in payeeCodes, not in details, so it is merged in here; with
    // no picture it is undefined.
    const form = { amount: this.amount, method: this.method, details: { ...this.details, qrCodeUrl } }
    // Either limit is undefined while its source has not loaded, and readWithdrawForm then does
    // not apply it.
    const withdrawal = readWithdrawForm(form, {
      balance: appGlobals.currentBrokerageUserRecord?.brokeragePrice,
      minimum: this.config.value?.brokerageWithdrawMinPrice,
    })
    if (typeof withdrawal === 'string') {
      showToast(withdrawal)
      return false
    }
    const withdraw = () => this.send(withdrawal)
    // The wallet page's transfer to the balance spends under the same key, 'commission'.
    const isDone = await askServer(() => spendOnce('commission', withdraw), { refusal: '提现申请失败' })
    if (!isDone) return false
    this.amount = ''
    this.chooseMethod(undefined)
    return true
  }

  private async send(withdrawal: BrokerageWithdrawal) {
    // Set here rather than at the start of the submission, so the button is busy just while the
    // request itself runs; finally clears it after a failure too.
    this.submitting = true
    try {
      await brokerageService.createBrokerageWithdraw(withdrawal)
    } finally {
      this.submitting = false
    }
  }
}
