import type { Account } from '../Account.ts'
import { bookMoney } from '../ledgers.ts'

/** The user wants the money of an article back. */
export interface AfterSale {
  id: number
  orderItemId: number
  /** 10: only the money comes back, 20: the goods go back for it. */
  way: number
  /** In fen. */
  refundPrice: number
  applyReason: string
  applyDescription: string
  picUrls: string[]
  /** The oldest first; those that lie ahead are what the shop is going to do. */
  steps: AfterSaleStep[]
  /** The money is in the user's wallet. */
  isPaid?: boolean
}

interface AfterSaleStep {
  status: number
  time: number
}

/** What a state is called in the log, and what the user can do in it. */
const states: Record<number, { content: string; buttons?: string[]; description?: string }> = {
  10: { content: '您提交了售后申请', buttons: ['cancel'] },
  20: { content: '商家正在处理您的售后申请', buttons: ['cancel'] },
  30: { content: '商家已同意退货，请尽快寄回商品', buttons: ['cancel', 'delivery'] },
  40: { content: '您已寄出商品，等待商家确认收货' },
  50: { content: '退款已退回您的钱包' },
  61: { content: '商家拒绝了您的售后申请' },
  62: { content: '商家拒收了您的退货' },
  63: { content: '管理员拒绝了您的售后申请' },
  70: { content: '您取消了售后申请', description: '已取消' },
}

const pastSteps = ({ steps }: AfterSale) => steps.filter(({ time }) => time <= Date.now())

export const statusOf = (afterSale: AfterSale) => pastSteps(afterSale).at(-1)?.status ?? 10

export const allows = (afterSale: AfterSale, button: string) =>
  states[statusOf(afterSale)]?.buttons?.includes(button) ?? false

/** What has happened so far, the newest first. */
export const logOf = (afterSale: AfterSale) =>
  pastSteps(afterSale)
    .map(({ status, time }) => ({ content: states[status]?.content, createTime: time }))
    .reverse()

/** The state in words of its own, where the application has none. */
export const descriptionOf = (afterSale: AfterSale) => states[statusOf(afterSale)]?.description

export const buttonsOf = (afterSale: AfterSale) => states[statusOf(afterSale)]?.buttons ?? []

/** The shop takes so long for each step. */
const pause = 10_000

/** The user has done something, and the shop goes on from there. Nothing else that it was going to do happens. */
export function takeStep(afterSale: AfterSale, status: number, ...next: number[]) {
  afterSale.steps = [
    ...pastSteps(afterSale),
    ...[status, ...next].map((one, index) => ({ status: one, time: Date.now() + index * pause })),
  ]
}

/** The shop takes its next step at once. */
export function hurry({ steps }: AfterSale) {
  const next = steps.find(({ time }) => time > Date.now())
  if (next) next.time = Date.now()
}

/** How an article of an order stands. Who has been refused, or has given up, can ask again. */
export function afterSaleOf(orderItemId: number, afterSales: AfterSale[]) {
  const newest = afterSales.find((one) => one.orderItemId === orderItemId)
  const status = newest ? statusOf(newest) : 70
  if (!newest || status > 50) return { afterSaleStatus: 0, afterSaleId: 0 }
  return { afterSaleStatus: status === 50 ? 20 : 10, afterSaleId: newest.id }
}

/** Moves the money once its time has come. An order of which nothing is left is not sent any more. */
export function payRefunds(account: Account) {
  const { afterSales, orders } = account.mall
  for (const afterSale of afterSales) {
    if (afterSale.isPaid || statusOf(afterSale) !== 50) continue
    afterSale.isPaid = true
    bookMoney(account, '订单退款', afterSale.refundPrice)
    const order = orders.find(({ items }) => items.some(({ id }) => id === afterSale.orderItemId))
    if (!order) continue
    order.refundPrice = (order.refundPrice ?? 0) + afterSale.refundPrice
    const isAllBack = order.items.every(({ id }) => afterSaleOf(id, afterSales).afterSaleStatus === 20)
    if (isAllBack && order.status === 10) Object.assign(order, { status: 40, cancelTime: Date.now() })
  }
}
