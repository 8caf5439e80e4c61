import { makeAutoObservable, observableRef } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { failureText, isFinalRefusal, type RequestFailure } from '#/net/RequestFailure.ts'
import { type DeliveryType, deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import type { OrderLine, OrderRequest, OrderSettlement } from '#/services/mall/OrderSettlement.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { tradeConfigService } from '#/services/mall/TradeConfigService.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { applySettlement } from './orderLines.ts'
import { pointsAvailable } from './pointsAvailable.ts'

/** The user's choices on which the price depends. */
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

/** An order before it is placed. The server prices it after each choice; replies to earlier choices are dropped. */
export class OrderPricing {
  choices: OrderChoices = { deliveryType: deliveryTypes.express, usePoints: false }
  /** For orders that are sent: the address that the user has chosen, else the default one. */
  address: MallAddress | undefined
  /** For orders that are collected at a store. */
  receiver = { receiverName: '', receiverMobile: '' }
  readonly settlement = new LoadedValue(() => this.runSettlement())
  /** What an earlier choice has failed with, which says nothing about the present ones. */
  private oldFailure: RequestFailure | undefined
  readonly #config = new LoadedValue(tradeConfigService.fetchTradeConfig)
  /** The address that the user chooses, or has chosen last. */
  #newestAddress: Promise<MallAddress | undefined> | undefined
  readonly #args: ArgumentsOf<'/mallOrderConfirmPage'>
  readonly #notify: (text: string) => void

  /** `notify` shows the user why a choice has been undone. */
  constructor(args: ArgumentsOf<'/mallOrderConfirmPage'>, notify: (text: string) => void) {
    this.#args = args
    this.#notify = notify
    makeAutoObservable(this, { choices: observableRef, address: observableRef })
  }

  get pickUpEnabled(): boolean {
    return this.#config.value?.deliveryPickUpEnabled ?? false
  }

  get lines(): OrderLine[] {
    return this.settlement.value?.lines ?? this.#args.items
  }

  /** Whether the price on the page is that of the present choices. */
  get isCurrent(): boolean {
    return this.settlement.value?.choices === this.choices
  }

  /** Why the present choices have no price. */
  get failure() {
    const { failure } = this.settlement
    return this.isCurrent || failure === this.oldFailure ? undefined : failure
  }

  /** The order as it is sent to the server. */
  get request(): OrderRequest {
    return this.requestFor(this.choices)
  }

  /** Makes a choice and prices the order with it. Returns false if the server has no price for it. */
  choose(change: Partial<OrderChoices>): Promise<boolean> {
    this.change(change)
    return this.settlement.refresh()
  }

  /** Like `choose`, but undoes the choice if the server has no price for it. */
  async tryOut(change: Partial<OrderChoices>): Promise<boolean> {
    const before = this.choices
    const run = this.choose(change)
    const tried = this.choices
    if (await run) return true
    if (this.choices === tried) this.choices = before
    return false
  }

  /** Changes the address to the one that `choice` will give. Until then the order has no valid price. */
  async sendTo(choice: Promise<MallAddress | undefined>) {
    const { address } = this
    this.#newestAddress = choice
    this.change({})
    const chosen = await choice
    if (this.#newestAddress !== choice) return
    if (chosen || address) this.address = chosen
    await this.choose({})
  }

  private change(change: Partial<OrderChoices>) {
    this.choices = { ...this.choices, ...change }
    this.oldFailure = this.settlement.failure
  }

  private requestFor({ deliveryType, pickUpStore, couponId, usePoints }: OrderChoices): OrderRequest {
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
    const { choices } = this
    if (!this.#config.value) await Promise.all([this.#config.refresh(), this.findAddress()])
    const isFirst = !this.settlement.value
    try {
      return await this.price(choices)
    } catch (refusal) {
      if (!isFinalRefusal(refusal) || this.choices !== choices) throw refusal
      if (choices.couponId !== undefined) return this.priceWithoutCoupon(choices, refusal)
      const isSent = choices.deliveryType === deliveryTypes.express
      if (isFirst && isSent && this.pickUpEnabled) return this.priceForPickUp(choices, refusal)
      throw refusal
    }
  }

  private async price(choices: OrderChoices): Promise<Priced> {
    const { lines } = this
    const settlement = await tradeOrderService.fetchOrderSettlement(this.requestFor(choices))
    const lost = lostChoice(choices, settlement)
    if (lost && this.choices === choices) {
      this.#notify(lost.message)
      this.choices = { ...choices, ...lost.change }
      return this.price(this.choices)
    }
    this.address ??= settlement.address
    return { ...settlement, choices, lines: applySettlement(lines, settlement.items) }
  }

  /**
   * Tries again without the coupon, which may have been used meanwhile. If that fails too, the first refusal
   * counts.
   */
  private async priceWithoutCoupon(choices: OrderChoices, refusal: unknown): Promise<Priced> {
    const priced = await this.priceInstead(choices, lostCoupon.change).catch(() => {
      throw refusal
    })
    this.#notify(failureText(refusal, lostCoupon.message))
    return priced
  }

  /**
   * Tries again with collection at a store, as some goods are not sent. For those, the second refusal is the
   * one to show.
   */
  private priceForPickUp(choices: OrderChoices, refusal: unknown): Promise<Priced> {
    return this.priceInstead(choices, { deliveryType: deliveryTypes.pickUp }).catch(async (other) => {
      throw (await this.canBeSent()) ? refusal : other
    })
  }

  /** Prices changed choices, and keeps them if that works. */
  private async priceInstead(choices: OrderChoices, change: Partial<OrderChoices>): Promise<Priced> {
    const others = { ...choices, ...change }
    const priced = await this.price(others)
    if (this.choices === choices) this.choices = others
    return priced
  }

  private async canBeSent(): Promise<boolean> {
    const ids = this.lines.flatMap(({ spuId }) => spuId || []).join()
    const goods = ids ? await productService.fetchSpusByIds(ids).catch(() => []) : []
    return goods.every((spu) => spu.deliveryTypes.includes(deliveryTypes.express))
  }

  private async findAddress() {
    const address = await mallAddressService.fetchDefaultAddress().catch(() => undefined)
    this.address ??= address
  }
}

const lostPoints = { change: { usePoints: false }, message: '订单金额不足1元，无法使用积分抵扣' }
const lostCoupon = { change: { couponId: undefined }, message: '该优惠券已不可用' }

/** The points or the coupon that the user has chosen, if the order can't use them any longer. */
function lostChoice({ usePoints, couponId }: OrderChoices, settlement: OrderSettlement) {
  if (usePoints && !pointsAvailable(settlement)) return lostPoints
  if (couponId !== undefined && settlement.price.couponPrice === 0) return lostCoupon
}
