import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { type GoodsSource, loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { CollapsingTabPage } from '#/ui/tabs/CollapsingTabPages.tsx'
import { GoodsFrame } from './GoodsFrame.tsx'

interface GoodsGridTabProps {
  source: GoodsSource
  /** The card that shows each of the goods. */
  itemType: number
  /** Runs beside each load from the first page. */
  onRefresh: () => void
}

/** The goods of one category. */
export function GoodsGridTab({ source, itemType, onRefresh }: GoodsGridTabProps) {
  const list = usePagedList<RebateGoodsItem>((goods, refresh) => {
    if (refresh) onRefresh()
    return loadGoodsSourcePage(goods, source, refresh)
  })
  return (
    <CollapsingTabPage onRefresh={list.onRefresh}>
      <RefreshList
        {...list}
        padding="8px 8px 0"
        itemBuilder={(_, item) => (
          <div className="pb-2">
            <GoodsFrame item={item}>{goodsCardByStyle(itemType, item)}</GoodsFrame>
          </div>
        )}
      />
    </CollapsingTabPage>
  )
}
