/*
 * Puts the earnings categories into tabs, each holding its own tabs of periods, for either the
 * user or one friend. The route's arguments settle which: they choose the title, whether the
 * balance is shown, and the `earner` that every tab loads its numbers for.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { helpButton } from '../help/helpButton.tsx'
import { EarningsBalance } from './EarningsBalance.tsx'
import { EarningsPeriods } from './EarningsPeriods.tsx'
import { earningsCategories } from './earningsCategories.ts'

/** What the user has earned, or what a friend brings them. */
export function EarningsTabPage({ args }: { args: ArgumentsOf<'/feeTabPage'> }) {
  const { showName, uid, clickable } = args
  // A missing name alone marks the page as the user's own; an empty one would still count as a
  // friend's.
  const isOwn = showName === undefined
  // Only the user's own page falls back to 0. A friend's missing uid has to stay undefined, or the
  // user's own earnings would appear under the friend's name.
  const earner = { uid: isOwn ? (uid ?? 0) : uid, clickable }
  return (
    <PageFrame
      backgroundColor={`linear-gradient(to right, var(--main), ${mixColours('var(--main)', 90, 'var(--page)')})`}
      statusBarIconBrightness="light"
      topBar={
        <BuildAppBar
          title={isOwn ? '我的收益' : `${showName}的收益`}
          color="var(--on-main)"
          {...helpButton('income', '关于收益')}
        />
      }
    >
      <div className="flex h-full flex-col">
        {isOwn && <EarningsBalance />}
        <div className="min-h-0 flex-1 overflow-hidden rounded-t-2xl bg-page pt-1.5">
          <BadgeTabPagesView
            tabItems={earningsCategories}
            pages={earningsCategories.map((category) => (
              <EarningsPeriods key={category.cid} category={category} earner={earner} />
            ))}
          />
        </div>
      </div>
    </PageFrame>
  )
}
