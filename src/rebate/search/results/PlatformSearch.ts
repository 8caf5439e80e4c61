import { makeAutoObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { searchDataTypeForPlatform } from '#/rebate/sources/searchDataTypeForPlatform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

export type FoundGoods = PagedListController<RebateGoodsItem>

/** Offers near the user have orders of their own; all other platforms share one. */
const isNearby = (platform: string) => platform === 'mt' || platform === 'dyLife'

/**
 * The goods that several platforms have for a word. Each platform is asked when it first comes into sight, and
 * keeps what it has found as long as word and order stay.
 */
export class PlatformSearch {
  keyword: string
  /** A code of `sortTabs`. */
  sortCode = 0
  /** The platform in sight, "" before the first one. */
  platform = ''

  private found = new Map<string, FoundGoods>()
  readonly #asked = new WeakSet<FoundGoods>()
  readonly #nearbySortCodes = new Map<string, number>()

  constructor(keyword: string) {
    this.keyword = keyword
    makeAutoObservable<this, 'found'>(this, { foundOn: false, found: observableRef })
  }

  foundOn(platform: string): FoundGoods {
    const goods = this.found.get(platform) ?? this.goodsOf(platform)
    this.found.set(platform, goods)
    return goods
  }

  private goodsOf(platform: string): FoundGoods {
    const sort = isNearby(platform) ? (this.#nearbySortCodes.get(platform) ?? 0) : this.sortCode
    const source = {
      dataType: searchDataTypeForPlatform(platform),
      keyword: this.keyword,
      paramMap: { sort },
    }
    return new PagedListController((page, cursor) => loadGoodsSourcePage(source, page, cursor))
  }

  show(platform: string) {
    this.platform = platform
    const goods = this.foundOn(platform)
    if (!this.#asked.has(goods)) void goods.refresh()
    else if (goods.status === 'failed') void goods.retry()
    this.#asked.add(goods)
  }

  /** Asks the platform in sight again, and returns whether a reply came. */
  refresh(): Promise<boolean> {
    return this.foundOn(this.platform).refreshFromTop()
  }

  search(keyword: string) {
    this.keyword = keyword
    this.forget(() => true)
  }

  sort(code: number) {
    if (code === this.sortCode) return
    this.sortCode = code
    this.forget((platform) => !isNearby(platform))
  }

  sortNearby(platform: string, code: number) {
    this.#nearbySortCodes.set(platform, code)
    this.forget((other) => other === platform)
  }

  /** Drops results that no longer fit the word or the order, and searches again. */
  private forget(isOver: (platform: string) => boolean) {
    this.found = new Map([...this.found].filter(([platform]) => !isOver(platform)))
    if (this.platform) this.show(this.platform)
  }
}
