import type { FreeMealShop } from '#/services/activities/BaodanService.ts'
import { needsReview } from '../mealTexts.ts'

/** What the user wants to see of the shops that have arrived. */
export interface FreeMealFilter {
  withoutReview: boolean
  /** Only what still has places. */
  onlyGrabbable: boolean
  /** Leaves out shops that sell no food. */
  onlyFood: boolean
}

function isHiddenFreeMealShop({ name }: FreeMealShop): boolean {
  return /成人|情趣/.test(name)
}

export function visibleFreeMealShops(shops: FreeMealShop[], filter: FreeMealFilter): FreeMealShop[] {
  return shops.filter((shop) => {
    if (filter.onlyFood && isHiddenFreeMealShop(shop)) return false
    const activities = activitiesOf(shop, filter)
    if (filter.withoutReview && activities.length === 0) return false
    return !filter.onlyGrabbable || activities.some(hasPlaces)
  })
}

export function activitiesOf({ planActivityInfoList }: FreeMealShop, { withoutReview }: FreeMealFilter) {
  if (!withoutReview) return planActivityInfoList
  return planActivityInfoList.filter(({ planActivityType }) => !needsReview(planActivityType))
}

export function hasPlaces({ inventory = 0 }: { inventory?: number }): boolean {
  return inventory > 0
}
