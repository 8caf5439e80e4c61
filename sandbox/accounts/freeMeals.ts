import type { MealActivity } from '../data/activities/freeMeals.ts'
import { minute } from '../times.ts'
import type { Account } from './Account.ts'
import { allAccounts } from './accounts.ts'

/** A user's sign-up for a meal of which a part is paid back. */
export interface MealSignup {
  userEventId: string
  poiEventId: string
  mobile: string
  poiName: string
  poiPicture: string
  planActivityType: string
  userMaxCommission?: number
  userRatio?: number
  applyTime: number
  expireTime: number
  isCancelled?: boolean
  orderTime?: number
}

/** 0: to be ordered, 1: ordered, 2: cancelled, 3: eaten and paid back, a minute after the order. */
export function mealStatus({ isCancelled, orderTime }: MealSignup): 0 | 1 | 2 | 3 {
  if (isCancelled) return 2
  if (!orderTime) return 0
  return orderTime > Date.now() - minute ? 1 : 3
}

/** What keeps its place: an order, or a sign-up as long as there may be one. */
export function holdsPlace(signup: MealSignup): boolean {
  return mealStatus(signup) !== 2 && (signup.orderTime !== undefined || signup.expireTime > Date.now())
}

/** How many may still sign up, as a user or a guest sees it. */
export function placesLeft({ poiEventId, totalInventory, taken }: MealActivity, viewer?: Account): number {
  const rivals = viewer?.isApart ? [viewer] : allAccounts().filter(({ isApart }) => !isApart)
  const signups = rivals.flatMap(({ freeMeals }) => freeMeals)
  const held = signups.filter((signup) => signup.poiEventId === poiEventId && holdsPlace(signup))
  return Math.max(totalInventory - taken - held.length, 0)
}
