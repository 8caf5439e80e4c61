/*
 * Draws a card with the user's points on the left and one action on the right. The points are a
 * button that opens their list; the label and effect of the action come from the page. As an
 * observer, the header renews its spoken label when the number changes.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import type { OwnPoints } from './OwnPoints.ts'
import { PointsWithIcon } from './PointsWithIcon.tsx'

interface PointsActionHeaderProps {
  points: OwnPoints
  label: string
  onTap: () => void
}

/** The user's points, which lead to their list, and what can be done with them. */
export const PointsActionHeader = observer(function PointsActionHeader(props: PointsActionHeaderProps) {
  const { points, label, onTap } = props
  // An `aria-label` replaces the content of a button for screen readers, so the number has to be
  // repeated in it. `??` lets a 0 be read as 0, and only an unknown number as "未知".
  return (
    <section className="flex items-center justify-between gap-3 rounded-xl bg-surface p-4">
      <button
        type="button"
        aria-label={`${appGlobals.pointsAlias}明细，${points.value ?? '未知'}`}
        className="finger-sized active:opacity-60"
        onClick={() => pushNamedRoute('/integralList')}
      >
        <PointsWithIcon points={points} />
      </button>
      <div className="min-w-20 shrink-0">
        <AppButton label={label} height={32} fontSize={14} fontWeight={500} innerPadding={11} onTap={onTap} />
      </div>
    </section>
  )
})
