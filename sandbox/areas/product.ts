import { Hono } from 'hono'
import { findGoods, pageOf } from '../data/goods.ts'
import type { SentGoods } from '../data/rough.ts'
import { ok } from '../reply.ts'

/** The mall's own goods. */
export const product = new Hono()

const orders: Record<string, 'sales' | 'price' | 'priceDown'> = {
  salesCount: 'sales',
  price: 'priceDown',
  'price up': 'price',
}

product.get('/spu/page', (context) => {
  const { pageNo, pageSize, categoryId, keyword, sortField, sortAsc } = context.req.query()
  const order = orders[sortAsc === 'true' ? `${sortField} up` : (sortField ?? '')]
  const found = findGoods('mall', { keyword, category: Number(categoryId) || 0, order })
  return ok(context, pageOf(found.map(toSpu), Number(pageNo) || 1, Number(pageSize) || 10))
})

const fenOf = (yuan: unknown) => (yuan === null ? null : Math.round(Number(yuan) * 100))

/** Prices are in fen. */
function toSpu(goods: SentGoods) {
  return {
    id: goods.id,
    name: goods.title,
    introduction: Array.isArray(goods.labels) ? goods.labels[0] : null,
    picUrl: goods.img,
    price: fenOf(goods.endPrice),
    marketPrice: fenOf(goods.startPrice),
    salesCount: goods.sales,
    stock: 20 + (goods.id % 300),
  }
}
