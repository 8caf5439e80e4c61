import { makeAutoObservable } from 'mobx'
import { hasRunOut } from '#/lib/countdown.ts'
import { yuanText } from '#/lib/money.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import type { SkuPromotion } from '#/services/mall/ProductService.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { type ActivityMode, type GoodsActivity, loadGoodsActivity } from './GoodsActivity.ts'
import { GroupChoice } from './GroupChoice.ts'
import { fetchGoods, fetchSkuPromotions } from './goodsRequests.ts'
import { offerPriceText } from './offerTexts.ts'
import { SkuChoice } from './SkuChoice.ts'
import { type SkuOffer, skuOfferOf } from './skuOffer.ts'

type SaleStatus = 'open' | 'loading' | 'failed' | 'over' | 'soldOut'

interface SaleOptions {
  /** Without it the goods are those of the activity. */
  spuId?: number
  /** Without an activity the goods are sold at their usual price. */
  mode?: ActivityMode
  activityId: number
}

/** Goods of the mall with their present prices, and what the user has chosen of them. */
export class GoodsSale {
  readonly mode: ActivityMode | undefined
  readonly activityId: number
  /** null: there are no such goods. */
  readonly goods: LoadedValue<MallSpu | null>
  /** null: there is no such activity. */
  readonly activity: LoadedValue<GoodsActivity | null>
  readonly skuPromotions: LoadedValue<SkuPromotion[]>
  readonly choice = new SkuChoice(() => this.offers)
  readonly groups: GroupChoice
  /** The picture of what was last put into the cart; with each new number it flies there. */
  added: { picture: string; number: number } | undefined
  private hasEnded = false
  readonly #knownSpuId: number

  constructor(closed: AbortSignal, { spuId = 0, mode, activityId }: SaleOptions) {
    this.#knownSpuId = spuId
    this.mode = mode
    this.activityId = activityId
    this.goods = new LoadedValue(() => this.loadGoods())
    this.activity = new LoadedValue(() => loadGoodsActivity(mode as ActivityMode, activityId))
    this.skuPromotions = new LoadedValue(keepTryingNewest(() => fetchSkuPromotions(spuId), closed))
    this.groups = new GroupChoice(
      keepTryingNewest(() => promotionService.fetchCombinationHeadList(activityId), closed),
    )
    makeAutoObservable(this)
  }

  get spuId(): number {
    return this.#knownSpuId || this.activity.value?.spuId || 0
  }

  refresh(): Promise<boolean> {
    this.hasEnded = false
    if (!this.mode) void this.skuPromotions.refresh()
    else if (this.#knownSpuId) void this.activity.refresh()
    if (this.mode === 'combination') void this.groups.heads.refresh()
    return this.goods.refresh()
  }

  private async loadGoods(): Promise<MallSpu | null> {
    const isKnown = this.#knownSpuId > 0 || (await this.activity.refresh())
    if (!isKnown) throw this.activity.failure
    return this.spuId > 0 ? fetchGoods(this.spuId) : null
  }

  /** What each specification costs now, in whatever order the replies come. */
  get offers(): SkuOffer[] {
    const goods = this.goods.value
    const promotions = { activity: this.activity.value ?? undefined, skus: this.skuPromotions.value }
    return goods ? goods.skus.map((sku) => skuOfferOf(goods, sku, promotions)) : []
  }

  /** The lowest price that a promotion makes. */
  get bestPromotion(): SkuOffer | undefined {
    return this.offers
      .filter(({ usualPrice, stock }) => usualPrice !== undefined && stock > 0)
      .sort((one, other) => one.price - other.price)[0]
  }

  /** The price beside the name. It leaves out promotions, whose price has a block of its own. */
  get currentPriceText(): string {
    const { shown } = this.choice
    if (!shown) return yuanText(this.goods.value?.price ?? 0)
    const { points, price, usualPrice = price } = shown
    return offerPriceText({ points, price: usualPrice }, '+')
  }

  /** Whether the goods can be bought at their usual price. */
  get isInStock(): boolean {
    const { skus = [], stock = 0 } = this.goods.value ?? {}
    return skus.length > 0 ? skus.some((sku) => sku.stock > 0) : stock > 0
  }

  get status(): SaleStatus {
    if (!this.mode) return this.isInStock ? 'open' : 'soldOut'
    const { value: activity, status } = this.activity
    if (activity === undefined) return status === 'failed' ? 'failed' : 'loading'
    if (!activity || this.hasEnded || activity.isClosed) return 'over'
    if (activity.endTime && hasRunOut(activity.endTime)) return 'over'
    return this.offers.some(({ stock }) => stock > 0) ? 'open' : 'soldOut'
  }

  /** Its time is up by the clock, which is right again with the server's reply. */
  async endActivity() {
    await this.activity.refresh()
    const { endTime } = this.activity.value ?? {}
    this.hasEnded = !endTime || hasRunOut(endTime)
  }

  showAdded({ sku }: SkuOffer) {
    const { picUrl = '', sliderPicUrls = [] } = this.goods.value ?? {}
    const picture = sku.picUrl || picUrl || sliderPicUrls[0]
    if (picture) this.added = { picture, number: (this.added?.number ?? 0) + 1 }
  }
}
