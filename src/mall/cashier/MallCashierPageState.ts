import { App } from '@capacitor/app'
import { makeAutoObservable, reaction } from 'mobx'
import { askForPayment } from '#/actions/payment/askForPayment.ts'
import {
  isUnderWay,
  newsOfWeChat,
  nextStage,
  type PaymentNews,
  type PaymentStage,
} from '#/actions/payment/paymentStage.ts'
import { type WeChatResponse, weChatResponseNotifier } from '#/bridge/weChat.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import type { Replace } from '#/navigator/useEntry.ts'
import { pause } from '#/navigator/usePageState.ts'
import { appLog } from '#/net/appLog.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import type { PayOrder } from '#/services/mall/payOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { walletService } from '#/services/mall/WalletService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { type PayChannel, payChannels } from './payChannels.ts'
import { newsOfPayOrder } from './payOrderNews.ts'
import { submitPayment } from './submitPayment.ts'

type Arguments = ArgumentsOf<'/mallCashierPage'>

/** What is to be paid and with what; without an order, why nothing can be paid. */
interface Bill {
  order?: PayOrder
  codes: string[]
  obstacle?: string
}

export class MallCashierPageState {
  readonly bill = new LoadedValue(() => this.loadBill())
  readonly wallet = new LoadedValue(walletService.fetchWallet)
  stage: PaymentStage = 'opened'
  isExpired = false
  private pickedCode = ''
  /** The server prepares a payment: nobody can have paid yet. */
  private isSubmitting = false
  private asking = new AbortController()
  private readonly args: Arguments
  private readonly closed: AbortSignal
  private readonly replace: Replace

  constructor(args: Arguments, closed: AbortSignal, replace: Replace) {
    this.args = args
    this.closed = closed
    this.replace = replace
    makeAutoObservable<this, 'args' | 'closed' | 'replace' | 'asking' | 'isSubmitting'>(this, {
      ...{ bill: false, wallet: false, args: false, closed: false, replace: false },
      ...{ asking: false, isSubmitting: false },
    })
  }

  start() {
    void this.bill.refresh()
    const listener = App.addListener('resume', () => !this.isSubmitting && this.hear('returned'))
    this.closed.addEventListener('abort', async () => (await listener).remove())
    reaction(
      () => weChatResponseNotifier.get(),
      (response) => this.onWeChatPayResponse(response),
      { signal: this.closed },
    )
  }

  get channels(): PayChannel[] {
    return payChannels.filter(({ code }) => this.bill.value?.codes.includes(code))
  }

  get channel(): PayChannel | undefined {
    return this.channels.find(({ code }) => code === this.pickedCode) ?? this.channels[0]
  }

  get isPaying(): boolean {
    return isUnderWay(this.stage)
  }

  choose({ code }: PayChannel) {
    if (!this.isPaying) this.pickedCode = code
  }

  expire() {
    this.isExpired = true
  }

  private async loadBill(): Promise<Bill> {
    const order = await findOrNull(tradeOrderService.fetchPayOrder(this.args.payOrderId))
    if (!order) return refuseBill('未查询到支付单信息')
    const news = newsOfPayOrder(order)
    if (news === 'closed') return refuseBill('支付单已关闭')
    if (news === 'paid') {
      this.goToResult(true, order)
      return new Promise(() => {})
    }
    const enabled = order.appId > 0 ? await tradeOrderService.fetchEnabledPayChannels(order.appId) : []
    const codes = enabled.filter((code) => code !== 'wallet' || this.args.orderType !== 'recharge')
    if (codes.includes('wallet')) void this.wallet.refresh()
    return { order, codes }
  }

  async startPayment() {
    const { channel } = this
    if (this.isPaying) return
    if (!channel) return showToast('请选择支付方式')
    const { question, handOver } = channel
    if (question && !(await showTipConfirmDialog(question, { title: '提示' }))) return
    this.hear('handedOver')
    this.isSubmitting = true
    const { content, ...outcome } = await submitPayment(this.args.payOrderId, channel)
    this.isSubmitting = false
    if (this.closed.aborted) return
    const { news, told } =
      handOver && content !== undefined ? await this.handOver(handOver, content) : outcome
    if (news) this.hear(news, told)
  }

  private async handOver(handOver: NonNullable<PayChannel['handOver']>, content: string) {
    try {
      return await handOver(content)
    } catch (error) {
      appLog('handOver', error)
      return { news: 'released', told: '支付失败' } as const
    }
  }

  private onWeChatPayResponse({ type, errCode, errStr }: WeChatResponse) {
    if (type !== 'pay' || !this.isPaying || this.channel?.code !== 'wx_app') return
    const news = newsOfWeChat(errCode)
    const refusal = errStr ? `支付失败：${errStr}` : '支付失败'
    this.hear(news, { released: '用户取消支付', refused: refusal }[news as string])
  }

  /** Of several answers to one payment, the first that settles it counts: the page is left once. */
  private hear(news: PaymentNews, told = '') {
    const before = this.stage
    this.stage = nextStage(before, news)
    if (this.closed.aborted) return
    if (news === 'returned' && this.stage === 'askedFor') return void this.askForState()
    if (this.stage === before) return
    this.asking.abort()
    showToast(told)
    if (!['opened', 'handedOver'].includes(this.stage)) this.goToResult(this.stage === 'paid')
  }

  private async askForState() {
    this.asking.abort()
    this.asking = new AbortController()
    const ended = AbortSignal.any([this.closed, this.asking.signal])
    // The money needs a moment to arrive.
    if (!(await pause(ended, 2000))) return
    const ask = async () => newsOfPayOrder(await tradeOrderService.fetchPayOrder(this.args.payOrderId))
    const news = await askForPayment(ask, ended)
    if (news) this.hear(news)
  }

  private goToResult(success: boolean, order = this.bill.value?.order) {
    const { price = 0, orderNo = '' } = order ?? {}
    this.replace('/mallPayResultPage', { ...this.args, success, price, orderNo })
  }
}

function refuseBill(obstacle: string): Bill {
  showToast(obstacle)
  return { codes: [], obstacle }
}
