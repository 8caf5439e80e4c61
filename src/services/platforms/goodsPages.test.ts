/*
 * Checks pages of goods through a replaced `apiClient.request`: when a code beside the goods means
 * a refusal, and that Vipshop prices have the coupon taken off whichever way the list is fetched.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { fetchGoodsBesideCode } from './goodsPages.ts'
import { vipApi } from './VipApi.ts'

const request = vi.spyOn(apiClient, 'request')
const list = [{ title: '茶' }]

// Even code 1, which refuses an empty list, is ignored once there are goods.
test.each([{ list }, { code: 200, msg: 'SUCCESS', list }, { code: 1, msg: '稍后再试', list }])(
  'goods beside the code count whatever it is: %j',
  async (reply) => {
    request.mockResolvedValue(reply)
    expect((await fetchGoodsBesideCode('/ku/mini/list', {})).items).toMatchObject(list)
  },
)

test('without goods a list has ended or was refused', async () => {
  request.mockResolvedValue({ code: 200, msg: 'SUCCESS', list: [] })
  expect((await fetchGoodsBesideCode('/ku/mini/list', {})).items).toEqual([])
  // Unlike 200, code 1 without goods rejects, with the server's own message.
  request.mockResolvedValue({ code: 1, msg: '稍后再试', list: [] })
  await expect(fetchGoodsBesideCode('/ku/mini/list', {})).rejects.toThrow('稍后再试')
})

test.each([
  ['a list', () => vipApi.fetchVipGoodsList(1, '茶')],
  ['a search', () => vipApi.fetchVipGoodsSearch(1, '茶', { fieldName: 'PRICE', order: 0 })],
  ['similar goods', () => vipApi.fetchSimilarVipGoods('茶')],
])('goods of Vipshop cost in %s what they cost with their coupon', async (_, fetchGoods) => {
  // 99 less 10 gives "89.00"; the second has no coupon and keeps its 59.
  const goods = [{ endPrice: 99, couponInfo: { fav: 10 } }, { endPrice: 59 }]
  request.mockResolvedValue({ code: 0, data: { list: goods, total: 2 } })
  expect(await fetchGoods()).toMatchObject({ items: [{ endPrice: '89.00' }, { endPrice: '59' }], total: 2 })
})
