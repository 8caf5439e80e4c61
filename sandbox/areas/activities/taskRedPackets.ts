/*
 * Sells red packets for points and ties a bought packet to one order. `/create` checks the offer,
 * the points and the day's limit before it books the points and adds the packet. `/update` then
 * writes to both sides: the packet gets the order's id, the order gets the packet's price. No
 * status is stored; `isUsable` works it out from the order's id and the expiry at each request.
 */
import { Hono } from 'hono'
import type { TaskRedPacket } from '../../accounts/Account.ts'
import { canOpen } from '../../accounts/earnings.ts'
import { bookPoints, pointsOf } from '../../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'
import { day, dayOf } from '../../times.ts'
import { findOrder } from '../account/orders.ts'

/** Red packets that the user has bought with the points of tasks; each can ride on one order. */
export const taskRedPackets = new Hono<SignedIn>()

taskRedPackets.use('/*', signedIn)

/** What points can buy. */
const offers = [
  { id: 1, price: 50, point: 50, description: '新手专享', daily: 1 },
  { id: 2, price: 200, point: 200, description: '全电商平台订单可用', daily: 2 },
  { id: 3, price: 500, point: 480, description: '全电商平台订单可用，满 5.01 元返佣抵扣', daily: 1 },
  { id: 4, price: 8800, point: 8800, description: '年度大红包', daily: 1 },
]

export const taskRedPacketOffers = new Hono()

taskRedPacketOffers.get('/page', (context) => ok(context, { list: offers, total: offers.length }))

taskRedPackets.post('/create', async (context) => {
  const { hbConfigId } = await context.req.json<{ hbConfigId: number }>()
  const { account } = context.var
  const offer = offers.find(({ id }) => id === hbConfigId)
  if (!offer) return refuse(context, '红包已下架')
  const { price, point, daily } = offer
  // What is paid is `point`, while `price` is the packet's worth in hundredths of a yuan: offer 3
  // takes 480 points and gives a packet of 500, shown as 5 元.
  if (pointsOf(account) < point) return refuse(context, '积分不足')
  const today = dayOf(Date.now())
  // A packet keeps no offer id, so its price tells which offer it came from; two offers with the
  // same price would share one daily limit. Packets without a `createTime` are not counted.
  const bought = account.redPackets.filter(
    ({ createTime, ...packet }) => createTime && packet.price === price && dayOf(createTime) === today,
  )
  if (bought.length >= daily) return refuse(context, '今日兑换次数已用完')
  bookPoints(account, '兑换', `兑换 ${price / 100} 元红包`, -point)
  const createTime = Date.now()
  account.redPackets.unshift({
    id: account.redPackets.length + 1,
    price,
    createTime,
    expired: createTime + 30 * day,
  })
  return ok(context, true)
})

/**
 * These call `isUsable`, which is declared further down. That works because they first run on a
 * request, after the module has loaded.
 */
const statuses: Record<string, (packet: TaskRedPacket) => boolean> = {
  0: (packet) => isUsable(packet),
  1: ({ orderId }) => orderId !== undefined,
  2: (packet) => !packet.orderId && !isUsable(packet),
}

taskRedPackets.get('/page', (context) => {
  const { status = '' } = context.req.query()
  // Without a status no filter is found, and the whole list is kept.
  const found = context.var.account.redPackets
    .filter(statuses[status] ?? (() => true))
    .map(({ id, price, expired, orderId }) => ({ id, price, expired, orderStatus: orderId ? 1 : 0 }))
  return ok(context, askedPage(context, found))
})

const isUsable = ({ orderId, expired }: TaskRedPacket) => !orderId && expired > Date.now()

taskRedPackets.get('/hasRecord', (context) => {
  const { redPackets } = context.var.account
  const order = findOrder(context.var.account, context.req.query('orderId'))
  return ok(context, Boolean(order && canOpen(order) && !order.taskPrice) && redPackets.some(isUsable))
})

taskRedPackets.put('/update', async (context) => {
  const { id, orderId } = await context.req.json<{ id: number; orderId: string }>()
  const { account } = context.var
  const packet = account.redPackets.find((one) => one.id === Number(id))
  const order = findOrder(account, orderId)
  if (!packet || !isUsable(packet)) return refuse(context, '红包已使用或已失效')
  // A missing order is refused here too, because `undefined` is not 0; below this line `order` is
  // sure to exist.
  if (order?.bind !== 0 || order.remain === 'err') return refuse(context, '该订单不能兑现红包')
  if (order.taskPrice) return refuse(context, '该订单已兑现过红包')
  // Both writes belong together: `orderId` keeps the packet from a second order, `taskPrice` keeps
  // the order from a second packet.
  packet.orderId = orderId
  order.taskPrice = packet.price
  return ok(context, true)
})
