/*
 * Turns the `cid` of the route into a category and shows its periods for the user's own earnings,
 * which uid 0 stands for.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { EarningsPeriods } from './EarningsPeriods.tsx'
import { earningsCategories, overview } from './earningsCategories.ts'

/** One category of the user's earnings on a page of its own. */
export function EarningsDetailPage({ args: { cid } }: { args: ArgumentsOf<'/feePage'> }) {
  // An unknown `cid` ends at the overview, which has tabs for the two months only.
  const category = earningsCategories.find((known) => known.cid === cid) ?? overview
  return (
    <PageFrame topBar={<BuildAppBar title="我的收益" />}>
      <EarningsPeriods category={category} earner={{ uid: 0 }} />
    </PageFrame>
  )
}
