import { makeAutoObservable, observableRef } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isRefusal } from '#/net/RequestFailure.ts'
import { activityTypes, type SpuActivity } from '#/services/mall/activities.ts'
import type { GroupHead } from '#/services/mall/groups.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { type ProductComment, productCommentService } from '#/services/mall/ProductCommentService.ts'
import { productService, type SkuPromotion } from '#/services/mall/ProductService.ts'
import { promotionService } from '#/services/mall/PromotionService.ts'
import { GoodsShare } from './buy/GoodsShare.ts'
import { GoodsForUser } from './GoodsForUser.ts'
import {
  type ActivityMode,
  type GoodsActivity,
  isActivityMode,
  loadGoodsActivity,
} from './offers/GoodsActivity.ts'
import { type Offer, offerOf } from './offers/offerOf.ts'
import { SkuChoice } from './offers/SkuChoice.ts'
import { offerPriceText, yuanText } from './offerTexts.ts'

/** What becomes of a tap on the button that buys. */
export type SaleStatus = 'open' | 'loading' | 'failed' | 'over' | 'soldOut'

/** Goods of the mall, at their usual price or in one activity. */
export class MallGoodsDetailPageState {
  readonly id: number
  /** What a list has told of the goods. */
  readonly seen: { name?: string; picUrl?: string }
  /** Nothing at the usual price. */
  readonly mode: ActivityMode | undefined
  readonly activityId: number
  /** null: there are no such goods. */
  readonly goods: LoadedValue<MallSpu | null>
  readonly activity: LoadedValue<GoodsActivity>
  readonly skuPromotions: LoadedValue<SkuPromotion[]>
  readonly comments: LoadedValue<ProductComment[]>
  readonly groupHeads: LoadedValue<GroupHead[]>
  readonly forUser: GoodsForUser
  readonly choice: SkuChoice
  readonly sharing = new GoodsShare()
  /** The group that the user joins; without one they open their own. */
  joinedGroup: GroupHead | undefined
  /** The picture of what was last put into the cart; a new number lets it fly. */
  added: { picture: string; number: number } | undefined
  private hasEnded = false

  constructor(closed: AbortSignal, args: ArgumentsOf<'/mallGoodsDetailPage'>) {
    const { id = 0, activityId = 0, type } = args
    this.id = id
    this.seen = { name: args.name, picUrl: args.picUrl }
    this.activityId = activityId
    this.mode = activityId > 0 && isActivityMode(type) ? type : undefined
    this.goods = new LoadedValue(() => fetchGoods(id))
    this.activity = new LoadedValue(() => loadGoodsActivity(this.mode as ActivityMode, activityId))
    this.skuPromotions = new LoadedValue(() => keepTrying(() => fetchSkuPromotions(id), closed))
    this.comments = new LoadedValue(async () => {
      return (await productCommentService.fetchProductCommentPage(id)).items
    })
    this.groupHeads = new LoadedValue(() =>
      keepTrying(() => promotionService.fetchCombinationHeadList(activityId), closed),
    )
    this.forUser = new GoodsForUser(id, closed)
    this.choice = new SkuChoice(() => this.offers)
    makeAutoObservable(this, {
      seen: false,
      forUser: false,
      choice: false,
      sharing: false,
      joinedGroup: observableRef,
    })
  }

  start() {
    if (this.id < 1) return
    void this.refresh()
    this.forUser.start()
  }

  refresh(): Promise<boolean> {
    if (this.mode) void this.activity.refresh()
    else void this.skuPromotions.refresh()
    if (this.mode === 'combination') void this.groupHeads.refresh()
    void this.comments.refresh()
    return this.goods.refresh()
  }

  get isGone() {
    return this.id < 1 || this.goods.value === null
  }

  get pictures(): string[] {
    const { sliderPicUrls = [], picUrl = this.seen.picUrl } = this.goods.value ?? {}
    return sliderPicUrls.length > 0 || !picUrl ? sliderPicUrls : [picUrl]
  }

  /** What each specification costs now, in whatever order the replies come. */
  get offers(): Offer[] {
    const goods = this.goods.value
    const promotions = { activity: this.activity.value, skus: this.skuPromotions.value }
    return goods ? goods.skus.map((sku) => offerOf(goods, sku, promotions)) : []
  }

  /** Those that the page itself does not show. */
  get otherActivities(): SpuActivity[] {
    const { activities } = this.forUser
    const shown = this.mode && activityTypes[this.mode]
    return (activities.value ?? []).filter(({ id, type }) => id !== this.activityId || type !== shown)
  }

  /** The lowest price that a promotion makes. */
  get bestPromotion(): Offer | undefined {
    return this.offers
      .filter(({ usualPrice, stock }) => usualPrice !== undefined && stock > 0)
      .toSorted((one, other) => one.price - other.price)[0]
  }

  /** Whether the goods can be bought at their usual price. */
  get isInStock() {
    const { skus = [], stock = 0 } = this.goods.value ?? {}
    return skus.length > 0 ? skus.some((sku) => sku.stock > 0) : stock > 0
  }

  get saleStatus(): SaleStatus {
    if (!this.mode) return this.isInStock ? 'open' : 'soldOut'
    const { value: activity, status } = this.activity
    if (!activity) return status === 'failed' ? 'failed' : 'loading'
    if (this.hasEnded || activity.isClosed || isOver(activity)) return 'over'
    return this.offers.some(({ stock }) => stock > 0) ? 'open' : 'soldOut'
  }

  /** The price that stands with the name; that of a promotion stands apart from it. */
  get priceText(): string {
    const { shown } = this.choice
    if (!shown) return yuanText(this.goods.value?.price ?? 0)
    const { points, price, usualPrice = price } = shown
    return offerPriceText({ points, price: usualPrice }, '+')
  }

  share() {
    if (this.goods.value) void this.sharing.share(this.goods.value, this.priceText)
  }

  showAdded(picture: string) {
    const { number = 0 } = this.added ?? {}
    const address = picture || this.pictures[0]
    if (address) this.added = { picture: address, number: number + 1 }
  }

  endActivity() {
    this.hasEnded = true
  }

  /** Once more gives the group up again. */
  joinGroup(head: GroupHead) {
    this.joinedGroup = this.joinedGroup?.id === head.id ? undefined : head
  }
}

async function fetchGoods(id: number): Promise<MallSpu | null> {
  try {
    return (await productService.fetchSpuDetailById(id)) ?? null
  } catch (error) {
    if (isRefusal(error)) return null
    throw error
  }
}

async function fetchSkuPromotions(id: number): Promise<SkuPromotion[]> {
  return (await productService.fetchSettlementProduct([id]))[0]?.skus ?? []
}

/** The countdown ends with its last whole second. */
function isOver({ endTime }: GoodsActivity) {
  return endTime !== undefined && endTime.getTime() - Date.now() < 1000
}
