import type { Account } from '../Account.ts'
import { bookMoney } from '../ledgers.ts'
import { mallOrderStatus } from './mallOrderStatus.ts'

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
  /** The oldest first. Steps in the future are what the shop is going to do. */
  steps: AfterSaleStep[]
  /** The money is in the user's wallet. */
  isPaid?: boolean
}

export const afterSaleSteps = {
  applied: 10,
  examined: 20,
  goodsAwaited: 30,
  goodsSent: 40,
  refunded: 50,
  refused: 61,
  goodsRefused: 62,
  refusedByOperator: 63,
  cancelled: 70,
} as const

interface AfterSaleStep {
  /** One of `afterSaleSteps`. */
  status: number
  time: number
}

/** What a state is called in the log, and what the user can do in it. */
const states: Record<number, { content: string; buttons?: string[]; description?: string }> = {
  [afterSaleSteps.applied]: { content: '您提交了售后申请', buttons: ['cancel'] },
  [afterSaleSteps.examined]: { content: '商家正在处理您的售后申请', buttons: ['cancel'] },
  [afterSaleSteps.goodsAwaited]: {
    content: '商家已同意退货，请尽快寄回商品',
    buttons: ['cancel', 'delivery'],
  },
  [afterSaleSteps.goodsSent]: { content: '您已寄出商品，等待商家确认收货' },
  [afterSaleSteps.refunded]: { content: '退款已退回您的钱包' },
  [afterSaleSteps.refused]: { content: '商家拒绝了您的售后申请' },
  [afterSaleSteps.goodsRefused]: { content: '商家拒收了您的退货' },
  [afterSaleSteps.refusedByOperator]: { content: '管理员拒绝了您的售后申请' },
  [afterSaleSteps.cancelled]: { content: '您取消了售后申请', description: '已取消' },
}

const pastSteps = ({ steps }: AfterSale) => steps.filter(({ time }) => time <= Date.now())

export const statusOf = (afterSale: AfterSale) =>
  pastSteps(afterSale).at(-1)?.status ?? afterSaleSteps.applied

export const allows = (afterSale: AfterSale, button: string) =>
  states[statusOf(afterSale)]?.buttons?.includes(button) ?? false

/** What has happened so far, the newest first. */
export const logOf = (afterSale: AfterSale) =>
  pastSteps(afterSale)
    .map(({ status, time }) => ({ content: states[status]?.content, createTime: time }))
    .reverse()

/** The server's own words for states that the application has none for. */
export const descriptionOf = (afterSale: AfterSale) => states[statusOf(afterSale)]?.description

export const buttonsOf = (afterSale: AfterSale) => states[statusOf(afterSale)]?.buttons ?? []

/** The shop takes so long for each step. */
const pause = 10_000

/** Adds the user's step and the shop's next ones. They replace the steps that the shop had planned. */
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

/** The return of an article in its order. After a refusal or a cancellation the user can ask again. */
export function afterSaleOf(orderItemId: number, afterSales: AfterSale[]) {
  const newest = afterSales.find((one) => one.orderItemId === orderItemId)
  const status = newest ? statusOf(newest) : afterSaleSteps.cancelled
  if (!newest || status > afterSaleSteps.refunded) return { afterSaleStatus: 0, afterSaleId: 0 }
  return { afterSaleStatus: status === afterSaleSteps.refunded ? 20 : 10, afterSaleId: newest.id }
}

/** Pays refunds that are due. An order whose goods are all refunded is not sent any more. */
export function payRefunds(account: Account) {
  const { afterSales, orders } = account.mall
  for (const afterSale of afterSales) {
    if (afterSale.isPaid || statusOf(afterSale) !== afterSaleSteps.refunded) continue
    afterSale.isPaid = true
    bookMoney(account, '订单退款', afterSale.refundPrice)
    const order = orders.find(({ items }) => items.some(({ id }) => id === afterSale.orderItemId))
    if (!order) continue
    order.refundPrice = (order.refundPrice ?? 0) + afterSale.refundPrice
    const isAllBack = order.items.every(({ id }) => afterSaleOf(id, afterSales).afterSaleStatus === 20)
    if (isAllBack && order.status === mallOrderStatus.unsent) {
      Object.assign(order, { status: mallOrderStatus.cancelled, cancelTime: Date.now() })
    }
  }
}
