import { makeAutoObservable, observableRef } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { failureText, isRefusal } from '#/net/RequestFailure.ts'
import { type DeliveryType, deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import type { OrderLine, OrderSettlement, OrderWish } from '#/services/mall/OrderSettlement.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { tradeConfigService } from '#/services/mall/TradeConfigService.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { applySettlement } from './orderLines.ts'
import { pointsAvailable } from './pointsAvailable.ts'

/** What the user chooses and the price depends on. */
interface OrderChoices {
  deliveryType: DeliveryType
  pickUpStore?: PickUpStore
  couponId?: number
  usePoints: boolean
}

interface Priced extends OrderSettlement {
  choices: OrderChoices
  lines: OrderLine[]
}

/** An order before it is placed. The server prices each choice; only its answer to the present ones counts. */
export class OrderPricing {
  choices: OrderChoices = { deliveryType: deliveryTypes.express, usePoints: false }
  /** Where the order goes when it is sent: the one that was chosen, else one that the server has found. */
  address: MallAddress | undefined
  /** Who fetches the order at a store. */
  receiver = { receiverName: '', receiverMobile: '' }
  readonly settlement = new LoadedValue(() => this.runSettlement())
  readonly #config = new LoadedValue(tradeConfigService.fetchTradeConfig)
  readonly #args: ArgumentsOf<'/mallOrderConfirmPage'>
  readonly #tell: (text: string) => void

  /** `tell` is for what the user has chosen and can't have. */
  constructor(args: ArgumentsOf<'/mallOrderConfirmPage'>, tell: (text: string) => void) {
    this.#args = args
    this.#tell = tell
    makeAutoObservable(this, { choices: observableRef, address: observableRef })
  }

  get pickUpEnabled(): boolean {
    return this.#config.value?.deliveryPickUpEnabled ?? false
  }

  get lines(): OrderLine[] {
    return this.settlement.value?.lines ?? this.#args.items
  }

  /** Whether the price in sight is that of the present choices. */
  get isCurrent(): boolean {
    return this.settlement.value?.choices === this.choices
  }

  /** Why the present choices have no price. */
  get failure() {
    return this.isCurrent ? undefined : this.settlement.failure
  }

  /** The order as the server is told of it. */
  get wish(): OrderWish {
    return this.wishFor(this.choices)
  }

  /** Answers whether the server has a price for it. */
  choose(change: Partial<OrderChoices>): Promise<boolean> {
    this.choices = { ...this.choices, ...change }
    return this.settlement.refresh()
  }

  /** The same; without a price for it, the choices are again those whose price is in sight. */
  async tryOut(change: Partial<OrderChoices>): Promise<boolean> {
    const run = this.choose(change)
    const tried = this.choices
    if (await run) return true
    if (this.choices === tried) this.choices = this.settlement.value?.choices ?? tried
    return false
  }

  /** For a user who is at their addresses: until it is certain where the order goes, no price counts. */
  async sendTo(choice: Promise<MallAddress | undefined>) {
    const { address } = this
    this.choices = { ...this.choices }
    const chosen = await choice
    if (this.address === address) this.address = chosen
    await this.choose({})
  }

  private wishFor({ deliveryType, pickUpStore, couponId, usePoints }: OrderChoices): OrderWish {
    const { items, ...activities } = this.#args
    return {
      items: this.lines,
      deliveryType,
      pointStatus: usePoints,
      addressId: this.address?.id,
      couponId,
      pickUpStoreId: pickUpStore?.id,
      receiverName: this.receiver.receiverName || undefined,
      receiverMobile: this.receiver.receiverMobile || undefined,
      ...Object.fromEntries(Object.entries(activities).filter(([, id]) => Number(id) > 0)),
    }
  }

  private async runSettlement(): Promise<Priced> {
    if (!this.#config.value) await Promise.all([this.#config.refresh(), this.findAddress()])
    const { choices } = this
    const isFirst = !this.settlement.value
    try {
      return await this.price(choices)
    } catch (refusal) {
      if (!isRefusal(refusal) || this.choices !== choices) throw refusal
      if (choices.couponId !== undefined) return this.priceWithoutCoupon(choices, refusal)
      const isSent = choices.deliveryType === deliveryTypes.express
      if (isFirst && isSent && this.pickUpEnabled) return this.priceForPickUp(choices, refusal)
      throw refusal
    }
  }

  private async price(choices: OrderChoices): Promise<Priced> {
    const { lines } = this
    const settlement = await tradeOrderService.fetchOrderSettlement(this.wishFor(choices))
    const lost = lostChoice(choices, settlement)
    if (lost && this.choices === choices) {
      this.#tell(lost.told)
      this.choices = { ...choices, ...lost.change }
      return this.price(this.choices)
    }
    this.address ??= settlement.address
    return { ...settlement, choices, lines: applySettlement(lines, settlement.items) }
  }

  /** The coupon may have been used meanwhile: then it is the reason of the refusal. */
  private async priceWithoutCoupon(choices: OrderChoices, refusal: unknown): Promise<Priced> {
    const priced = await this.priceInstead(choices, lostCoupon.change).catch(() => {
      throw refusal
    })
    this.#tell(failureText(refusal, lostCoupon.told))
    return priced
  }

  /** Some goods are only handed out at a store: then only what is refused there counts. */
  private priceForPickUp(choices: OrderChoices, refusal: unknown): Promise<Priced> {
    return this.priceInstead(choices, { deliveryType: deliveryTypes.pickUp }).catch(async (other) => {
      throw (await this.canBeSent()) ? refusal : other
    })
  }

  /** The changed choices hold once they have a price. */
  private async priceInstead(choices: OrderChoices, change: Partial<OrderChoices>): Promise<Priced> {
    const others = { ...choices, ...change }
    const priced = await this.price(others)
    if (this.choices === choices) this.choices = others
    return priced
  }

  private async canBeSent(): Promise<boolean> {
    const ids = this.lines.map(({ spuId }) => spuId).join(',')
    const goods = await productService.fetchSpusByIds(ids).catch(() => [])
    return goods.every((spu) => spu.deliveryTypes.includes(deliveryTypes.express))
  }

  private async findAddress() {
    const address = await mallAddressService.fetchDefaultAddress().catch(() => undefined)
    this.address ??= address
  }
}

const lostPoints = { change: { usePoints: false }, told: '订单金额不足1元，无法使用积分抵扣' }
const lostCoupon = { change: { couponId: undefined }, told: '该优惠券已不可用' }

/** What the user has chosen and the order can't have any longer. */
function lostChoice({ usePoints, couponId }: OrderChoices, settlement: OrderSettlement) {
  if (usePoints && !pointsAvailable(settlement)) return lostPoints
  if (couponId !== undefined && settlement.price.couponPrice === 0) return lostCoupon
}
