/*
 * Draws a row of tags for a sign-up: the highest sum that comes back, the rough share of the paid
 * price, and a ReviewTag chosen by `planActivityType`.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { ReviewTag } from '../ReviewTag.tsx'

/** What the user has signed up for. */
export function CashBackTags({ signup }: { signup: ArgumentsOf<'/baodanSuccessPage'> }) {
  // Both numbers go through the cents formatter, so `userRatio` counts hundredths of a percent:
  // 8000 stands for 80%.
  const { planActivityType, userMaxCommission, userRatio } = signup
  return (
    <p className="mt-2 flex flex-wrap gap-x-1.5 gap-y-1 text-[11px]">
      {[`最高返${formatCentsAsYuan(userMaxCommission)}`, `约按实付的${formatCentsAsYuan(userRatio)}%返`].map(
        (text) => (
          <span key={text} className="rounded bg-main/10 px-1 text-main leading-5">
            {text}
          </span>
        ),
      )}
      <ReviewTag planActivityType={planActivityType} filled />
    </p>
  )
}
