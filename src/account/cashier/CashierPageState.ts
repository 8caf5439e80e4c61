import { makeAutoObservable } from 'mobx'
import { FollowedPayment, type PaymentOutcome } from '#/actions/payment/FollowedPayment.ts'
import { type PaymentEvent, weChatEvent } from '#/actions/payment/paymentStage.ts'
import { onWeChatResponse, type WeChatResponse } from '#/bridge/weChat.ts'
import type { Fen } from '#/lib/money.ts'
import { pause } from '#/lib/timers.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull, isGranted } from '#/net/RequestFailure.ts'
import { type PayWay, payApi } from '#/services/account/PayApi.ts'
import { userService } from '#/services/account/UserService.ts'
import { type BankCard, withdrawService } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { usualPayConfig } from '#/store/payConfig.ts'
import { askServer } from '#/ui/askServer.ts'
import { showRealNameAuthDialog } from '#/ui/dialogs/showRealNameAuthDialog.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { cardInUse, type PickedCard } from '../bankCards/cardInUse.ts'
import { askToSpendAgain } from '../funds/askToSpendAgain.ts'
import { firstChoices, type PayChannel, payChannels } from './payChannels.ts'
import type { HandOver, Purchase } from './preparePayment.tsx'
import { SoldMembership } from './SoldMembership.ts'

type Arguments = ArgumentsOf<'/cashierPage'>

const words: Partial<Record<PaymentEvent, string>> = {
  paid: '支付成功',
  cancelled: '用户取消支付了',
  refused: '支付失败',
}

export class CashierPageState {
  /** The discount for the channels that allow it. */
  readonly coupon = new LoadedValue(() => this.loadCoupon())
  readonly cards = new LoadedValue(() => withdrawService.fetchWithdrawBankCards(null))
  readonly payment: FollowedPayment
  readonly args: Arguments
  private pickedWay: PayWay | undefined
  private pickedCard: PickedCard | undefined
  readonly #membership: SoldMembership
  readonly #closed: AbortSignal

  constructor(args: Arguments, closed: AbortSignal, finish: () => void) {
    this.args = args
    this.#membership = new SoldMembership(args)
    this.#closed = closed
    this.payment = new FollowedPayment(
      (ended) => this.findOutcome(ended),
      closed,
      (isPaid) => {
        if (!isPaid) return
        void this.#membership.note.forget()
        userRefreshNotifier.notify()
        finish()
      },
    )
    makeAutoObservable(this, { args: false })
  }

