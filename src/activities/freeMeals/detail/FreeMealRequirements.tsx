/*
 * Lists the platform, the review, the cashback and the purchase limit of an activity as pairs of
 * label and fact.
 */
import type { ReactNode } from 'react'
import type { FreeMealActivity } from '#/services/activities/BaodanService.ts'
import { roundCap, shareText } from '../mealTexts.ts'
import { ReviewTag } from '../ReviewTag.tsx'

/** What an activity asks for and what it gives. */
export function FreeMealRequirements({ activity }: { activity: FreeMealActivity }) {
  // An activity without an inventory shows 0 places left.
  const { planActivityType, userMaxCommission, userRatio, inventory = 0 } = activity
  // The labels serve as React keys too, and the rows appear in the order written here. The two
  // spaces after 美团 survive because the facts are drawn with whitespace-pre-wrap; otherwise they
  // would collapse into one.
  const facts: Record<string, ReactNode> = {
    平台: `美团  剩余名额 ${inventory}份`,
    要求: (
      <>
        图文评价 <ReviewTag planActivityType={planActivityType} />
      </>
    ),
    返利: `按实付的${shareText(userRatio)}%返，最高返${roundCap(userMaxCommission)}元`,
    限购: '该店铺每天限申请1次',
  }
  return (
    <section className="rounded-2xl bg-surface p-3">
      <h2 className="flex flex-wrap items-baseline gap-x-2 font-medium text-base">
        活动要求 <span className="font-normal text-main text-xs">必须先抢单，后下单</span>
      </h2>
      <dl className="mt-2 space-y-2 text-[13px]">
        {Object.entries(facts).map(([label, fact]) => (
          <div key={label} className="flex">
            <dt className="shrink-0 text-muted">{label}：</dt>
            <dd className="min-w-0 whitespace-pre-wrap">{fact}</dd>
          </div>
        ))}
      </dl>
    </section>
  )
}
