import { Hono } from 'hono'
import type { MallComment } from '../../accounts/Account.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { skuOf } from '../../data/mall/spus.ts'
import { ok, refuse } from '../../reply.ts'

/** The user's orders in the mall. */
export const mallOrders = new Hono<SignedIn>()

mallOrders.get('/get-detail', signedIn, (context) => {
  const { orders } = context.var.account.mall
  const order = orders.find(({ id }) => id === Number(context.req.query('id')))
  if (!order) return refuse(context, '订单不存在')
  const items = order.items.map((item) => {
    const { spu, sku } = skuOf(item.skuId) ?? {}
    return {
      ...item,
      ...{ spuId: spu?.id, spuName: spu?.name, picUrl: spu?.picUrl, properties: sku?.properties },
      payPrice: (sku?.price ?? 0) * item.count,
    }
  })
  return ok(context, { ...order, items })
})

mallOrders.post('/item/create-comment', signedIn, async (context) => {
  const comment = await context.req.json<Omit<MallComment, 'spuId' | 'skuId' | 'createTime'>>()
  const { orders, comments } = context.var.account.mall
  const item = orders.flatMap(({ items }) => items).find(({ id }) => id === comment.orderItemId)
  const spuId = item && skuOf(item.skuId)?.spu.id
  if (!item || !spuId) return refuse(context, '订单项不存在')
  if (comments.some(({ orderItemId }) => orderItemId === item.id))
    return refuse(context, '该商品已经评价过了')
  comments.push({ ...comment, spuId, skuId: item.skuId, createTime: Date.now() })
  return ok(context, true)
})
