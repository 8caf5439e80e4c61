import { Hono } from 'hono'
import { findGoods, type Goods, pageOf } from '../data/goods.ts'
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
  const { list, total } = pageOf(found, Number(pageNo) || 1, Number(pageSize) || 10)
  return ok(context, { list: list.map(toSpu), total })
})

/** Prices are in fen. */
function toSpu(goods: Goods) {
  return {
    id: goods.id,
    name: goods.title,
    introduction: goods.labels[0] ?? '',
    picUrl: goods.img,
    price: Math.round(goods.endPrice * 100),
    marketPrice: Math.round(goods.startPrice * 100),
    salesCount: goods.sales,
    stock: 20 + (goods.id % 300),
  }
}
