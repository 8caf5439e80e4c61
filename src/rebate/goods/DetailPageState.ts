import { makeAutoObservable, reaction } from 'mobx'
import { toggleGoodsCollect } from '#/actions/favourites/toggleGoodsCollect.ts'
import { fetchGoodsDetail } from '#/actions/platforms/fetchGoodsByPlatform.ts'
import type { GoodsItem } from '#/actions/platforms/goodsIds.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import type { PricedGoods } from '#/rebate/prices/alerts/PriceAlertDialog.tsx'
import { goodsRelationApi } from '#/services/account/GoodsRelationApi.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { hasWatchedPrices } from '#/services/platforms/PriceAlertApi.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showToast } from '#/ui/showToast.tsx'
import { detailPlatforms } from './detailPlatforms.ts'
import { GoodsActions } from './GoodsActions.ts'
import { readTappedGoods } from './readTappedGoods.ts'

interface DetailPageOptions {
  platform: Platform
  /** What the page was opened with: the goods as a card or a link has them. */
  item: GoodsItem
  /** The operator has laid the page out. */
  hasLayout?: boolean
  close: () => void
}

/** The page of goods of an outside platform, in our layout or in one of the operator. */
export class DetailPageState {
  readonly platform: Platform
  readonly goodsId: string
  readonly hasLayout: boolean
  readonly detail: LoadedValue<GoodsDetail>
  readonly similar: PagedListController<RebateGoodsItem>
  /** Whether the goods are among the user's favourites. */
  readonly collected: LoadedValue<boolean>
  readonly actions: GoodsActions

  readonly #closed: AbortSignal
  readonly #close: () => void
  readonly #tapped: GoodsDetail

  constructor(closed: AbortSignal, { platform, item, hasLayout = false, close }: DetailPageOptions) {
    const goodsId = detailPlatforms[platform].goodsIdOf(item)
    this.platform = platform
    this.goodsId = goodsId
    this.hasLayout = hasLayout
    this.#closed = closed
    this.#close = close
    this.#tapped = { ...readTappedGoods(item), platform, goodsId }
    this.detail = new LoadedValue(() => fetchGoodsDetail(platform, goodsId))
    this.similar = new PagedListController<RebateGoodsItem>(() => this.fetchSimilar())
    this.collected = new LoadedValue(
      keepTryingNewest(() => goodsRelationApi.fetchProductRelationStatus(goodsId, platform), closed),
    )
    this.actions = new GoodsActions(this, closed)
    makeAutoObservable(this)
  }

  start() {
    if (!this.goodsId) return this.leave()
    void this.detail.refresh()
    this.actions.start()
    this.follow(
      () => this.detail.value,
      () => this.handleDetail(),
    )
    this.follow(
      () => appGlobals.loggedIn,
      () => this.collected.refresh(),
    )
    void this.collected.refresh()
  }

  private follow(change: () => unknown, run: () => unknown) {
    this.#closed.addEventListener('abort', reaction(change, run))
  }

  private handleDetail() {
    if (this.isLoaded) void this.similar.refresh()
    else if (this.hasLayout || !detailPlatforms[this.platform].staysWhenGone) this.leave()
  }

  private leave() {
    showToast('商品已下架')
    this.#close()
  }

  /** What is known so far: the values of the tapped card, until the detail has loaded. */
  get goods(): GoodsDetail {
    const detail = this.detail.value
    if (!detail?.title) return this.withoutRebateIfUnsold(this.#tapped)
    const { img, platform, goodsId } = this.#tapped
    const feePlatform = detail.feePlatform ?? (this.hasLayout ? this.#tapped.feePlatform : undefined)
    return this.withoutRebateIfUnsold({ ...detail, img: img || detail.img, platform, goodsId, feePlatform })
  }

  /** Whether the platform's goods can be bought and shared here. */
  get areSold() {
    return this.hasLayout || !detailPlatforms[this.platform].needsLayoutToSell
  }

  /** Goods that can't be bought here show no rebate. */
  private withoutRebateIfUnsold<Goods extends object>(goods: Goods): Goods {
    return this.areSold ? goods : { ...goods, feePlatform: undefined }
  }

  get pictures(): string[] {
    const { img = '', banners = [] } = this.goods
    return [...new Set(detailPlatforms[this.platform].pictures(img, banners))].filter(Boolean)
  }

  get isLoaded() {
    return Boolean(this.detail.value?.title)
  }

  get isGone() {
    return this.detail.value !== undefined && !this.isLoaded
  }

  /** For a price alert; undefined on platforms whose prices the server doesn't follow. */
  get pricedGoods(): PricedGoods | undefined {
    const { platform, goodsId } = this
    const { title = '', img = '', endPrice } = this.goods
    return this.isLoaded && hasWatchedPrices(platform)
      ? { platform, goodsId, title, img, endPrice }
      : undefined
  }

  get findSimilar() {
    const { findSimilar, needsLayoutForSimilar } = detailPlatforms[this.platform]
    return this.hasLayout || !needsLayoutForSimilar ? findSimilar : undefined
  }

  private async fetchSimilar() {
    const { platform, goodsId } = this
    const page = await this.findSimilar?.(this.goods.title ?? '', goodsId)
    const others = (page?.items ?? []).filter((item) => String(item.goodsId) !== goodsId)
    return { items: others.map((item) => this.withoutRebateIfUnsold({ platform, ...item })) }
  }

  /** Loads the state again afterwards: without a reply the change may have been made all the same. */
  async toggleCollected() {
    if (!this.isLoaded) return
    const { platform, goodsId, collected } = this
    const { img = '', title = '', startPrice = '', endPrice = '' } = this.goods
    const goods = { goodsId, platform, img, title, startPrice, endPrice }
    collected.value = await toggleGoodsCollect(collected.value ?? false, goods)
    await collected.refresh()
  }
}
