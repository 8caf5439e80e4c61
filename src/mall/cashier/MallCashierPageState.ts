/*
 * Takes one pay order from its bill to the page of the result. The bill decides which channels are
 * offered, and `startPayment` hands the chosen one to the followed payment. Returns to the page
 * and answers from WeChat are passed on to that payment too, and its end leads to `goToResult`.
 * Loading, following and expiry all judge the order by `payOrderEvent`.
 */
import { makeAutoObservable } from 'mobx'
import { askForPayment } from '#/actions/payment/askForPayment.ts'
import { FollowedPayment, type PaymentOutcome } from '#/actions/payment/FollowedPayment.ts'
import { type PaymentEvent, weChatEvent } from '#/actions/payment/paymentStage.ts'
import { onResume } from '#/bridge/onResume.ts'
import { onWeChatResponse, type WeChatResponse } from '#/bridge/weChat.ts'
import { pause } from '#/lib/timers.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import type { Replace } from '#/navigator/useEntry.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import type { PayOrder } from '#/services/mall/payOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { walletService } from '#/services/mall/WalletService.ts'
import { notifyPayment } from '#/store/notifiers.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { type MallPayChannel, mallPayChannels } from './mallPayChannels.ts'
import { payOrderEvent } from './payOrderEvent.ts'
import { submitPayment } from './submitPayment.ts'

type Arguments = ArgumentsOf<'/mallCashierPage'>

/** The order to pay with the codes of its channels; without an order, the `obstacle` says why. */
interface Bill {
  order?: PayOrder
  codes: string[]
  obstacle?: string
}

export class MallCashierPageState {
  readonly bill = new LoadedValue(() => this.loadBill())
  readonly wallet = new LoadedValue(walletService.fetchWallet)
  readonly payment: FollowedPayment
  isExpired = false
  private pickedCode = ''
  /** The server is preparing a payment, so coming back to the page means nothing yet. */
  #isSubmitting = false
  readonly #args: Arguments
  readonly #closed: AbortSignal
  readonly #replace: Replace

  constructor(args: Arguments, closed: AbortSignal, replace: Replace) {
    this.#args = args
    this.#closed = closed
    this.#replace = replace
    const ask = async () => payOrderEvent(await tradeOrderService.fetchPayOrder(args.payOrderId))
    this.payment = new FollowedPayment(
      async (ended) => {
        // The money needs a moment to arrive.
        if (!(await pause(ended, 2000))) return undefined
        // The page of the result asks again, also after a login that is missing.
        return askForPayment(ask, ended).catch(() => 'refused')
      },
      closed,
      (isPaid) => this.goToResult(isPaid),
    )
    // Must come after `payment` is set, because MobX makes only those fields observable that exist
    // by now. The # fields stay plain.
    makeAutoObservable(this)
  }

