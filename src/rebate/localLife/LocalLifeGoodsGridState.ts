import { reaction } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { douyinApi, type LocalCategory } from '#/services/platforms/DouyinApi.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { LocalLifeListPageState } from './LocalLifeListPageState.ts'

/** In metres. */
const farthest = 100_000

/** The offers of one category around the place of the page. */
export class LocalLifeGoodsGridState {
  readonly offers = new PagedListController<RebateGoodsItem>((page) => this.loadLocalLifeGoodsPage(page), {
    shows: ({ distance = 0 }) => distance <= farthest,
  })
  readonly #page: LocalLifeListPageState
  readonly #category: LocalCategory
  #categoryId: number
  /** Of the offers that are there. */
  #listedCategoryId = 0
  #sortCode = 1

  constructor(page: LocalLifeListPageState, category: LocalCategory, closed: AbortSignal) {
    this.#page = page
    this.#category = category
    this.#categoryId = category.val
    // Another tab may find out that the user has travelled.
    reaction(
      () => page.place?.cityCode,
      () => void this.offers.restart(),
      { signal: closed },
    )
  }

  start() {
    void this.offers.refresh()
  }

  /** Begins anew with all offers of the category, where the user is by now. */
  async startLocalLifeGoodsGrid() {
    const former = this.#categoryId
    const all = this.#category.val
    this.#categoryId = all
    const { cityCode } = this.#page.place ?? {}
    await this.#page.findPlace()
    // In another city the offers have begun anew already.
    const isSameCity = cityCode === this.#page.place?.cityCode
    const haveCome = await (isSameCity ? this.offers.refreshFromTop() : this.offers.loadMore())
    // Those that are there go on, unless the user has chosen others meanwhile.
    if (!haveCome && this.#categoryId === all) this.#categoryId = this.#listedCategoryId = former
    return haveCome
  }

  showSubCategory(categoryId: number) {
    this.#categoryId = categoryId
    void this.offers.restart()
  }

  sort(sortCode: number) {
    this.#sortCode = sortCode
    void this.offers.restart()
  }

  private async loadLocalLifeGoodsPage(page: number) {
    const { longitude = 0, latitude = 0, cityCode = 0 } = this.#page.place ?? {}
    if (page === 1) this.#listedCategoryId = this.#categoryId
    const offers = await douyinApi.fetchDyLifeGoodsList(page, {
      categoryId: this.#listedCategoryId,
      cityCode,
      longitude,
      latitude,
      keyword: this.#category.keyword ?? null,
      sort: this.#sortCode,
    })
    const items = offers.map((offer) => ({ ...offer, platform: 'dyLife' }))
    // The server sends no total; nobody looks at more than ten pages.
    return { items, total: 99 }
  }
}
