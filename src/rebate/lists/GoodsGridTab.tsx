/*
 * Shows the goods of one source as a paged list on a tab page. The paged list asks
 * loadGoodsSourcePage for its pages, and an item becomes a card of the given style inside a
 * GoodsFrame, which opens the details on a tap.
 */
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { CollapsingTabPage } from '#/rebate/lists/collapsing/CollapsingTabPages.tsx'
import { type GoodsSource, loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { GoodsFrame } from './GoodsFrame.tsx'

interface GoodsGridTabProps {
  source: GoodsSource
  /** The card that shows each of the goods. */
  itemType: number
}

/** The goods of one category. */
export function GoodsGridTab({ source, itemType }: GoodsGridTabProps) {
  // One controller serves both the list and the pull, so refreshing the tab page renews the very
  // goods that the list shows.
  const goods = usePagedList((page, cursor) => loadGoodsSourcePage(source, page, cursor))
  return (
    <CollapsingTabPage onRefresh={() => goods.refreshFromTop()}>
      <RefreshList
        controller={goods}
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
