/*
 * Finds out how a payment has ended and keeps the result for the page. The arguments give a first
 * stage; `start` then either reports a known success or looks the payment up. Answers of the
 * server become events, and `handleEvent` turns these into the next stage. When the answer is
 * 'refused', the user is asked whether they have paid, which may lead to further queries.
 */
import { makeAutoObservable } from 'mobx'
import { askForPayment } from '#/actions/payment/askForPayment.ts'
import { nextStage, type PaymentEvent, type PaymentStage } from '#/actions/payment/paymentStage.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { asFailure, type RequestFailure } from '#/net/RequestFailure.ts'
import { isGroupOrder } from '#/services/mall/MallOrder.ts'
import type { PayOrder } from '#/services/mall/payOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { notifyPayment } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import { payOrderEvent } from './payOrderEvent.ts'

type Arguments = ArgumentsOf<'/mallPayResultPage'>

export class MallPayResultPageState {
  stage: PaymentStage
  /** A login is missing, so nobody knows how the payment has ended. */
  failure: RequestFailure | undefined
  /**
   * Begins as the page arguments, so a price and number passed along can be shown at once; a paid
   * order from the server replaces them.
   */
  order: Pick<PayOrder, 'price' | 'orderNo'>
  isCombination: boolean
  readonly args: Arguments
  readonly #closed: AbortSignal

  constructor(args: Arguments, closed: AbortSignal) {
    this.args = args
    this.#closed = closed
    this.order = args
    this.isCombination = args.isCombination ?? false
    // A reported success wins over everything. Without it, `payOrderId` 25 gives 'checking', while
    // 0 gives 'refused' at once, as there is nothing to ask the server for.
    this.stage = args.success ? 'paid' : args.payOrderId > 0 ? 'checking' : 'refused'
    makeAutoObservable(this, { args: false })
  }

  /**
   * Needed once after construction. A stage of 'refused' calls for neither step.
   */
  start() {
    if (this.stage === 'paid') notifyPayment()
    if (this.stage === 'checking') void this.lookUp()
  }

  async lookUp() {
    // Cleared first, so that a retry shows the verdict again instead of the old failure.
    this.failure = undefined
    try {
      const event = await askForPayment(() => this.queryPayResult(), this.#closed)
      // Without an event the stage stays as it is and no dialog opens.
      if (!event) return
      this.handleEvent(event)
      if (event === 'refused') await this.showPaidConfirmDialog()
    } catch (error) {
      this.failure = asFailure(error)
      await leadToLogin(error)
    }
  }

  get canPayAgain(): boolean {
    return this.args.payOrderId > 0 && (this.stage === 'refused' || this.stage === 'closed')
  }

  private async queryPayResult(): Promise<PaymentEvent | undefined> {
    const order = await tradeOrderService.fetchPayOrder(this.args.payOrderId)
    const event = payOrderEvent(order)
    if (order && event === 'paid') {
      this.order = order
      // Not awaited: the verdict appears without waiting for the group, whose button may follow
      // later. A recharge skips this.
      if (this.args.orderType !== 'recharge') void this.findGroup(order.merchantOrderId)
    }
    return event
  }

  /** Whether the order belongs to a group only adds a button, so a failure is ignored. */
  private async findGroup(orderId: number) {
    if (this.isCombination || orderId < 1) return
    const order = await tradeOrderService.fetchTradeOrderDetail(orderId).catch(() => undefined)
    this.isCombination = order !== undefined && isGroupOrder(order)
  }

  /**
   * When the user says that they have paid, the server is asked once more; after a failure the dialog opens
   * again.
   */
  private async showPaidConfirmDialog() {
    const question = '未检测到您的支付结果，请确认您是否已经支付完成？'
    const answers = { title: '确认支付', confirmText: '我已支付' }
    while (!this.#closed.aborted && (await showTipConfirmDialog(question, answers))) {
      // No event counts as 'refused' here, so an undefined `event` is left to mean that the query
      // itself failed, and only that repeats the loop.
      const event = await askServer(async () => (await this.queryPayResult()) ?? 'refused')
      if (event) return this.handleEvent(event)
    }
  }

  private handleEvent(event: PaymentEvent) {
    this.stage = nextStage(this.stage, event)
    if (this.stage !== 'refused') notifyPayment()
  }
}
