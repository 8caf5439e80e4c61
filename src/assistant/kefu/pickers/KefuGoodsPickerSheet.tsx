/*
 * Fills `PickerSheet` with the user's browsing history and sends what `describeGoods` makes of the
 * chosen row.
 */
import { GoodsRow } from '#/mall/GoodsRow.tsx'
import { browseHistoryService } from '#/services/mall/BrowseHistoryService.ts'
import { describeGoods } from './describe.ts'
import { PickerSheet } from './PickerSheet.tsx'

/** The goods of the mall that the user has looked at. */
export function KefuGoodsPickerSheet() {
  // `fetchBrowseHistoryPage` is handed over as a bare function, so it must work without its
  // service as `this`.
  return (
    <PickerSheet
      title="我的浏览"
      emptyText="暂无浏览记录"
      fetchPage={browseHistoryService.fetchBrowseHistoryPage}
      describe={describeGoods}
      rowBuilder={({ spuName, picUrl, price }) => (
        <span className="flex gap-2.5">
          <GoodsRow name={spuName} picUrl={picUrl} price={price} size={60} />
        </span>
      )}
    />
  )
}
