/*
 * Shows the points that the current settlement reports and lets the user switch the deduction on
 * or off. No price is computed here: `totalPoint` and `usePoint` come from the settlement in
 * `state.pricing`, and a tap goes to the page state. As an observer, the card renders again when
 * the pricing it has read changes.
 */
import { observer } from 'mobx-react-lite'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'
import { pointsAvailable } from './pointsAvailable.ts'

/** The user's points: goods for points cost some, other orders get cheaper by them. */
export const PointsCard = observer(function PointsCard({ state }: { state: MallOrderConfirmPageState }) {
  const { settlement, choices } = state.pricing
  const isPointActivity = (state.args.pointActivityId ?? 0) > 0
  // Stays hidden until a settlement has arrived, and for orders of a type other than 0 unless they
  // carry a points activity.
  if (!settlement.value || (settlement.value.type !== 0 && !isPointActivity)) return null
  const { totalPoint, usePoint } = settlement.value
  // For type 0 the check adds the deduction back: a `payPrice` of 90 and a `pointPrice` of 20 make
  // 110, so using points doesn't by itself disable the button.
  const isAllowed = pointsAvailable(settlement.value)
  // Goods for points spend them without the switch. With 500 in total and 200 used, the text shows
  // 300 left.
  const isUsed = choices.usePoints || isPointActivity
  return (
    <SettingsSection>
      {isPointActivity && (
        <div className="flex min-h-12 items-center justify-between px-4 text-[15px]">
          兑换积分<span className="text-main">{usePoint}</span>
        </div>
      )}
      <div className="relative px-4 py-3">
        <div className="flex min-h-6 items-center gap-2 text-[15px]">
          积分抵扣
          <span className="ml-auto text-[13px] text-muted">
            {isUsed ? `剩余积分 ${totalPoint - usePoint}` : `当前积分 ${totalPoint}`}
          </span>
          {!isPointActivity && (
            <button
              type="button"
              aria-label="使用积分抵扣"
              aria-pressed={choices.usePoints}
              disabled={totalPoint <= 0 || !isAllowed}
              className="after:absolute after:inset-0 enabled:active:opacity-60 disabled:opacity-40"
              onClick={() => state.togglePointsDeduction()}
            >
              <SelectionMark on={choices.usePoints} />
            </button>
          )}
        </div>
        {!isPointActivity && !isAllowed && (
          <p className="mt-1 text-muted text-xs">订单金额不足1元，不可使用积分抵扣</p>
        )}
      </div>
    </SettingsSection>
  )
})