  /**
   * The bill is not awaited, so the listeners are in place however long it takes.
   */
  start() {
    void this.bill.refresh()
    onResume(this.#closed, () => !this.#isSubmitting && this.payment.handleEvent('returned'))
    // A user who leaves before the result may have paid all the same.
    this.#closed.addEventListener('abort', () => this.payment.isUnderWay && notifyPayment())
    onWeChatResponse(this.#closed, (response) => this.onWeChatPayResponse(response))
  }

  get channels(): MallPayChannel[] {
    // Keeps the order of `mallPayChannels` and drops codes that it doesn't know. Until the bill
    // has come, the list is empty.
    return mallPayChannels.filter(({ code }) => this.bill.value?.codes.includes(code))
  }

  get channel(): MallPayChannel | undefined {
    // The first channel counts as chosen until the user picks another that is offered.
    return this.channels.find(({ code }) => code === this.pickedCode) ?? this.channels[0]
  }

  choose({ code }: MallPayChannel) {
    // The choice is fixed during a payment, since answers from WeChat are checked against the
    // current channel.
    if (!this.payment.isUnderWay) this.pickedCode = code
  }

  /** The time to pay is up. Only the server closes the order, which takes it a moment. */
  async expire() {
    if (!(await pause(this.#closed, 3000))) return
    const order = await tradeOrderService.fetchPayOrder(this.#args.payOrderId).catch(() => undefined)
    // The countdown alone doesn't expire the page: if the server has not closed the order, the
    // user can still pay.
    this.isExpired = payOrderEvent(order) === 'closed'
    if (this.isExpired) notifyPayment()
  }

  /**
   * A missing or closed order gives a bill with an obstacle and no codes rather than an error, so
   * the page can show the reason.
   */
  private async loadBill(): Promise<Bill> {
    const order = await findOrNull(tradeOrderService.fetchPayOrder(this.#args.payOrderId))
    if (!order) return refuseBill('未查询到支付单信息')
    const event = payOrderEvent(order)
    if (event === 'closed') {
      // The list that the user comes from still offers to pay.
      notifyPayment()
      return refuseBill('支付单已关闭')
    }
    if (event === 'paid') {
      // Passes the order along, because this load has not finished and `bill.value` doesn't hold
      // it yet.
      this.goToResult(true, order)
      // Keeps the page as it is until the result page has replaced it.
      return new Promise(() => {})
    }
    const enabled = order.appId > 0 ? await tradeOrderService.fetchEnabledPayChannels(order.appId) : []
    // The wallet can't be topped up from itself: for a recharge, ['wallet', 'wx_app'] becomes
    // ['wx_app'].
    const codes = enabled.filter((code) => code !== 'wallet' || this.#args.orderType !== 'recharge')
    // Not awaited, so the bill doesn't wait for the balance.
    if (codes.includes('wallet')) void this.wallet.refresh()
    return { order, codes }
  }

  async startPayment() {
    const { channel, payment } = this
    if (payment.isUnderWay) return
    if (!channel) return showToast('请选择支付方式')
    const { question } = channel
    if (question && !(await showTipConfirmDialog(question, { title: '提示', spends: true }))) return
    // Asked again, since the page may have closed or a payment begun while the dialog was open.
    if (this.#closed.aborted || payment.isUnderWay) return
    await payment.handOver(() => this.payWith(channel))
  }

  private async payWith(channel: MallPayChannel): Promise<PaymentOutcome> {
    this.#isSubmitting = true
    const { content, ...submitted } = await submitPayment(this.#args.payOrderId, channel)
    // Cleared before the channel takes over, so that coming back from another app counts as a
    // return.
    this.#isSubmitting = false
    // Content goes to `payInApp` if the channel has it; when that brings nothing, the outcome of
    // the submission stands.
    if (!this.#closed.aborted)
      return (content !== undefined && (await channel.payInApp?.(content))) || submitted
    // The page closed during the submission: no app is opened any more, but the order may have
    // changed.
    notifyPayment()
    return {}
  }

  private onWeChatPayResponse({ type, errCode, errStr }: WeChatResponse) {
    // An answer counts only if a payment is under way in WeChat, so a late one can't settle
    // anything.
    const isAwaited = this.payment.isUnderWay && this.payment.isInWeChat()
    if (type !== 'pay' || !isAwaited || this.channel?.code !== 'wx_app') return
    const event = weChatEvent(errCode)
    const words: Partial<Record<PaymentEvent, string>> = {
      cancelled: '用户取消支付',
      refused: errStr ? `支付失败：${errStr}` : '支付失败',
    }
    this.payment.handleEvent(event, words[event])
  }

  private goToResult(success: boolean, order = this.bill.value?.order) {
    const { price = 0, orderNo = '' } = order ?? {}
    // The arguments are spread first, so that the result's own values win over equal names.
    this.#replace('/mallPayResultPage', { ...this.#args, success, price, orderNo })
  }
}

function refuseBill(obstacle: string): Bill {
  showToast(obstacle)
  return { codes: [], obstacle }
}
