/*
 * Checks which sample shops remain under each combination of filters, by comparing their names.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import { freeMealShop } from '#/services/activities/BaodanService.ts'
import { visibleFreeMealShops } from './visibleFreeMealShops.ts'

/**
 * Parsing with the service's schema lets the samples leave out fields. A meal without a review
 * type counts as needing a review, and one without an inventory as sold out.
 */
const shops = [
  { name: '要评价', planActivityInfoList: [{ planActivityType: '1', inventory: 2 }] },
  { name: '没说', planActivityInfoList: [{ inventory: 2 }] },
  { name: '不用评价', planActivityInfoList: [{ planActivityType: '2', inventory: 2 }] },
  {
    name: '只剩要评价的',
    planActivityInfoList: [
      { planActivityType: '2', inventory: 0 },
      { planActivityType: '1', inventory: 2 },
    ],
  },
  { name: '售空', planActivityInfoList: [{ planActivityType: '2' }] },
  { name: '情趣用品', planActivityInfoList: [{ planActivityType: '1', inventory: 2 }] },
  { name: '没有活动' },
].map((shop) => v.parse(freeMealShop, shop))

const all = { withoutReview: false, onlyGrabbable: false, onlyFood: false }

// The last row shows the filters working together: 只剩要评价的 passes each alone, but its only meal
// without a review has inventory 0.
test.each([
  [{}, '要评价 没说 不用评价 只剩要评价的 售空 情趣用品 没有活动'],
  [{ onlyFood: true }, '要评价 没说 不用评价 只剩要评价的 售空 没有活动'],
  [{ onlyGrabbable: true }, '要评价 没说 不用评价 只剩要评价的 情趣用品'],
  [{ withoutReview: true }, '不用评价 只剩要评价的 售空'],
  [{ withoutReview: true, onlyGrabbable: true }, '不用评价'],
])('with %j it shows %s', (filter, names) => {
  const shown = visibleFreeMealShops(shops, { ...all, ...filter })
  expect(shown.map(({ name }) => name).join(' ')).toBe(names)
})
