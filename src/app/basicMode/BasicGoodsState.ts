/*
 * Keeps the paged goods of one category, with refresh and loadMore sharing a loader that differs
 * only in the flag given to the controller.
 */
import { PagedListController } from '#/net/PagedListController.ts'
import { channelListApi, type NineCategory } from '#/services/ChannelListApi.ts'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'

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

  /**
   * Arrow fields stay bound to their instance, so they can be handed over as callbacks.
   */
  refresh = () => this.loadBasicModeGoodsPage(true)
  loadMore = () => this.loadBasicModeGoodsPage(false)

  private loadBasicModeGoodsPage(refresh: boolean) {
    return this.goods.load(refresh, (page) => channelListApi.fetchNineList(page, this.category.id))
  }
}
