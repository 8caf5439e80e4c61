import { makeAutoObservable, observableRef } from 'mobx'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService, type SpuQuery } from '#/services/mall/ProductService.ts'
import { nextSortCode, type SortTab } from '#/ui/tabs/sortTabs.ts'
import { PromotionPrices } from './PromotionPrices.ts'

export const mallSortTabs: SortTab[] = [
  { label: '综合', codes: [0] },
  { label: '销量', codes: [1] },
  { label: '价格', codes: [2, 3], upwards: 2 },
  { label: '新品优先', codes: [4] },
]

/** The sort orders; the codes of the tabs are their indices. */
const orders: Pick<SpuQuery, 'sortField' | 'sortAsc'>[] = [
  {},
  { sortField: 'salesCount', sortAsc: 'false' },
  { sortField: 'price', sortAsc: 'true' },
  { sortField: 'price', sortAsc: 'false' },
  { sortField: 'createTime', sortAsc: 'false' },
]

/** Goods of the mall, of one category or for one word. */
export class MallGoodsListPageState {
  readonly goods: PagedListController<MallSpu>
  sortCode = 0
  selected = mallSortTabs[0]
  isInColumns = true
  readonly prices = new PromotionPrices()
  /** Remembers the direction of each tab, so that a tap on "价格" reverses it also after another tab. */
  readonly #lastCodes = new Map<SortTab, number>()

  constructor({ categoryId, keyword }: ArgumentsOf<'/mallGoodsListPage'>) {
    const query = { categoryId, keyword: keyword || undefined }
    this.goods = new PagedListController(
      async (page) => {
        const reply = await productService.fetchSpuPage(page, { ...query, ...orders[this.sortCode] })
        void this.prices.load(reply.items)
        return reply
      },
      { keyOf: ({ id }) => id },
    )
    makeAutoObservable(this, { selected: observableRef })
  }

  start() {
    void this.goods.refresh()
  }

  selectSortTab(tab: SortTab) {
    this.selected = tab
    this.sortCode = nextSortCode(tab, this.#lastCodes.get(tab) ?? -1)
    this.#lastCodes.set(tab, this.sortCode)
    void this.goods.restart()
  }

  toggleColumns() {
    this.isInColumns = !this.isInColumns
  }
}
