import type { ReactNode } from 'react'
import type { FreeMealActivity } from '#/services/activities/BaodanService.ts'
import { PercentBar } from '#/ui/PercentBar.tsx'
import { roundCap } from './mealTexts.ts'
import { ReviewTag } from './ReviewTag.tsx'

interface FreeMealActivityRowProps {
  activity: FreeMealActivity
  /** Its place among the activities in sight, from 0. */
  index: number
  /** Stands at the end. */
  children?: ReactNode
}

/** A meal of which a shop pays a part back, with the places that are left. */
export function BuildFreeMealActivityRow({ activity, index, children }: FreeMealActivityRowProps) {
  const { planActivityType, userMaxCommission, inventory = 0, totalInventory = 0 } = activity
  const left = totalInventory < 1 ? 0 : Math.min((inventory * 100) / totalInventory, 100)
  return (
    <li className="flex items-center gap-2 text-[11px]">
      <span className="flex min-w-0 flex-1 flex-wrap items-center gap-1">
        <span className="rounded bg-main/10 px-1 text-main leading-5">活动{index + 1}</span>
        <ReviewTag planActivityType={planActivityType} />
        <span className="rounded bg-danger/10 px-1 text-danger leading-5">
          最高返{roundCap(userMaxCommission)}元
        </span>
      </span>
      <span className="shrink-0 text-right">
        剩余{inventory}份
        <PercentBar percent={left} className="mt-1 ml-auto h-1 w-15 text-main" />
      </span>
      {children}
    </li>
  )
}
