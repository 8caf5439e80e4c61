/*
 * Lists the user's favourite goods and lets them be removed, one by one with the heart in a row or
 * several in the edit mode. The page supplies requests and texts, while `OwnGoodsState` and
 * `OwnGoodsView` do the rest.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { productFavoriteService } from '#/services/mall/ProductFavoriteService.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { type OwnGoods, OwnGoodsState } from './OwnGoodsState.ts'
import { OwnGoodsView } from './OwnGoodsView.tsx'

/**
 * Taken off the service, so these functions must work without `this`.
 */
const { fetchFavoritePage, deleteMallFavorite, checkMallFavorite } = productFavoriteService

/** The server removes one favourite per request. */
async function removeItems(ids: number[]) {
  // One after another, so the first failure stops the rest. The favourites before it are already
  // gone by then, which is why `takeOut` reloads the list after a failure.
  for (const id of ids) await deleteMallFavorite(id)
}

export function MallFavoriteListPage() {
  const state = usePageState(
    () =>
      new OwnGoodsState({
        fetchPage: fetchFavoritePage,
        // Favourites are removed by the id of the goods, so that id also identifies a row.
        idOf: ({ spuId }) => spuId,
        removeItems,
        // Undefined takes the row out when the user has dropped the favourite on the page of the
        // goods.
        findAgain: async (item) => ((await checkMallFavorite(item.spuId)) ? item : undefined),
      }),
  )

  // Hands over a list of one, so a single row takes the same path as a removal of several.
  async function confirmRemoveFavorite(item: OwnGoods) {
    if (await showTipConfirmDialog('确定取消收藏吗？', { title: '提示', spends: true }))
      await state.remove([item])
  }

  return (
    <OwnGoodsView
      state={state}
      title="我的收藏"
      editTitle="选择要取消的收藏"
      emptyText="暂无收藏商品"
      emptyIcon="heart"
      removeLabel="取消收藏"
      rowAction={(item) => (
        <button
          type="button"
          aria-label="取消收藏"
          className="finger-sized mr-3 grid size-7 shrink-0 place-items-center text-danger active:opacity-60"
          onClick={() => confirmRemoveFavorite(item)}
        >
          <Icon name="heartFilled" size={20} />
        </button>
      )}
    />
  )
}
