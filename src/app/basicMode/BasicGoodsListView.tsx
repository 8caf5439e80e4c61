/*
 * Shows the goods of one category as a paged list of cards that lead to no goods page. The
 * controller from usePagedList asks for pages by number, and each card is a button that opens the
 * same pair of prompts whichever item it shows.
 */
import { BuildFallbackGoodsCard } from '#/rebate/cards/rows/BuildFallbackGoodsCard.tsx'
import { channelListApi, type NineCategory } from '#/services/platforms/ChannelListApi.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { promptFullModeConsent, showBasicListGoodsPrompt } from './prompts.tsx'

/** The goods of one category. A tap only offers the whole application. */
export function BasicGoodsListView({ category }: { category: NineCategory }) {
  const goods = usePagedList((page) => channelListApi.fetchNineList(page, category.id))
  return (
    <RefreshList
      controller={goods}
      padding="8px 8px 0"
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
  // Consent is asked for only after a yes to the first prompt; a no ends here and the list stays.
  if (await showBasicListGoodsPrompt()) await promptFullModeConsent()
}
