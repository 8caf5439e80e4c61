import { Hono } from 'hono'
import { goodsById } from '../../data/platforms/goods.ts'
import { pricesOf } from '../../data/platforms/pastPrices.ts'
import { ok } from '../../reply.ts'

/** What goods have cost. */
export const priceHistory = new Hono()

priceHistory.get('/trend', (context) => {
  const { goodsId = '', days } = context.req.query()
  const goods = goodsById(goodsId)
  const priceList = goods ? pricesOf(goods, Number(days) || 30) : []
  const prices = priceList.map(({ endPrice }) => endPrice)
  if (prices.length === 0) return ok(context, {})
  const [minPrice, maxPrice] = [Math.min(...prices).toFixed(2), Math.max(...prices).toFixed(2)]
  return ok(context, { priceList, minPrice, maxPrice, currentPrice: prices.at(-1), trend: '平稳' })
})
