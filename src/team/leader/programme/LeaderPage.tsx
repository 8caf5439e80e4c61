/*
 * Shows the programme page from a single loaded standing. DataListView covers loading and hands
 * the value to the content, where pulling down reloads it. The bottom bar sits outside that list
 * and gets the whole state, because it also starts the application and has to follow the value by
 * itself.
 */
import { usePageState } from '#/navigator/usePageState.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { LeaderFrame } from '../LeaderFrame.tsx'
import { BuildLeaderBottomBar } from './BuildLeaderBottomBar.tsx'
import { BuildLeaderCurrentRights } from './BuildLeaderCurrentRights.tsx'
import { BuildLeaderGradeRights } from './BuildLeaderGradeRights.tsx'
import { BuildLeaderHeaderCard } from './BuildLeaderHeaderCard.tsx'
import { BuildLeaderPerks } from './BuildLeaderPerks.tsx'
import { LeaderPageState } from './LeaderPageState.ts'
import type { LeaderStanding } from './leaderProgress.ts'

/** What team leaders get, how far the user is, and the way to become one. */
export function LeaderPage() {
  // The closed signal lets the state drop the result of an application when the page has gone
  // before the reply comes.
  const state = usePageState((closed) => new LeaderPageState(closed))
  const { standing } = state
  return (
    <LeaderFrame title="团长特权" bottomBar={<BuildLeaderBottomBar state={state} />}>
      <DataListView
        controller={standing}
        loadingCentred
        loadingView={<LoadingOverlay />}
        contentBuilder={(known) => (
          <PullRefreshWrapper onRefresh={() => standing.refresh()}>
            <Programme standing={known} />
          </PullRefreshWrapper>
        )}
      />
    </LeaderFrame>
  )
}

/**
 * Gets the standing as a loaded value, so nothing below has to handle a missing one. Only the
 * header and the grades depend on it; the two sections between are fixed.
 */
function Programme({ standing }: { standing: LeaderStanding }) {
  return (
    <div className="space-y-6 p-4">
      <BuildLeaderHeaderCard standing={standing} />
      <BuildLeaderPerks />
      <BuildLeaderCurrentRights />
      <BuildLeaderGradeRights grades={standing.applyCondition.grades} />
    </div>
  )
}
