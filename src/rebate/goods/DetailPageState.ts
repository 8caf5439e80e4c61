import { makeAutoObservable, reaction } from 'mobx'
import { toggleGoodsCollect } from '#/actions/favourites/toggleGoodsCollect.ts'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { addShortLink, type ConvertedLink } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import { fetchGoodsDetail } from '#/actions/platforms/fetchGoodsByPlatform.ts'
import type { GoodsItem } from '#/actions/platforms/goodsIds.ts'
import { openGoodsLinkByPlatform } from '#/actions/platforms/openGoodsLinkByPlatform.ts'
import { PlatformAuthMonitor } from '#/actions/platforms/PlatformAuthMonitor.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { goodsRelationApi } from '#/services/account/GoodsRelationApi.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { detailPlatforms } from './detailPlatforms.ts'
import { GoodsLinks, leadsSomewhere } from './GoodsLinks.ts'
import { readTappedGoods } from './readTappedGoods.ts'

interface DetailPageOptions {
  platform: Platform
  /** What the page was opened with: the goods as a card or a link has them. */
  item: GoodsItem
  /** The operator has laid the page out. */
  hasLayout?: boolean
  close: () => void
}

/** One page of goods of an outside platform, whoever lays it out: what it shows, and the ways to the shop. */
export class DetailPageState {
  readonly platform: Platform
  readonly goodsId: string
  readonly detail: LoadedValue<GoodsDetail>
  readonly similar: PagedListController<RebateGoodsItem>
  readonly authorisation: PlatformAuthMonitor
  isCollected = false

  private readonly options: DetailPageOptions
  private readonly closed: AbortSignal
  private readonly tapped: GoodsDetail
  private readonly links: GoodsLinks

  constructor(closed: AbortSignal, options: DetailPageOptions) {
    const { platform, item } = options
    const { goodsIdOf, keepsLinks = false } = detailPlatforms[platform]
    this.options = options
    this.closed = closed
    this.platform = platform
    this.goodsId = goodsIdOf(item)
    this.tapped = { ...readTappedGoods(item), platform, goodsId: this.goodsId }
    this.detail = new LoadedValue(() => fetchGoodsDetail(platform, this.goodsId))
    this.similar = new PagedListController<RebateGoodsItem>(() => this.fetchSimilar())
    this.authorisation = new PlatformAuthMonitor(platform, closed)
    this.links = new GoodsLinks({ areKept: keepsLinks })
    makeAutoObservable<this, 'options' | 'closed' | 'tapped' | 'links'>(this, {
      options: false,
      closed: false,
      tapped: false,
      links: false,
    })
  }

  /** What is known so far: at first what the card told. */
  get goods(): GoodsDetail {
    const detail = this.detail.value
    if (!detail?.title) return this.tapped
    const { img, platform, goodsId } = this.tapped
    return { ...detail, img: img || detail.img, platform, goodsId }
  }

  get pictures(): string[] {
    const { img = '', banners = [] } = this.goods
    return [...new Set(detailPlatforms[this.platform].pictures(img, banners))]
  }

  get isLoaded() {
    return Boolean(this.detail.value?.title)
  }

  get isGone() {
    return this.detail.value !== undefined && !this.isLoaded
  }

  start() {
    if (!this.goodsId) return this.leave()
    void this.detail.refresh()
    this.authorisation.start()
    void this.loadFavouriteState()
    this.follow(
      () => this.detail.value,
      () => this.takeDetail(),
    )
    this.follow(
      () => appGlobals.loggedIn,
      () => this.loadFavouriteState(),
    )
    this.follow(
      () => [appGlobals.loggedIn, this.authorisation.authMissing],
      () => this.links.forget(),
    )
  }

  private follow(change: () => unknown, run: () => unknown) {
    this.closed.addEventListener('abort', reaction(change, run))
  }

  private takeDetail() {
    if (this.isLoaded) void this.similar.refresh()
    else if (!detailPlatforms[this.platform].staysWhenGone) this.leave()
  }

  private leave() {
    showToast('商品已下架')
    this.options.close()
  }

  private async loadFavouriteState() {
    const isCollected = await goodsRelationApi
      .fetchProductRelationStatus(this.goodsId, this.platform)
      .catch(() => this.isCollected)
    this.markCollected(isCollected)
  }

  private markCollected(isCollected: boolean) {
    this.isCollected = isCollected
  }

  private async fetchSimilar() {
    const { platform, goodsId } = this
    const page = await detailPlatforms[platform].findSimilar?.(this.goods.title ?? '', goodsId)
    return { items: (page?.items ?? []).map((item) => ({ platform, ...item })) }
  }

  /** What the server has refused may have been done all the same, so it is asked again in any case. */
  async toggleCollected() {
    if (!this.isLoaded) return
    const { img = '', title = '', startPrice = '', endPrice = '' } = this.goods
    const goods = { goodsId: this.goodsId, platform: this.platform, img, title, startPrice, endPrice }
    this.markCollected(await toggleGoodsCollect(this.isCollected, goods))
    await this.loadFavouriteState()
  }

  async buy() {
    const { needsDetailForLinks } = detailPlatforms[this.platform]
    if (needsDetailForLinks && !this.isLoaded) return
    await this.authorisation.runBuyGate(() => this.openGoods())
  }

  /** In the platform's app, without asking for a login. */
  async openGoods() {
    const links = await this.askForLinks()
    if (!links) return
    if (leadsSomewhere(links)) await openGoodsLinkByPlatform({ ...links, platform: this.platform })
    else showToast('该商品暂不支持购买')
  }

  async share() {
    if (!this.isLoaded) return
    await ensureLoggedIn(() => this.authorisation.runAuthorised(() => this.openSellPage()))
  }

  private async openSellPage() {
    const links = await this.askForLinks(addShortLink)
    if (!links) return
    const word = detailPlatforms[this.platform].shareWord(links, this.goodsId)
    if (word.shortUrl || word.klUrl)
      void pushNamedRoute('/sellPage', { ...this.goods, ...word, platform: this.platform })
    else showToast('转链失败，请稍后再试')
  }

  private async askForLinks(complete = async (links: ConvertedLink) => links) {
    const isSold = this.options.hasLayout || !detailPlatforms[this.platform].needsLayoutToSell
    return isSold ? askServer(async () => complete(await this.links.make(this.goods))) : {}
  }

  /** The shop with all its coupons. */
  async openShop() {
    const { sellerId, shopName = '', link } = this.goods
    const shop = await askServer(async () =>
      sellerId ? taobaoApi.convertTaobaoShop(sellerId, shopName).catch(() => '') : '',
    )
    if (shop !== undefined) await openLinkWithTitle(shop || link)
  }
}
