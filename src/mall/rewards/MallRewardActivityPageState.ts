/*
 * Loads an activity, then the goods it covers, then their promotion prices, all from the page
 * callback of one list that `start` sets going.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import type { RewardActivity } from '#/services/mall/activities.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { PromotionPrices } from '../list/PromotionPrices.ts'
import { rewardGoodsQuery } from './rewardGoodsQuery.ts'

/** An activity with discounts for larger orders, and the goods that count for it. */
export class MallRewardActivityPageState {
  activity: RewardActivity | undefined
  readonly goods: PagedListController<MallSpu>
  readonly prices = new PromotionPrices()
  readonly #id: number

  constructor(id: number) {
    this.#id = id
    this.goods = new PagedListController((page) => this.loadRewardGoods(page), { keyOf: (spu) => spu.id })
    makeAutoObservable(this, { activity: observableRef })
  }

  start() {
    void this.goods.refresh()
  }

  /** Loads the activity first, since the query for its goods depends on it. */
  private async loadRewardGoods(page: number) {
    // Page 1 fetches the activity anew, so a refresh picks up changed rules. Later pages reuse it
    // and thus ask for the same goods as page 1.
    if (page === 1 || !this.activity) this.activity = await promotionService.fetchRewardActivity(this.#id)
    const query = this.activity && rewardGoodsQuery(this.activity)
    // Undefined means no activity or an empty list of goods. The query `{}` is truthy and passes,
    // so an activity without such a list still loads goods.
    if (!query) return { items: [] }
    const reply = await productService.fetchSpuPage(page, query)
    // Not awaited, so the goods appear without waiting for their prices.
    void this.prices.load(reply.items)
    return reply
  }
}
