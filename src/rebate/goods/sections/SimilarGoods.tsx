/*
 * Draws the controller's goods as cards under a heading. The controller belongs to the caller;
 * this view observes its items and hands it on to the list, which does the paging.
 */
import { observer } from 'mobx-react-lite'
import type { PagedListController } from '#/net/PagedListController.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'

/** More goods of the kind, in two columns. They scroll with their page. */
export const SimilarGoods = observer(function SimilarGoods({
  goods,
}: {
  goods: PagedListController<RebateGoodsItem>
}) {
  // The heading waits for the first item, so it never stands above an empty list. The list gets
  // the controller in either case.
  return (
    <>
      {goods.items.length > 0 && <h2 className="pt-5 pb-1 text-center font-semibold text-base">热销同款</h2>}
      <RefreshList
        controller={goods}
        columns={2}
        spacing={8}
        padding="8px 8px 16px"
        itemBuilder={(_, item) => (
          <div className="pb-2">
            <GoodsFrame item={item}>{goodsCardByStyle(33, item, 2)}</GoodsFrame>
          </div>
        )}
      />
    </>
  )
})
