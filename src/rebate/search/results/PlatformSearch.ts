import { makeAutoObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { searchDataTypeForPlatform } from '#/rebate/sources/searchDataTypeForPlatform.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

export type FoundGoods = PagedListController<RebateGoodsItem>

/**
 * The goods that several platforms have for a word. Each platform is asked when it first comes into sight, and
 * keeps what it has found as long as word and order stay.
 */
export class PlatformSearch {
  keyword: string
  /** The one in sight. A tab of the operator's may name none: "". */
  platform: string | undefined = undefined

  private found = new Map<string, FoundGoods>()
  readonly #asked = new WeakSet<FoundGoods>()
  readonly #hasOneOrder: boolean
  /** By platform; one order for all has the key "". */
  private readonly sortCodes = new Map<string, number>()

  constructor(keyword: string, { hasOneOrder = false } = {}) {
    this.keyword = keyword
    this.#hasOneOrder = hasOneOrder
    makeAutoObservable<this, 'found'>(this, { foundOn: false, found: observableRef })
  }

  foundOn(platform: string): FoundGoods {
    const goods = this.found.get(platform) ?? this.goodsOf(platform)
    this.found.set(platform, goods)
    return goods
  }

  private goodsOf(platform: string): FoundGoods {
    const source = {
      dataType: searchDataTypeForPlatform(platform),
      keyword: this.keyword,
      paramMap: { sort: this.sortCodeOn(platform) },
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
    return this.foundOn(this.platform ?? '').refreshFromTop()
  }

  search(keyword: string) {
    this.keyword = keyword
    if (!this.#hasOneOrder) this.sortCodes.clear()
    this.forget(() => true)
  }

  /** A code of `sortTabs`. */
  sortCodeOn(platform: string): number {
    return this.sortCodes.get(this.#hasOneOrder ? '' : platform) ?? 0
  }

  sort(platform: string, code: number) {
    this.sortCodes.set(this.#hasOneOrder ? '' : platform, code)
    this.forget((other) => this.#hasOneOrder || other === platform)
  }

  /** Drops results that no longer fit, such as to the word or the order, and searches again. */
  forget(isOver: (platform: string) => boolean) {
    this.found = new Map([...this.found].filter(([platform]) => !isOver(platform)))
    if (this.platform !== undefined) this.show(this.platform)
  }
}
