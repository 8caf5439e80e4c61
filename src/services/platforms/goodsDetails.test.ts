/*
 * Checks how the detail fetchers of six platforms turn raw replies into one common shape. Only
 * `apiClient.request` is replaced, so the schemas and price sums of each platform really run. The
 * spy is shared and keeps its last reply, so a test has to set its own before it fetches.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { douyinApi } from './DouyinApi.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { ifGoodsApi } from './IfGoodsApi.ts'
import { jdApi } from './JdApi.ts'
import { pddApi } from './PddApi.ts'
import { taobaoApi } from './TaobaoApi.ts'
import { vipApi } from './VipApi.ts'

const request = vi.spyOn(apiClient, 'request')

const fetchers = {
  tb: taobaoApi.fetchTaobaoGoodsDetail,
  jd: jdApi.fetchJdGoodsDetail,
  pdd: pddApi.fetchPddGoodsDetail,
  dy: douyinApi.fetchDouyinGoodsDetail,
  vip: vipApi.fetchVipGoodsDetail,
  idleFish: ifGoodsApi.fetchIdleFishGoodsDetail,
}

// Each row holds a platform, the raw data and the fields expected from it. A price that was
// reduced has two decimals, as 19.9 less 5 gives "14.90", while one without a coupon stays "19.9".
test.each<[keyof typeof fetchers, object, GoodsDetail]>([
  ['tb', { imgs: ' A,,B ' }, { banners: ['A', 'B'] }],
  ['tb', { imgs: 'A', banners: ['B'] }, { banners: ['B'] }],
  ['tb', { title: '', dtitle: '保温杯' }, { title: '保温杯' }],
  ['dy', { img: 'A' }, { details: ['A'] }],
  ['dy', { img: 'A', details: ['B'] }, { details: ['B'] }],
  ['pdd', { endPrice: 19.9, coupon: 5 }, { endPrice: '14.90' }],
  ['pdd', { endPrice: 19.9, coupon: 0 }, { endPrice: '19.9' }],
  ['pdd', { details: ['C'], materialList: [{ goodsGalleryUrls: ['A', 'B'] }] }, { details: ['A', 'B'] }],
  ['pdd', { details: ['C'], materialList: [{}] }, { details: ['C'] }],
  ['vip', { endPrice: 99.9, couponInfo: { fav: 10 } }, { endPrice: '89.90', coupon: 10 }],
  ['vip', { endPrice: 59 }, { endPrice: '59' }],
  ['jd', { details: ['A', 'A?s800x800'], owner: '1' }, { details: ['A'], isOwner: true }],
  ['jd', { owner: '0', isOwner: 1 }, { isOwner: true }],
  ['idleFish', { imgs: ['A'], details: ['B'] }, { details: ['A'] }],
  ['idleFish', { details: ['B'] }, { details: ['B'] }],
])('of goods on %s, %j reads %j', async (platform, data, detail) => {
  request.mockResolvedValue({ code: 0, data })
  // Compares only the fields named in the row; others may be there too.
  expect(await fetchers[platform]('7')).toMatchObject(detail)
})

test.each(Object.keys(fetchers))('goods that %s does not have any more have no title', async (platform) => {
  for (const data of [{}, null]) {
    request.mockResolvedValue({ code: 0, data })
    // A title that is absent and one that is empty both count as none.
    expect((await fetchers[platform as keyof typeof fetchers]('7')).title || '').toBe('')
  }
})
