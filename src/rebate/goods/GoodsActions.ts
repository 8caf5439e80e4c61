/*
 * Carries out buying, sharing and opening the shop for a goods page. Each action passes through
 * the authorisation monitor first, then asks for links, then opens the app or a page, or shows a
 * toast when there is nothing to open. Links are held in one GoodsLinks object and dropped when
 * the user or an authorisation changes, which needs start() to have been called. The page is read
 * anew at each tap, so a detail that loads later is taken into account.
 */
import { reaction } from 'mobx'
import { authorisations } from '#/actions/platforms/authorisePlatform.ts'
import { addShortLink, type ConvertedLink } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import { openGoodsLinkByPlatform } from '#/actions/platforms/openGoodsLinkByPlatform.ts'
import { PlatformAuthMonitor } from '#/actions/platforms/PlatformAuthMonitor.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { detailPlatforms } from './detailPlatforms.ts'
import { GoodsLinks, hasLink } from './GoodsLinks.ts'

/** What a page knows of its goods. */
interface PageGoods {
  readonly platform: Platform
  readonly goodsId: string
  readonly goods: GoodsDetail
  readonly isLoaded: boolean
  /**
   * False makes askForLinks answer without a request.
   */
  readonly areSold: boolean
}

/** What the user can do with the goods of a page: buy them, share them and open their shop. The links carry the rebate. */
export class GoodsActions {
  readonly authorisation: PlatformAuthMonitor
  readonly #page: PageGoods
  readonly #closed: AbortSignal
  readonly #links: GoodsLinks

  constructor(page: PageGoods, closed: AbortSignal) {
    // Read at once, so the page must have set its platform before it creates its actions; the
    // other fields are read later.
    const { platform } = page
    this.#page = page
    this.#closed = closed
    this.authorisation = new PlatformAuthMonitor(platform, closed)
    this.#links = new GoodsLinks({ areKept: detailPlatforms[platform].keepsLinks ?? false })
  }

  start() {
    this.authorisation.start()
    // The links carry one user's rebate, so they must not outlive a change of user or
    // authorisation. The array is new at each run and thus never equal to the last, so a change in
    // any of the three is enough. The signal ends the reaction with the page.
    reaction(
      () => [appGlobals.userChanges, authorisations.count, this.authorisation.authMissing],
      () => this.#links.forget(),
      { signal: this.#closed },
    )
  }

  async buy() {
    const { platform, isLoaded } = this.#page
    // On these platforms the links are made from the loaded detail, and before that goods holds
    // just the tapped card. The tap then does nothing.
    if (detailPlatforms[platform].needsDetailForLinks && !isLoaded) return
    await this.authorisation.runBuyGate(() => this.openGoods())
  }

  /** In the platform's app. */
  private async openGoods() {
    const links = await this.askForLinks()
    // Undefined means that the request brought no result, which ends the action here without a
    // toast. An empty object goes on and gets the toast below.
    if (!links) return false
    const areForSale = hasLink(links)
    if (areForSale) await openGoodsLinkByPlatform({ ...links, platform: this.#page.platform })
    else showToast('该商品暂不支持购买')
    return areForSale
  }

  async share() {
    if (!this.#page.isLoaded) return
    await this.authorisation.runAuthorised(() => this.openSellPage())
  }

  private async openSellPage() {
    const { platform, goodsId, goods, areSold } = this.#page
    const links = await this.askForLinks(true)
    if (!links) return
    const word = detailPlatforms[platform].shareWord(links, goodsId)
    // Either one is enough to share. The word is spread after the goods, so its links replace
    // fields of the same name.
    if (word.shortUrl || word.klUrl) void pushNamedRoute('/sellPage', { ...goods, ...word, platform })
    else showToast(areSold ? '转链失败，请稍后再试' : '该商品暂不支持分享')
  }

  private async askForLinks(areShared = false): Promise<ConvertedLink | undefined> {
    // Goods not sold here, such as idleFish without an operator's layout, get an empty object and
    // not undefined, so that the callers reach their toasts.
    if (!this.#page.areSold) return {}
    return askServer(async () => {
      const links = await this.#links.make(this.#page.goods, areShared)
      return areShared ? addShortLink(links) : links
    })
  }

  /** The shop with all its coupons. What is bought there brings a rebate too. */
  async openShop() {
    await this.authorisation.runBuyGate(async () => {
      const { sellerId = '', shopName = '', link } = this.#page.goods
      const shop = await askServer(() => findOrNull(taobaoApi.convertTaobaoShop(sellerId, shopName)))
      // Undefined, from a failed request, leaves the address empty; a shop that wasn't found falls
      // back to the link of the goods.
      const address = shop === undefined ? '' : shop || link
      await openLinkWithTitle(address)
      return Boolean(address)
    })
  }
}
