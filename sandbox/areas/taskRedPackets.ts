import { Hono } from 'hono'
import type { TaskRedPacket } from '../accounts/Account.ts'
import { canOpen } from '../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../accounts/signedIn.ts'
import { ok, refuse } from '../reply.ts'
import { findOrder } from './orders.ts'

/** Red packets that the user has earned with tasks; each can ride on one order. */
export const taskRedPackets = new Hono<SignedIn>()

taskRedPackets.use('/*', signedIn)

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
  if (order?.bind !== 0 || order.remain === 'err') return refuse(context, '该订单不能兑现红包')
  if (order.taskPrice) return refuse(context, '该订单已兑现过红包')
  packet.orderId = orderId
  order.taskPrice = packet.price
  return ok(context, true)
})
