/*
 * Settles, places, lists, changes and reviews the orders kept in the signed-in user's account. The
 * handlers read the request and shape the reply, while functions such as settleOrder, placeOrder
 * and moveOn do the work on the account. Cancelling, deleting and receiving share one path through
 * allow, which finds the order and checks its status before anything is changed.
 */
import { Hono } from 'hono'
import type { Account, MallComment } from '../../accounts/Account.ts'
import { mallOrderStatus } from '../../accounts/mall/mallOrderStatus.ts'
import {
  findMallOrder,
  type MallOrder,
  mallOrderReply,
  moveOn,
  receiveOrder,
  tracksOf,
} from '../../accounts/mall/orders.ts'
import { cancelOrder, placeOrder } from '../../accounts/mall/placeOrder.ts'
import { type OrderRequest, settleOrder } from '../../accounts/mall/settleOrder.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { skuOf } from '../../data/mall/spus.ts'
import { regionName } from '../../data/regions.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse, replyWithRefusal } from '../../reply.ts'

/** The user's orders in the mall. */
export const mallOrders = new Hono<SignedIn>()

// Errors thrown in the handlers, for example while an order is settled or placed, end up in
// replyWithRefusal, so the handlers have no try blocks.
mallOrders.onError(replyWithRefusal)

mallOrders.post('/settlement', signedIn, async (context) => {
  const { account } = context.var
  // Taking lines out here keeps it from the reply. The items are rebuilt below, with the whole spu
  // and sku replaced by a name, a picture and the properties.
  const { lines, items, ...settled } = settleOrder(await context.req.json<OrderRequest>(), account)
  const address = account.mall.addresses.find(({ defaultStatus }) => defaultStatus)
  return ok(context, {
    ...settled,
    items: items.map(({ spu, sku, ...item }) => ({
      ...item,
      spuName: spu.name,
      picUrl: sku.picUrl || spu.picUrl,
      properties: sku.properties,
    })),
    address: address && { ...address, areaName: regionName(address.areaId) },
  })
})

mallOrders.post('/create', signedIn, async (context) => {
  const { id, payOrderId } = placeOrder(await context.req.json<OrderRequest>(), context.var.account)
  return ok(context, { id, payOrderId })
})

mallOrders.get('/page', signedIn, (context) => {
  const { status, commentStatus } = context.req.query()
  const { account } = context.var
  // Runs before the replies are built, so that the status filter below sees what moveOn has
  // changed in an order.
  for (const order of account.mall.orders) moveOn(order, account)
  // A missing or empty parameter switches its filter off. commentStatus is compared as text
  // because the query text 'false' would count as true in a plain truth test.
  const found = account.mall.orders
    .map((order) => mallOrderReply(order, account))
    .filter((order) => !status || order.status === Number(status))
    .filter((order) => !commentStatus || String(order.commentStatus) === commentStatus)
  return ok(context, askedPage(context, found))
})

mallOrders.get('/get-detail', signedIn, (context) => {
  const { account } = context.var
  const order = findMallOrder(account, Number(context.req.query('id')))
  return order ? ok(context, mallOrderReply(order, account)) : refuse(context, '订单不存在')
})

mallOrders.get('/get-express-track-list', signedIn, (context) => {
  const order = findMallOrder(context.var.account, Number(context.req.query('id')))
  return order ? ok(context, { list: tracksOf(order) }) : refuse(context, '订单不存在')
})

/** What can be done with an order in one of these states, and what that changes. */
function allow(
  method: 'DELETE' | 'PUT',
  path: string,
  states: number[],
  change: (order: MallOrder, account: Account) => void,
) {
  mallOrders.on(method, path, signedIn, (context) => {
    const order = findMallOrder(context.var.account, Number(context.req.query('id')))
    if (!order) return refuse(context, '订单不存在')
    // Nothing is awaited between this check and the change, so no other request can alter the
    // status in between.
    if (!states.includes(order.status)) return refuse(context, '订单状态已变化，请刷新后重试')
    change(order, context.var.account)
    return ok(context, true)
  })
}

const { unpaid, sent, received, cancelled } = mallOrderStatus

allow('DELETE', '/cancel', [unpaid], cancelOrder)
// The order must be the very object in the list, since indexOf compares by identity. For a copy it
// would give -1, and splice would then remove the last order.
allow('DELETE', '/delete', [received, cancelled], (order, { mall }) =>
  mall.orders.splice(mall.orders.indexOf(order), 1),
)
allow('PUT', '/receive', [sent], receiveOrder)

mallOrders.post('/item/create-comment', signedIn, async (context) => {
  const comment = await context.req.json<Omit<MallComment, 'spuId' | 'skuId' | 'createTime'>>()
  const { orders, comments } = context.var.account.mall
  // The items of all the user's orders are searched at once, so the request needs no order id.
  const item = orders.flatMap(({ items }) => items).find(({ id }) => id === comment.orderItemId)
  const spuId = item && skuOf(item.skuId)?.spu.id
  if (!item || !spuId) return refuse(context, '订单项不存在')
  if (comments.some(({ orderItemId }) => orderItemId === item.id))
    return refuse(context, '该商品已经评价过了')
  // The fields after the spread win over the request, so spuId and skuId are those of the item
  // that was ordered.
  comments.push({ ...comment, spuId, skuId: item.skuId, createTime: Date.now() })
  return ok(context, true)
})
