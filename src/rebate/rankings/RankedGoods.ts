import { makeObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

const podiumPlaces = 3

/** The goods of one ranking: the first three stand on a podium, the others follow. Fewer than three have no podium. */
export class RankedGoods {
  podium: RebateGoodsItem[] = []
  readonly others: PagedListController<RebateGoodsItem>

  constructor(fetchPage: (page: number) => Promise<GoodsPage>) {
    makeObservable(this, { podium: observableRef })
    let newest: Promise<GoodsPage> | undefined
    this.others = new PagedListController(async (number) => {
      const load = fetchPage(number)
      if (number > 1) return load
      newest = load
      const page = await load
      const onPodium = page.items.length < podiumPlaces ? 0 : podiumPlaces
      if (load === newest) this.podium = page.items.slice(0, onPodium)
      return { ...page, items: page.items.slice(onPodium) }
    })
  }
}
