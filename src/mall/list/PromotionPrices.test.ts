/*
 * Checks that a promotion lowers the shown price and that the price goes back once a later reply
 * lacks the promotion. Only the request of apiClient is replaced, so the goods and the settlements
 * still pass through productService.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { PromotionPrices } from './PromotionPrices.ts'

test('a promotion counts as long as it lasts', async () => {
  const list = [
    { id: 1, price: 900 },
    { id: 2, price: 900, promotionPrice: 800 },
  ]
  // The 0 of piece 11 means no promotion; were it counted, the lowest price would be 0 instead of
  // 700.
  const promotions = [
    {
      spuId: 1,
      skus: [
        { id: 11, promotionPrice: 0 },
        { id: 12, promotionPrice: 700 },
      ],
    },
  ]
  const replies: Record<string, unknown> = {
    '/product/spu/page': { list, total: 2 },
    '/trade/order/settlement-product': promotions,
  }
  // Replies are looked up at the time of the request, by path alone.
  vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) => ({ code: 0, data: replies[path] }))
  const { items } = await productService.fetchSpuPage(1)
  const prices = new PromotionPrices()
  const shown = () => items.map((spu) => prices.of(spu))
  await prices.load(items)
  expect(shown()).toEqual([700, 800])
  // This empties the very array that replies holds, so the second load finds no promotion: goods 1
  // return to 900, while goods 2 keep the 800 that came with them.
  promotions.pop()
  await prices.load(items)
  expect(shown()).toEqual([900, 800])
})
