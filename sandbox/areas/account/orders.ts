/*
 * Lists outside orders by level and shop, opens the reward of an order and takes in missing orders
 * by their number. The routes read and change `account.orders` in place. Stored prices are in fen
 * and times in milliseconds; `sent` converts them for the list, while `canOpen`, `isTaken` and
 * `rewardOf` judge the state and size of a reward.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { canOpen, isTaken, rewardOf } from '../../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { type Order, orderPlatforms } from '../../data/account/orders.ts'
import { layoutFor } from '../../data/platforms/goods.ts'
import { pageOf } from '../../paging.ts'
import { ok, refuse } from '../../reply.ts'
import { day } from '../../times.ts'

/** What the user and their friends have bought in outside shops. Amounts go out in yuan. */
export const orders = new Hono<SignedIn>()

orders.use('/*', signedIn)

orders.get('/tab/first', (context) =>
  ok(context, [
    { title: '自购订单', level: 0 },
    { title: '粉丝订单', level: 1 },
  ]),
)

orders.get('/tab/second', (context) => {
  const level = Number(context.req.query('level'))
  // Only the user's own orders, level 0, can mark a shop as having a reward to open.
  const hasHb = (shop: string) =>
    level === 0 && context.var.account.orders.some((order) => order.platform === shop && canOpen(order))
  const platforms = orderPlatforms.map(({ platform, title }) => ({ platform, title, hasHb: hasHb(platform) }))
  return ok(context, platforms)
})

orders.get('/list', (context) => {
  const { level, platform, page, size } = context.req.query()
  const found = context.var.account.orders.filter(
    (order) => order.level === Number(level) && order.platform === platform,
  )
  // The request counts pages from 0, so its page 0 is passed on as page 1.
  return ok(context, pageOf(found.map(sent), Number(page) + 1, Number(size)))
})

/**
 * An unknown number gives undefined: `/open/hb` refuses it, while `/submit` goes on to add the
 * order.
 */
export function findOrder(account: Account, orderId: string | undefined): Order | undefined {
  return account.orders.find((order) => order.orderId === orderId)
}

/**
 * Takes the raw amounts and times out of `rest` so they can't slip through unconverted. An odd
 * `payPrice` goes out as text and an even one as a number: 5991 becomes '59.91', 5990 becomes
 * 59.9. `createTime` goes out in whole seconds.
 */
function sent(order: Order) {
  const { createTime, payPrice, fee, taskPrice, unfreezeTime, ...rest } = order
  return {
    ...rest,
    detailId: layoutFor(order.platform),
    createTime: Math.floor(createTime / 1000),
    payPrice: payPrice % 2 ? String(payPrice / 100) : payPrice / 100,
    fee: fee / 100,
    taskPrice: taskPrice ? taskPrice / 100 : null,
    hb: isTaken(order) ? fee / 100 : null,
    unfreezeTip: isTaken(order) && unfreezeTime ? thaw(unfreezeTime) : '',
  }
}

/**
 * The fixed time zone keeps the date the same wherever the server runs.
 */
function thaw(time: number) {
  if (time <= Date.now()) return '已解冻'
  return `${new Date(time).toLocaleDateString('zh-CN', { month: 'long', day: 'numeric', timeZone: 'Asia/Shanghai' })}解冻`
}

/** Goods can be sent back for so long. */
const freezeTime = 28 * day

orders.get('/open/hb', (context) => {
  const order = findOrder(context.var.account, context.req.query('orderId'))
  if (!order) return refuse(context, '订单不存在')
  if (isTaken(order)) return refuse(context, '红包已领取')
  if (!canOpen(order)) return refuse(context, '奖励尚未解锁')
  // The 28 days run from the order, not from the opening, so a reward opened on day 30 counts as
  // thawed at once.
  Object.assign(order, { bind: 1, unfreezeTime: order.createTime + freezeTime })
  // With a fee of 240 and a reward of 300 this gives `hb` 2.4 and `taskHb` 0.6.
  return ok(context, { hb: order.fee / 100, taskHb: (rewardOf(order) - order.fee) / 100 })
})

/** A number of 15 digits or more that nobody has yet is an order that was missing, perhaps one paid with gift money. */
orders.post('/submit', async (context) => {
  const { orderId } = await context.req.json<{ orderId: string }>()
  const { account } = context.var
  if (!/^\d{15,}$/.test(orderId)) return refuse(context, '未查询到该订单，请核对订单号')
  if (findOrder(account, orderId)) return refuse(context, '该订单已归属，无需找回')
  account.orders.unshift({
    orderId,
    platform: 'tb',
    title: '找回的订单',
    img: '',
    level: 0,
    createTime: Date.now(),
    payPrice: 5990,
    fee: 240,
    remain: '10',
    bind: 0,
  })
  // Each order sent in binds one gift at most, the first that is used but not yet bound.
  const gift = account.giftMoney.find(({ isUsed, isBound }) => isUsed && !isBound)
  if (gift) gift.isBound = true
  return ok(context, true)
})
