/*
 * Keeps the lines of a user's cart, each with an article, a count and a selection mark. Product
 * data and stock are not copied into a line but looked up on each request, so a line can become
 * invalid without being touched.
 */
import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { skuOf } from '../../data/mall/spus.ts'
import { nextId } from '../../nextId.ts'
import { ok, refuse } from '../../reply.ts'

/** The user's cart in the mall. */
export const cart = new Hono<SignedIn>()

cart.use('/*', signedIn)

cart.get('/list', (context) => {
  // For an article that is gone the second spread may add nothing; the line then has no `sku` and
  // lands in `invalidList`.
  const lines = context.var.account.mall.cart.map((line) => ({ ...line, ...skuOf(line.skuId) }))
  return ok(context, {
    validList: lines.filter(({ sku }) => sku && sku.stock > 0),
    invalidList: lines.filter(({ sku }) => !sku || sku.stock === 0),
  })
})

cart.post('/add', async (context) => {
  const { skuId, count } = await context.req.json<{ skuId: number; count: number }>()
  const lines = context.var.account.mall.cart
  const line = lines.find((one) => one.skuId === skuId)
  // What is already in the cart counts too: with 3 there and a stock of 5, adding 2 passes and
  // adding 3 is refused. An article without stock data counts as 0.
  const total = (line?.count ?? 0) + count
  if (total > (skuOf(skuId)?.sku.stock ?? 0)) return refuse(context, '商品库存不足')
  if (line) line.count = total
  else lines.unshift({ id: nextId(lines), skuId, count, selected: true })
  return ok(context, true)
})

cart.put('/update-count', async (context) => {
  const { id, count } = await context.req.json<{ id: number; count: number }>()
  const line = context.var.account.mall.cart.find((one) => one.id === id)
  if (!line) return refuse(context, '购物车商品不存在')
  if (count > (skuOf(line.skuId)?.sku.stock ?? 0)) return refuse(context, '商品库存不足')
  // Replaces the count, whereas `/add` raises it.
  line.count = count
  return ok(context, true)
})

cart.put('/update-selected', async (context) => {
  const { ids, selected } = await context.req.json<{ ids: number[]; selected: boolean }>()
  for (const line of context.var.account.mall.cart) if (ids.includes(line.id)) line.selected = selected
  return ok(context, true)
})

cart.delete('/delete', (context) => {
  // Expects the name repeated, as in `ids=1&ids=2`. Without any, nothing is deleted.
  const ids = context.req.queries('ids')?.map(Number) ?? []
  const { mall } = context.var.account
  mall.cart = mall.cart.filter(({ id }) => !ids.includes(id))
  return ok(context, true)
})
