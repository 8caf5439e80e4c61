/*
 * Checks which route and arguments goods get, from a platform name or from the number used for
 * copied text.
 */
import { expect, test } from 'vitest'
import { detailRouteForPlatType, goodsDetailPageFor } from './goodsDetailRoute.ts'

// `toEqual` skips undefined properties, so the mall row passes although its arguments also hold
// `picUrl: undefined`. `dyLife` has no route of its own: it opens `/detail` but keeps its name.
test.each([
  [{ platform: 'jd', goodsId: '7' }, '/detailJD', { platform: 'jd', goodsId: '7' }],
  [{ category: 'pdd' }, '/detailPDD', { category: 'pdd', platform: 'pdd' }],
  [{ platform: 'mall', id: 5, title: '纸巾' }, '/mallGoodsDetailPage', { id: 5, name: '纸巾' }],
  [{ platform: 'dyLife' }, '/detail', { platform: 'dyLife' }],
  [{ goodsId: '8' }, '/detail', { goodsId: '8', platform: 'tb' }],
])('%o opens %s', (item, name, args) => {
  const before = structuredClone(item)
  expect(goodsDetailPageFor(0, item)).toEqual({ name, args })
  expect(item).toEqual(before)
})

test('goods take the layout along that their list asks for', () => {
  expect(goodsDetailPageFor(7, { platform: 'jd' }).args).toEqual({ platform: 'jd', detailId: 7 })
})

test('goods of Vipshop that were found in a text open with their platform', () => {
  expect(detailRouteForPlatType(5, { goodsId: '9' })).toEqual({
    name: '/detailVIP',
    args: { goodsId: '9', plat: 'vip', category: 'vip' },
  })
  // A missing type counts as 0, which has no platform, so `tb` is used.
  expect(detailRouteForPlatType(undefined, {}).name).toBe('/detail')
})
