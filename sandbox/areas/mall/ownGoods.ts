/*
 * Keeps the user's favourites and browsing history, both stored in the account. Favourites are
 * bare spu ids, while history records also have an id of their own. Pages are made by looking up
 * the goods again with goodsReply at each request.
 */
import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { spuOf } from '../../data/mall/spus.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** The goods of the mall that a user has marked or looked at. */
export const ownGoods = new Hono<SignedIn>()

// Hono runs handlers in the order they are registered, so these two lines must stay above the
// routes that read context.var.account.
ownGoods.use('/favorite/*', signedIn)
ownGoods.use('/browse-history/*', signedIn)

/** The goods in a list, at their present price. */
function goodsReply(spuId: number) {
  // Goods that are not found still give an entry, with only spuId filled in.
  const spu = spuOf(spuId)
  return { spuId, spuName: spu?.name, picUrl: spu?.picUrl, price: spu?.price }
}

ownGoods.get('/favorite/exits', (context) =>
  ok(context, context.var.account.mall.favorites.includes(Number(context.req.query('spuId')))),
)

ownGoods.get('/favorite/page', (context) => {
  const found = context.var.account.mall.favorites.map(goodsReply)
  return ok(context, askedPage(context, found))
})

ownGoods.post('/favorite/create', async (context) => {
  const { spuId } = await context.req.json<{ spuId: number }>()
  const { mall } = context.var.account
  if (!spuOf(spuId)) return refuse(context, '商品不存在')
  if (mall.favorites.includes(spuId)) return refuse(context, '该商品已经被收藏')
  // The newest favourite comes first. The check above keeps an id from being listed twice.
  mall.favorites.unshift(spuId)
  return ok(context, true)
})

ownGoods.delete('/favorite/delete', async (context) => {
  const { spuId } = await context.req.json<{ spuId: number }>()
  const { mall } = context.var.account
  if (!mall.favorites.includes(spuId)) return refuse(context, '商品收藏不存在')
  mall.favorites = mall.favorites.filter((id) => id !== spuId)
  return ok(context, true)
})

ownGoods.get('/browse-history/page', (context) => {
  // The id is that of the history record, and deleting from the history takes this id, not spuId.
  const found = context.var.account.mall.browsed.map(({ id, spuId }) => ({ id, ...goodsReply(spuId) }))
  return ok(context, askedPage(context, found))
})

ownGoods.delete('/browse-history/delete', async (context) => {
  const { ids } = await context.req.json<{ ids: number[] }>()
  const { mall } = context.var.account
  // Ids that are not in the history are passed over, and the reply is still true.
  mall.browsed = mall.browsed.filter(({ id }) => !ids.includes(id))
  return ok(context, true)
})

ownGoods.delete('/browse-history/clean', (context) => {
  context.var.account.mall.browsed = []
  return ok(context, true)
})
