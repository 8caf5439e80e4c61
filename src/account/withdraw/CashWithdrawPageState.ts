import { makeAutoObservable } from 'mobx'
import { openMerchantTransfer } from '#/bridge/weChat.ts'
import { type Fen, formatCentsAsYuan, readAmount } from '#/lib/money.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { type BankCard, type Payout, withdrawService } from '#/services/account/WithdrawService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { bindWithdrawCard } from '../bankCards/bindBankCard.tsx'
import { cardInUse, type PickedCard } from '../bankCards/cardInUse.ts'
import { spendOnce } from '../funds/spendOnce.ts'
import { type PayoutDetails, payouts } from './payouts.ts'
import { formatWithdrawAmount, isAmountAllowed } from './withdrawAmount.ts'

const failed = '提现失败，请联系客服处理'

/** What is left to do once the server has answered. */
type NextStep = () => unknown

export class CashWithdrawPageState {
  readonly config = new LoadedValue(withdrawService.fetchWithdrawConfig)
  readonly cards = new LoadedValue(() => withdrawService.fetchWithdrawBankCards(1))
  private typedAmount: string | undefined
  private pickedPayout: Payout | undefined
  private pickedCard: PickedCard | undefined

  constructor() {
    makeAutoObservable(this)
  }

  start() {
    void this.config.refresh()
    void this.cards.refresh()
  }

  get offeredPayouts() {
    return payouts.filter(({ payout }) => this.config.value?.[payout])
  }

  get payout() {
    return this.offeredPayouts.find(({ payout }) => payout === this.pickedPayout) ?? this.offeredPayouts[0]
  }

  get card() {
    return cardInUse(this.cards.value, 'extractDefault', this.pickedCard)
  }

  private get balance() {
    return appGlobals.currentBrokerageUserRecord?.brokeragePrice
  }

  /** In yuan, as it stands in the field: all that can be withdrawn, until the user types something. */
  get amount() {
    const { balance } = this
    if (this.typedAmount !== undefined) return this.typedAmount
    if (balance === undefined) return ''
    return formatCentsAsYuan(Math.min(balance, this.config.value?.extractMax ?? balance))
  }

  get submitEnabled() {
    const limits = this.config.value
    if (!limits || !this.payout) return false
    return isAmountAllowed(readAmount(this.amount), limits, this.balance)
  }

  editAmount(text: string) {
    this.typedAmount = formatWithdrawAmount(text) ?? this.amount
  }

  choosePayout(payout: Payout) {
    this.pickedPayout = payout
  }

  chooseCard(card: PickedCard) {
    this.pickedCard = card
    this.pickedPayout = 'bank'
  }

  async onWithdrawPressed() {
    const { payout, card } = this
    const price = readAmount(this.amount)
    if (payout && price) await this.withdraw(payout, price, card)
  }

  /** Until the last answer has come, the loading layer takes all taps. */
  private async withdraw(details: PayoutDetails, price: Fen, card?: BankCard) {
    const next = await askServer(() => this.submitWithdraw(details, price, card), { refusal: failed })
    await next?.()
  }

  /** `card` is the one that the user has seen. */
  private async submitWithdraw(
    details: PayoutDetails,
    price: Fen,
    card?: BankCard,
  ): Promise<NextStep | null> {
    const missingStep = await details.findMissingStep()
    if (missingStep) return missingStep
    if (details.payout === 'bank' && !card) return this.askForCard()
    try {
      const sent = await spendOnce('commission', () =>
        withdrawService.createUserWithdraw(details.payout, price, card?.id ?? 0),
      )
      return sent ? () => this.finish(details, sent.query) : null
    } catch (error) {
      // The server has no code of its own for this.
      const isUnbound = error instanceof RequestFailure && error.reason === '提现银行卡未绑定'
      if (!isUnbound || !card) throw error
      return () => this.bindCard(details, price, card)
    }
  }

  /** Loads the cards first if that has failed before: the user may have some, and then sees where the money goes. */
  private async askForCard(): Promise<NextStep> {
    if (!this.cards.value && !(await this.cards.retry())) throw this.cards.failure
    return () => showToast(this.card ? '请确认银行卡后再提现' : '请先添加可提现的银行卡')
  }

  /** Binds the card, then sends the withdrawal again. */
  private async bindCard(details: PayoutDetails, price: Fen, card: BankCard) {
    const isBound = await bindWithdrawCard({ phone: card.phone, bankId: card.id }, failed)
    if (isBound) await this.withdraw(details, price, card)
  }

  private async finish({ payout, done }: PayoutDetails, query: string) {
    this.typedAmount = '0'
    const isOpened = payout !== 'weixin' || (await openMerchantTransfer(query))
    showToast(isOpened ? done : '未能打开微信确认收款，请联系客服处理')
  }
}
