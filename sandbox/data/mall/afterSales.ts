/*
 * Derives the user's past after-sales cases from a short table that is tied to the user's own mall
 * orders by item id. Each case lists when it reached which state, and its steps, refund and
 * payment flag follow from that.
 */
import type { AfterSale } from '../../accounts/mall/afterSales.ts'
import { hour } from '../../times.ts'
import { ownMallOrders } from './orders.ts'

/**
 * Fields given here replace the defaults, since they are spread last.
 */
interface Past extends Partial<AfterSale> {
  orderItemId: number
  /** The state that was reached, and how many hours ago. */
  reached: Record<number, number>
}

/** The oldest first. */
const past: Past[] = [
  {
    orderItemId: 2,
    way: 20,
    applyReason: '商品与描述不符',
    applyDescription: '颜色和页面上差得比较多，吊牌没有拆，包装也都在，麻烦尽快处理一下，谢谢。',
    reached: { 10: 610, 20: 609, 30: 600, 40: 570, 50: 520 },
  },
  { orderItemId: 6, way: 10, applyReason: '少件 / 漏发', reached: { 10: 230, 20: 229, 61: 220 } },
  {
    orderItemId: 5,
    way: 20,
    applyReason: '拍错 / 多拍 / 不喜欢',
    reached: { 10: 200, 30: 190, 40: 170, 62: 150 },
  },
  { orderItemId: 8, way: 10, applyReason: '不想要了', reached: { 10: 28, 70: 27 } },
  { orderItemId: 7, way: 20, applyReason: '商品破损', reached: { 10: 20, 20: 19, 30: 12 } },
  { orderItemId: 9, way: 10, applyReason: '', applyDescription: '等不及了', reached: { 10: 0.5 } },
]

/** The newest first. */
export function ownAfterSales(): AfterSale[] {
  const items = ownMallOrders().flatMap((order) => order.items)
  // Numbered before the list is reversed, so the oldest case has id 1. Number-like keys come out
  // in ascending order, which puts the steps in order of status. State 50 alone marks a case as
  // paid.
  return past
    .map(({ reached, ...one }, index) => ({
      id: index + 1,
      way: 10,
      applyReason: '',
      applyDescription: '',
      picUrls: [],
      refundPrice: items.find(({ id }) => id === one.orderItemId)?.payPrice ?? 0,
      steps: Object.entries(reached).map(([status, hours]) => ({
        status: Number(status),
        time: Date.now() - hours * hour,
      })),
      isPaid: 50 in reached,
      ...one,
    }))
    .reverse()
}
