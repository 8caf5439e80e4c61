/*
 * Checks the lines of facts that shops show, on the usual goods page and on one laid out by the
 * operator.
 */
import { expect, test } from 'vitest'
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { detailShops, laidOutShops } from './detailShops.ts'

// A shipping score of "0" and the five characters of "4.900" both turn into 4.8. Empty facts are
// filtered out first, as the shop block skips them too.
test.each<[Platform, GoodsDetail, string[]]>([
  ['tb', { descScore: '4.9', serviceScore: '4.7', shipScore: '0' }, ['描述：4.9   卖家：4.7   物流：4.8']],
  ['jd', { descScore: '4.900' }, ['描述：4.8   卖家：4.8   物流：4.8']],
  ['dy', { descScore: '4.9', serviceScore: '4.7' }, ['商品：4.9分   商家：4.7分']],
  ['dy', { serviceScore: '4.7', logisticsInfo: '48小时内发货' }, ['48小时内发货']],
  ['idleFish', { isFishShop: true, userFishShopGrade: 3 }, ['等级：L3']],
  ['idleFish', { userFishShopGrade: 3 }, []],
])('the shop on %s with %o says %o', (platform, goods, facts) =>
  expect(detailShops[platform].facts?.(goods).filter(Boolean)).toEqual(facts),
)

// Service and shipping scores are not given, so their names are missing from the line.
test('on a page of the operator, JD tells which of its goods people like', () => {
  const facts = laidOutShops.jd.facts?.({ descScore: '9.8', goodsCommentShare: '97' })
  expect(facts).toEqual(['描述：9.8   好评率：97%'])
})
