/*
 * Connects a goods list to its page: the search keyword and the refresh token go down, and the
 * status of a finished reload goes back up to the page state.
 */
import { observer } from 'mobx-react-lite'
import type { PageGoodsListSettings } from '#/rebate/lists/ConfiguredGoods.tsx'
import { ConfiguredGoodsList } from '#/rebate/lists/ConfiguredGoodsList.tsx'
import type { DirPageState } from '../DirPageState.ts'

interface PageGoodsProps {
  state: DirPageState
  settings: PageGoodsListSettings
}

/** A list of goods that scrolls with its page. */
export const PageGoods = observer(function PageGoods({ state, settings }: PageGoodsProps) {
  // The settings are spread first, so they can't replace what the page passes.
  return (
    <ConfiguredGoodsList
      {...settings}
      keyword={state.search.keyword}
      refreshToken={state.refreshToken}
      onReloadComplete={(status) => state.onReloadComplete(status)}
    />
  )
})
