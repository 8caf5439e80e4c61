import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { type GoodsSource, loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { CollapsingTabPage } from '#/ui/tabs/CollapsingTabPages.tsx'
import { GoodsFrame } from './GoodsFrame.tsx'

interface GoodsGridTabProps {
  source: GoodsSource
  /** The card that shows each of the goods. */
  itemType: number
}

/** The goods of one category. */
export function GoodsGridTab({ source, itemType }: GoodsGridTabProps) {
  const { goods, refresh, loadMore } = usePageState(() => new GoodsGridTabState(source))
  return (
    <CollapsingTabPage onRefresh={refresh}>
      <RefreshList
        controller={goods}
        padding="8px 8px 0"
        onRefresh={refresh}
        onLoadMore={loadMore}
        itemBuilder={(_, item) => (
          <div className="pb-2">
            <GoodsFrame item={item}>{goodsCardByStyle(itemType, item)}</GoodsFrame>
          </div>
        )}
      />
    </CollapsingTabPage>
  )
}

class GoodsGridTabState {
  readonly goods = new PagedListController<RebateGoodsItem>()
  private readonly source: GoodsSource

  constructor(source: GoodsSource) {
    this.source = source
  }

  start() {
    void this.refresh()
  }

  refresh = () => loadGoodsSourcePage(this.goods, this.source, true)
  loadMore = () => loadGoodsSourcePage(this.goods, this.source, false)
}
