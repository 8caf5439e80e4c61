import { PagedListController } from '#/net/PagedListController.ts'
import { channelListApi, type NineCategory } from '#/services/ChannelListApi.ts'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'

export class BasicHomeState {
  readonly categories = new PagedListController<NineCategory>()

  start() {
    void this.loadCategories()
  }

  loadCategories = () =>
    this.categories.load(true, async () => {
      const items = await channelListApi.fetchNineCate()
      return items && { items, total: items.length }
    })
}

/** The goods of one category. */
export class BasicGoodsState {
  readonly goods = new PagedListController<RebateGoodsItem>()
  private readonly category: NineCategory

  constructor(category: NineCategory) {
    this.category = category
  }

  start() {
    void this.refresh()
  }

  refresh = () => this.loadPage(true)
  loadMore = () => this.loadPage(false)

  private loadPage(refresh: boolean) {
    return this.goods.load(refresh, (page) => channelListApi.fetchNineList(page, this.category.id))
  }
}
