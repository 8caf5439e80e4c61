/*
 * Puts the paged offers under a top bar that also tells how many people take part. The state
 * object owns both loads: the bar gets its participants and the list its activities, while pulling
 * down refreshes the two together. The page itself is no observer. It hands the containers on
 * without reading their values, and ParticipantsView observes the one it gets.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { CombinationActivityCard } from './CombinationActivityCard.tsx'
import { MallCombinationListPageState } from './MallCombinationListPageState.ts'
import { ParticipantsView } from './ParticipantsView.tsx'

/** Goods of the mall that cost less for those who buy them together. */
export function MallCombinationListPage() {
  // The state passes this signal on to the retries of the participants' summary.
  const state = usePageState((closed) => new MallCombinationListPageState(closed))
  return (
    <PageFrame
      topBar={
        <div className="bg-linear-to-b from-main/25 to-transparent">
          <BuildAppBar title="拼团活动" />
          <ParticipantsView participants={state.participants} />
        </div>
      }
    >
      <RefreshList
        controller={state.activities}
        onRefresh={() => state.refresh()}
        padding="4px 12px 0"
        emptyText="暂无拼团活动"
        itemBuilder={(_, activity) => <CombinationActivityCard activity={activity} />}
      />
    </PageFrame>
  )
}
