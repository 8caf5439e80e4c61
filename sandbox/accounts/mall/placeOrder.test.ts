/*
 * Tests settling, placing and cancelling through the sandbox's HTTP routes, all as the same user.
 * The steps of the first test build on each other, since each finds the account as the one before
 * has left it.
 */
import { expect, test } from 'vitest'
import { sandbox } from '../../app.ts'

async function ask(method: string, path: string, body?: object) {
  const headers = { authorization: 'Bearer demo-orders', 'content-type': 'application/json' }
  const reply = await sandbox.request(`/app-api/trade/order${path}`, {
    method,
    headers,
    body: JSON.stringify(body),
  })
  return reply.json()
}

const request = { deliveryType: 1, pointStatus: false, addressId: 1 }

test('the parts of an order add up, and what went into it comes back when it is cancelled', async () => {
  const goods = [10000500, 10003700, 10005500].map((skuId) => ({ skuId, count: 2 }))
  const order = { ...request, items: goods, couponId: 502, pointStatus: true }
  const { data: settled } = await ask('POST', '/settlement', order)
  const { totalPrice, deliveryPrice, couponPrice, discountPrice, vipPrice, pointPrice, payPrice } =
    settled.price
  // The smallest of the four is above zero, so each kind of reduction takes part in the sum below.
  expect(Math.min(couponPrice, discountPrice, vipPrice, pointPrice)).toBeGreaterThan(0)
  expect(payPrice).toBe(totalPrice + deliveryPrice - couponPrice - discountPrice - vipPrice - pointPrice)

  // These items carry no `payPrice`, which counts as a price that the user has not seen.
  expect((await ask('POST', '/create', order)).msg).toBe('商品价格已变化，请重新确认')
  const { data: created } = await ask('POST', '/create', { ...order, items: settled.items })
  const { data: placed } = await ask('GET', `/get-detail?id=${created.id}`)
  const paid = placed.items.reduce((sum: number, item: { payPrice: number }) => sum + item.payPrice, 0)
  // The items' prices leave out the delivery, so it is added before comparing.
  expect([placed.payPrice, paid + deliveryPrice]).toEqual([payPrice, payPrice])

  // The placed order has used up the coupon.
  expect((await ask('POST', '/settlement', order)).msg).toBe('优惠券不可用')
  await ask('DELETE', `/cancel?id=${created.id}`)
  // Equal only if the coupon, the points and the reserved stock are all free again.
  expect((await ask('POST', '/settlement', order)).data).toEqual(settled)
})

// One row for each check, in the order stock, way of delivery, limit per user, article outside the
// activity.
test.each([
  [{ items: [{ skuId: 10000100, count: 999 }] }, '商品库存不足'],
  [{ items: [{ skuId: 10000300, count: 1 }] }, '不支持快递配送'],
  [{ items: [{ skuId: 10000100, count: 4 }], seckillActivityId: 1000011 }, '每人限购'],
  [{ items: [{ skuId: 10000100, count: 1 }], seckillActivityId: 1000041 }, '该商品不参加活动'],
])('%j is refused: %s', async (order, reason) => {
  expect((await ask('POST', '/settlement', { ...request, ...order })).msg).toContain(reason)
})
