/*
 * Lists the goods the user has looked at, with removal of chosen records and of the whole history.
 * It differs from the favourites in its ids, which belong to the records and not to the goods, and
 * in how an item is found again after a visit.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { type BrowseRecord, browseHistoryService } from '#/services/mall/BrowseHistoryService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { OwnGoodsState } from './OwnGoodsState.ts'
import { OwnGoodsView } from './OwnGoodsView.tsx'

const { fetchBrowseHistoryPage, deleteBrowseHistory, cleanBrowseHistory } = browseHistoryService

/** Opening goods gives them a new record at the top of the history, so the old id is gone. */
async function findAgain(item: BrowseRecord) {
  // The first page is enough, since a record that was just made stands at the top. If the goods
  // aren't there, the old item stays in the list.
  const { items } = await fetchBrowseHistoryPage(1)
  return items.find(({ spuId }) => spuId === item.spuId) ?? item
}

export function MallHistoryListPage() {
  const state = usePageState(
    () =>
      new OwnGoodsState({
        fetchPage: fetchBrowseHistoryPage,
        idOf: ({ id }) => id,
        removeItems: deleteBrowseHistory,
        findAgain,
      }),
  )

  async function confirmCleanBrowseHistory() {
    if (!(await showTipConfirmDialog('确定清空全部浏览记录吗？', { title: '提示', spends: true }))) return
    // The test is true for every item, so success empties the loaded list without another request.
    // A failure loads it again.
    await state.takeOut(cleanBrowseHistory, () => true)
  }

  return (
    <OwnGoodsView
      state={state}
      title="浏览记录"
      editTitle="选择要删除的记录"
      emptyText="暂无浏览记录"
      emptyIcon="clock"
      removeLabel="删除足迹"
      onClean={confirmCleanBrowseHistory}
    />
  )
}