  start() {
    void this.coupon.refresh()
    void this.cards.refresh()
    // The user may have paid even if they leave before the result has arrived.
    this.#closed.addEventListener('abort', () => this.payment.isUnderWay && userRefreshNotifier.notify())
    onWeChatResponse(this.#closed, (response) => this.onCashierWeChatResponse(response))
  }

  private get config() {
    return appGlobals.payConfig ?? usualPayConfig
  }

  get channels(): PayChannel[] {
    return payChannels.filter(({ way }) => this.config[way])
  }

  get channel(): PayChannel | undefined {
    const find = (wanted?: PayWay) => this.channels.find(({ way }) => way === wanted)
    return find(this.pickedWay) ?? find(firstChoices.find(find))
  }

  get card(): BankCard | undefined {
    return cardInUse(this.cards.value, 'isDefault', this.pickedCard)
  }

  get amount(): Fen {
    return this.args.price - (this.channel ? this.discountOf(this.channel) : 0)
  }

  get canPay(): boolean {
    if (!this.channel || this.payment.isUnderWay) return false
    return this.channel.way !== 'bankBind' || this.card !== undefined
  }

  discountOf({ couponSwitch }: PayChannel): Fen {
    return this.config[couponSwitch] ? Math.min(this.coupon.value ?? 0, this.args.price) : 0
  }

  choose({ way }: PayChannel) {
    if (!this.payment.isUnderWay) this.pickedWay = way
  }

  chooseCard(card: PickedCard) {
    if (this.payment.isUnderWay) return
    this.pickedCard = card
    this.pickedWay = 'bankBind'
  }

  /** Loads the operator's switches too, since they decide for which channels the coupon counts. */
  private async loadCoupon(): Promise<Fen> {
    const { rechargeId, platform } = this.args
    const [coupon] = await Promise.all([
      findOrNull(payApi.fetchRechargeCoupon(rechargeId, platform)),
      findOrNull(payApi.loadPayConfig()),
    ])
    return coupon ?? 0
  }

  async confirmCashierPayment() {
    const { channel, amount, card } = this
    if (!channel || !this.canPay) return
    const next = await askServer(() => this.preparePayment(channel, { amount, card }), {
      refusal: '支付失败',
    })
    await next?.()
  }

  /**
   * Prepares the payment on the server, and returns the next step: the payment itself, or a message that says why
   * not.
   */
  private async preparePayment(
    { way, prepare }: PayChannel,
    seen: Omit<Purchase, 'order'>,
  ): Promise<() => unknown> {
    const { rechargeId, platform, rechargeType: type, user } = this.args
    const [earlier, mayJoin, papers] = await Promise.all([
      this.#membership.findPayment(),
      isGranted(payApi.submitPayBind(way)),
      userService.fetchUserCard(user?.uid),
    ])
    const showSuccess = () => this.payment.handleEvent('paid', words.paid)
    if (earlier === 'paid') return showSuccess
    if (!mayJoin) return () => showToast('暂无法加盟，请联系客服处理')
    if (!papers.contractPath)
      return user ? () => showToast(`用户${user.showName}未实名认证`) : () => showRealNameAuthDialog()
    if (earlier) {
      if (!(await this.mayPayAgain())) return () => {}
      // The money may have arrived while they were thinking.
      if ((await this.#membership.findPayment()) === 'paid') return showSuccess
    }
    const order = { rechargeId, platform, type, uid: user?.uid ?? null }
    const handOver = await prepare({ order, ...seen })
    return () => this.payment.handOver(() => this.pay(handOver))
  }

  private async pay(handOver: HandOver): Promise<PaymentOutcome> {
    await this.#membership.notePayment()
    const { event, message = event && words[event], isLeftOpen } = await handOver()
    if (isLeftOpen) this.#membership.isLeftOpen = true
    this.heedAnswer(event)
    return { event, message }
  }

  /**
   * For what others than the user report: only then is it certain that a cancelled payment was not made. Once this
   * cashier has closed, the note may tell of a payment in a later one.
   */
  private heedAnswer(event?: PaymentEvent) {
    if (event === 'cancelled' && !this.#closed.aborted) void this.#membership.note.takeBack()
  }

  /** An earlier payment may have arrived, or still do so. */
  private async mayPayAgain() {
    const isWanted = await askToSpendAgain('上次支付可能已经成功，是否继续支付？')
    if (isWanted) await this.#membership.noteAgreement()
    return isWanted
  }

  /** As no app has reported how the payment has ended, the membership shows it, or else the user is asked. */
  private async findOutcome(ended: AbortSignal): Promise<PaymentEvent | undefined> {
    if (!(await pause(ended, 3000))) return undefined
    const found = await this.#membership.findPayment().catch(() => undefined)
    if (found === 'paid') return void this.payment.handleEvent('paid', words.paid)
    return ended.aborted ? undefined : askUser(ended)
  }

  /** The user is back from the payment app. Its result gets a moment to arrive; then the user is asked, once. */
  comeBack() {
    if (this.channel?.isApp && this.payment.stage === 'handedOver') this.payment.handleEvent('returned')
  }

  /**
   * A payment through WeChat counts even if the user has chosen another channel meanwhile, a failure only while
   * WeChat is chosen.
   */
  private onCashierWeChatResponse({ type, errCode, errStr }: WeChatResponse) {
    const event = weChatEvent(errCode)
    const isAwaited = this.payment.isInWeChat() && (event === 'paid' || this.channel?.way === 'wechat')
    if (type !== 'pay' || !isAwaited) return
    this.heedAnswer(event)
    this.payment.handleEvent(event, event === 'refused' && errStr ? `支付失败原因：${errStr}` : words[event])
  }
}

async function askUser(ended: AbortSignal): Promise<PaymentEvent> {
  const answers = { cancelText: '取消支付', confirmText: '完成支付' }
  const isPaid = await showTipConfirmDialog('', { title: '支付结果', ...answers, dismissible: false, ended })
  return isPaid ? 'paid' : 'cancelled'
}
