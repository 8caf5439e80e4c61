import { usePageState } from '#/navigator/usePageState.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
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
  const state = usePageState((closed) => new LeaderPageState(closed))
  const { standing } = state
  return (
    <LeaderFrame title="团长特权" bottomBar={<BuildLeaderBottomBar state={state} />}>
      <DataListView
        controller={standing}
        loadingCentred
        loadingView={<LoadingOverlay />}
        contentBuilder={(known) => <Programme standing={known} />}
      />
    </LeaderFrame>
  )
}

function Programme({ standing }: { standing: LeaderStanding }) {
  return (
    <div className="h-full space-y-6 overflow-y-auto p-4">
      <BuildLeaderHeaderCard standing={standing} />
      <BuildLeaderPerks />
      <BuildLeaderCurrentRights />
      <BuildLeaderGradeRights grades={standing.applyCondition.grades} />
    </div>
  )
}
