/*
 * Loads the categories of the bargains and hands them to PickLeakCategories once they are there.
 * BackDisc lies outside the DataListView, so the way back is there during loading and after a
 * failure, too.
 */
import { pickGreen } from '#/rebate/cards/parts/pickGreen.ts'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { PickLeakCategories } from './PickLeakCategories.tsx'

/** Bargains in lines, like a price list. */
export function PickLeakListPage() {
  const categories = useLoadedValue(async () => {
    const all = await channelListApi.fetchPickCate()
    // Categories of type 0 are dropped before the value is stored, so the indexes of tabs, lists
    // and chips all count the same remaining ones. One without a type stays.
    return all.filter(({ type }) => type !== 0)
  })
  return (
    <PageFrame backgroundColor="var(--surface)">
      <div className={`h-full ${pickGreen}`}>
        <DataListView
          controller={categories}
          loadingCentred
          contentBuilder={(found) => <PickLeakCategories categories={found} />}
        />
      </div>
      <BackDisc />
    </PageFrame>
  )
}
