import { makeAutoObservable, observableRef } from 'mobx'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { choose, chosenOffer, isAvailable, matchingOffers, propertyGroups } from './choices.ts'
import type { Choice, SkuOffer } from './skuOffer.ts'

/** `apart`: in stock, but not with the other chosen values. */
export type ValueStatus = 'chosen' | 'open' | 'apart' | 'soldOut'

/** The specification and quantity that the user has chosen. The offers may still change. */
export class SkuChoice {
  readonly #readOffers: () => SkuOffer[]
  /** Undefined until the user has chosen something. */
  private own: Choice | undefined
  private wanted = 1

  constructor(readOffers: () => SkuOffer[]) {
    this.#readOffers = readOffers
    makeAutoObservable<this, 'own'>(this, { own: observableRef })
  }

  get offers(): SkuOffer[] {
    return this.#readOffers()
  }

  get groups() {
    return propertyGroups(this.offers)
  }

  /** Until the user has chosen, the first specification in stock. */
  private get choice(): Choice {
    if (this.own) return this.own
    const first = this.offers.find(({ stock }) => stock > 0) ?? this.offers[0]
    return first?.values ?? {}
  }

  /** The chosen specification; undefined while a property has no value yet. */
  get offer(): SkuOffer | undefined {
    return chosenOffer(this.offers, this.choice)
  }

  /** The chosen specification, else the cheapest that has the values chosen so far. */
  get shown(): SkuOffer | undefined {
    const possible = [...matchingOffers(this.offers, this.choice)].sort(
      (one, other) => one.price - other.price || (one.points ?? 0) - (other.points ?? 0),
    )
    return this.offer ?? possible.find(({ stock }) => stock > 0) ?? possible[0]
  }

  get text(): string {
    if (!this.offer) return '请选择规格'
    return formatSkuProperties(this.offer.sku.properties) || '单规格'
  }

  get maxCount(): number {
    return this.offer?.maxCount ?? 0
  }

  get count(): number {
    return Math.max(Math.min(this.wanted, this.maxCount), 1)
  }

  statusOf(name: string, value: string): ValueStatus {
    if (!isAvailable(this.offers, { [name]: value })) return 'soldOut'
    if (this.choice[name] === value) return 'chosen'
    return isAvailable(this.offers, { ...this.choice, [name]: value }) ? 'open' : 'apart'
  }

  choose(name: string, value: string) {
    this.own = choose(this.offers, this.choice, name, value)
  }

  setCount(count: number) {
    this.wanted = count
  }
}
