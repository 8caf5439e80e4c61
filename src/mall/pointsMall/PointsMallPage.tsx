/*
 * Shows the operator's goods in a two-column list, with the user's points and a way to their
 * history at its head. The head is handed to the list as a leading view, not set above it. Both
 * draw on one page state, which loads the points and the goods together.
 */
import type { OwnPoints } from '#/activities/points/OwnPoints.ts'
import { PointsCount } from '#/activities/points/PointsCount.tsx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Button } from '#/ui/form/Button.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { PointsGoodsTile } from './PointsGoodsTile.tsx'
import { PointsMallPageState } from './PointsMallPageState.ts'

/** Goods of the operator that are had for points. */
export function PointsMallPage() {
  const state = usePageState((closed) => new PointsMallPageState(closed))
  // The refresh goes through the state and not straight to the controller, which would load the
  // goods but leave the old points.
  return (
    <PageFrame topBar={<BuildAppBar title="自营商城" />}>
      <RefreshList
        controller={state.goods}
        onRefresh={() => state.refresh()}
        leadingViews={<PointsHead points={state.points} />}
        columns={2}
        spacing={12}
        padding="0 16px"
        itemBuilder={(_, goods) => <PointsGoodsTile goods={goods} />}
      />
    </PageFrame>
  )
}

/**
 * Takes the OwnPoints object, not a number, and leaves the reading to PointsCount, so neither this
 * head nor the page has to be an observer.
 */
function PointsHead({ points }: { points: OwnPoints }) {
  return (
    <div className="mx-4 mt-4 mb-2.5 flex items-center justify-between gap-4 rounded-xl bg-surface p-4">
      <div>
        <p className="mb-1.25 text-muted">当前积分</p>
        <p className="font-semibold text-lg">
          <PointsCount points={points} />
        </p>
      </div>
      <Button size="small" look="outlined" onClick={() => pushNamedRoute('/integralList')}>
        积分明细
      </Button>
    </div>
  )
}
