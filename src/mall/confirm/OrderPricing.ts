import { makeAutoObservable, observableRef } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isRefusal } from '#/net/RequestFailure.ts'
import { type DeliveryType, deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import type { OrderLine, OrderSettlement, OrderWish } from '#/services/mall/OrderSettlement.ts'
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
  private readonly config = new LoadedValue(tradeConfigService.fetchTradeConfig)
  private readonly args: ArgumentsOf<'/mallOrderConfirmPage'>
  private readonly onPointsDropped: () => void

  constructor(args: ArgumentsOf<'/mallOrderConfirmPage'>, onPointsDropped: () => void) {
    this.args = args
    this.onPointsDropped = onPointsDropped
    makeAutoObservable<this, 'args' | 'config' | 'onPointsDropped'>(this, {
      choices: observableRef,
      address: observableRef,
      settlement: false,
      config: false,
      args: false,
      onPointsDropped: false,
    })
  }

  get pickUpEnabled(): boolean {
    return this.config.value?.deliveryPickUpEnabled ?? false
  }

  get lines(): OrderLine[] {
    return this.settlement.value?.lines ?? this.args.items
  }

  /** Whether the price in sight is that of the present choices. */
  get isCurrent(): boolean {
    return this.settlement.value?.choices === this.choices
  }

  /** Why the present choices have no price. */
  get failure(): string {
    return this.isCurrent ? '' : this.settlement.failure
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
    const { items, ...activities } = this.args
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
    if (!this.config.value) await Promise.all([this.config.refresh(), this.findAddress()])
    const { choices } = this
    const isFirst = !this.settlement.value
    try {
      return await this.price(choices)
    } catch (error) {
      const mayPickUp = isFirst && this.pickUpEnabled && choices.deliveryType === deliveryTypes.express
      if (!mayPickUp || !isRefusal(error) || this.choices !== choices) throw error
      // Some goods are only handed out at a store.
      const pickedUp = { ...choices, deliveryType: deliveryTypes.pickUp }
      const priced = await this.price(pickedUp).catch(() => {
        throw error
      })
      if (this.choices === choices) this.choices = pickedUp
      return priced
    }
  }

  private async price(choices: OrderChoices): Promise<Priced> {
    const { lines } = this
    const settlement = await tradeOrderService.fetchOrderSettlement(this.wishFor(choices))
    if (choices.usePoints && !pointsAvailable(settlement) && this.choices === choices) {
      this.onPointsDropped()
      this.choices = { ...choices, usePoints: false }
      return this.price(this.choices)
    }
    this.address ??= settlement.address
    return { ...settlement, choices, lines: applySettlement(lines, settlement.items) }
  }

  private async findAddress() {
    const address = await mallAddressService.fetchDefaultAddress().catch(() => undefined)
    this.address ??= address
  }
}
