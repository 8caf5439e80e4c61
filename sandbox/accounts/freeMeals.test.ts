/*
 * Checks whose sign-ups `placesLeft` counts against whom, with accounts that live in memory alone.
 */
import { expect, test, vi } from 'vitest'
import { pastMeals } from '../data/activities/freeMeals.ts'
import { accountOfToken, addAccount } from './accounts.ts'
import { type MealSignup, placesLeft } from './freeMeals.ts'

vi.mock('../store.ts', () => ({ readKept: () => undefined, keep: () => {} }))

test('who has logged in takes places from all who have, but a demo account only from itself', () => {
  const meal = { poiEventId: 'soup', userMaxCommission: 800, userRatio: 3000, totalInventory: 3, taken: 1 }
  const signup = { ...pastMeals()[0], poiEventId: 'soup', expireTime: Date.now() + 60_000 } as MealSignup
  const [one, other] = [addAccount({}), addAccount({ freeMeals: [signup] })]
  const [apart, demo] = ['demo-apart', 'demo-other'].map(accountOfToken)
  demo?.freeMeals.push(signup)
  const left = () => [one, other, undefined, apart, demo].map((viewer) => placesLeft(meal, viewer))
  // 3 places less 1 taken leave 2. The sign-up of `other` costs everybody who has logged in, and
  // the guest, one more; `apart` doesn't notice it, and `demo` loses one through its own.
  expect(left()).toEqual([1, 1, 1, 2, 1])
  one?.freeMeals.push(signup)
  expect(left()).toEqual([0, 0, 0, 2, 1])
})
