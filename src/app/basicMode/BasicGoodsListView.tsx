import { usePageState } from '#/navigator/usePageState.ts'
import { BuildFallbackGoodsCard } from '#/rebate/cards/BuildFallbackGoodsCard.tsx'
import type { NineCategory } from '#/services/ChannelListApi.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BasicGoodsState } from './BasicGoodsState.ts'
import { promptFullModeConsent, showBasicListGoodsPrompt } from './prompts.tsx'

/** The goods of one category. A tap only offers the whole application. */
export function BasicGoodsListView({ category }: { category: NineCategory }) {
  const state = usePageState(() => new BasicGoodsState(category))
  return (
    <RefreshList
      controller={state.goods}
      padding="8px 8px 0"
      onRefresh={state.refresh}
      onLoadMore={state.loadMore}
      itemBuilder={(_, item) => (
        <div className="pb-2">
          <button type="button" className="block w-full overflow-hidden rounded-lg" onClick={onGoodsTap}>
            <BuildFallbackGoodsCard item={item} />
          </button>
        </div>
      )}
    />
  )
}

async function onGoodsTap() {
  if (await showBasicListGoodsPrompt()) await promptFullModeConsent()
}
