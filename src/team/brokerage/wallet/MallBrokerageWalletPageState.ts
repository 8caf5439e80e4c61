/*
 * Holds a wallet page's summary, its two paged lists and the period that filters them, and moves
 * commission into the balance. Just the open tab's list is loaded; the loaders read the period at
 * each request, so a new period or day needs only a restart of that list. The other one catches up
 * when the user switches to it. The closed signal ties the summary and the refresh listener to the
 * life of the page.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { moneyFigure } from '#/account/funds/moneyFigure.ts'
import { spendOnce } from '#/account/funds/spendOnce.ts'
import { readAmount } from '#/lib/money.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type Period, today } from '#/net/period.ts'
import { withdrawService } from '#/services/account/WithdrawService.ts'
import { type BrokerageSummary, brokerageService } from '#/services/team/BrokerageService.ts'
import type { BrokerageRecord, WithdrawRecord } from '#/services/team/brokerageRecords.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'

export type WalletTab = 'commissions' | 'withdrawals'

export class MallBrokerageWalletPageState {
  tab: WalletTab
  private today = today()
  private chosen: Period | undefined = undefined
  readonly summary: LoadedValue<BrokerageSummary>
  readonly commissions = new PagedListController<BrokerageRecord>((page) =>
    brokerageService.fetchBrokerageRecordPage(page, { period: this.period }),
  )
  readonly withdrawals = new PagedListController<WithdrawRecord>((page) =>
    brokerageService.fetchBrokerageWithdrawPage(page, { period: this.period }),
  )
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal, tab: WalletTab) {
    this.#closed = closed
    this.tab = tab
    this.summary = moneyFigure(brokerageService.fetchBrokerageUserSummary, closed)
    // Private fields must be named in the type argument before they can be given an override. Both
    // periods are kept by reference, so a change is noticed when the field is assigned, not when a
    // period object is altered.
    makeAutoObservable<this, 'today' | 'chosen'>(this, { today: observableRef, chosen: observableRef })
  }

  start() {
    this.refresh()
    userRefreshNotifier.onChange(this.#closed, () => this.refresh())
  }

  private refresh() {
    void this.summary.refresh()
    void this[this.tab].refresh()
  }

  /** Returns false if the list could not be loaded. */
  refreshFromTop(): Promise<boolean> {
    void this.summary.refresh()
    return this[this.tab].refreshFromTop()
  }

  switchWalletTab(tab: WalletTab) {
    if (tab === this.tab) return
    this.tab = tab
    // Restarted on each switch, since this list may have been loaded for an earlier period or not
    // at all.
    void this[tab].restart()
  }

  get period(): Period {
    // A chosen period wins for good: nothing here sets it back to undefined, so later days no
    // longer move the page.
    return this.chosen ?? this.today
  }

  choosePeriod(period: Period) {
    this.chosen = period
    void this[this.tab].restart()
  }

  /** Called at midnight: the page moves on to the new day, unless the user has chosen a period. */
  beginDay() {
    this.today = today()
    if (!this.chosen) void this[this.tab].restart()
  }

  /** Moves commission, an amount in yuan as the user has typed it, into the balance of their wallet. */
  async transferCommissionToBalance(amount: string) {
    const price = readAmount(amount)
    // Rejects 0 as well as an amount that could not be read, before the user is asked to confirm.
    if (!price) return showToast('请输入正确的金额')
    const question = '确认把您的佣金转入到余额钱包中？'
    if (!(await showTipConfirmDialog(question, { title: '提示', confirmText: '确认', spends: true }))) return
    const transfer = () => withdrawService.createUserWithdraw('wallet', price)
    // The withdrawal form spends under the same key, 'commission'. The request is made inside the
    // callback, so nothing is sent until spendOnce calls it.
    const isDone = await askServer(() => spendOnce('commission', transfer))
    if (!isDone) return
    showToast('已转入钱包余额')
    this.switchWalletTab('withdrawals')
  }
}
