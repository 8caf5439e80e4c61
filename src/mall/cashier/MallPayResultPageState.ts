import { makeAutoObservable } from 'mobx'
import { askForPayment } from '#/actions/payment/askForPayment.ts'
import { nextStage, type PaymentNews, type PaymentStage } from '#/actions/payment/paymentStage.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { isGroupOrder } from '#/services/mall/MallOrder.ts'
import type { PayOrder } from '#/services/mall/payOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { notifyPayment } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { newsOfPayOrder } from './payOrderNews.ts'

type Arguments = ArgumentsOf<'/mallPayResultPage'>

export class MallPayResultPageState {
  stage: PaymentStage
  order: Pick<PayOrder, 'price' | 'orderNo'>
  isCombination: boolean
  readonly args: Arguments
  readonly #closed: AbortSignal

  constructor(args: Arguments, closed: AbortSignal) {
    this.args = args
    this.#closed = closed
    this.order = args
    this.isCombination = args.isCombination ?? false
    this.stage = args.success ? 'paid' : args.payOrderId > 0 ? 'askedFor' : 'refused'
    makeAutoObservable(this, { args: false })
  }

  async start() {
    if (this.stage === 'paid') notifyPayment()
    if (this.stage !== 'askedFor') return
    const news = await askForPayment(() => this.queryPayResult(), this.#closed)
    if (!news) return
    this.hear(news)
    if (news === 'refused') await this.showPaidConfirmDialog()
  }

  get canPayAgain(): boolean {
    return this.args.payOrderId > 0 && (this.stage === 'refused' || this.stage === 'closed')
  }

  private async queryPayResult(): Promise<PaymentNews | undefined> {
    const order = await tradeOrderService.fetchPayOrder(this.args.payOrderId)
    const news = newsOfPayOrder(order)
    if (order && news === 'paid') {
      this.order = order
      if (this.args.orderType !== 'recharge') void this.findGroup(order.merchantOrderId)
    }
    return news
  }

  /** What is paid stays so, whatever becomes of this request. */
  private async findGroup(orderId: number) {
    if (this.isCombination || orderId < 1) return
    const order = await tradeOrderService.fetchTradeOrderDetail(orderId).catch(() => undefined)
    this.isCombination = order !== undefined && isGroupOrder(order)
  }

  /** Who says that they have paid has the server asked once more; a lost answer leaves the question open. */
  private async showPaidConfirmDialog() {
    const question = '未检测到您的支付结果，请确认您是否已经支付完成？'
    const answers = { title: '确认支付', confirmText: '我已支付' }
    while (!this.#closed.aborted && (await showTipConfirmDialog(question, answers))) {
      const news = await askServer(async () => (await this.queryPayResult()) ?? 'refused')
      if (news) return this.hear(news)
    }
  }

  private hear(news: PaymentNews) {
    this.stage = nextStage(this.stage, news)
    if (this.stage !== 'refused') notifyPayment()
  }
}
