import { table } from '#/lib/table.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import {
  asSent,
  code,
  fenFromYuan,
  flag,
  listOf,
  listPage,
  needed,
  number,
  type Read,
  record,
  text,
  timeInSeconds,
} from '#/net/schema.ts'

/** Whose orders they are: 0 those of the user, above that of people whom they have invited. */
const orderLevel = record({ title: text, level: code })

const orderPlatform = record({
  platform: needed(text),
  title: text,
  /** An order there has a red packet to open. */
  hasHb: flag,
})

/** What was bought in an outside shop, with the reward that it brings. */
const rebateOrder = record({
  orderId: needed(text),
  title: text,
  img: text,
  platform: text,
  /** "天猫", "外卖" or another part of the platform. */
  orderType: text,
  goodsId: text,
  createTime: timeInSeconds,
  /** In yuan. */
  payPrice: text,
  /** The reward, in yuan; passed on to other pages unchanged. */
  fee: asSent,
  /** What a red packet from tasks adds to the reward. */
  taskPrice: fenFromYuan,
  /** A new user has paid with gift money. */
  isTlj: flag,
  /** "10": the reward waits for the settlement, "ok": it is there, "err": it has lapsed. */
  remain: text,
  /** Whether the user has taken the reward: 0 no, 1 yes, 3 too late. */
  bind: number,
  /** What was taken. */
  hb: fenFromYuan,
  /** When the reward comes, or can be withdrawn. */
  unfreezeTip: text,
})

export type OrderLevel = Read<typeof orderLevel>
export type OrderPlatform = Read<typeof orderPlatform>
export type RebateOrder = Read<typeof rebateOrder>

/** The orders of one platform and level; with the number of a red packet those that it may be used on. */
export interface OrderSelection {
  platform: string
  level: number
  hbRecordId?: number
}

/** What each platform calls the time by which its orders are sorted. */
const sortFields: Record<string, string> = table({
  tb: 'tk_create_time',
  jd: 'order_time',
  pdd: 'order_create_time',
  dy: 'pay_success_time',
  vip: 'order_time',
  mt: 'order_pay_time',
  didi: 'pay_time',
  bwc: 'order_create_time',
})

/** Orders in outside shops. */
export const rebateOrderApi = {
  fetchOrderTabsFirst: () => apiGet('/tk/order/tab/first', { data: listOf(orderLevel) }),

  fetchOrderTabsSecond: (level: number) =>
    apiGet('/tk/order/tab/second', { query: { level }, data: listOf(orderPlatform) }),

  fetchRebateOrderPage: (page: number, { platform, level, hbRecordId }: OrderSelection) =>
    apiGet('/tk/order/list', {
      query: {
        page: page - 1,
        size: 10,
        sort: `${sortFields[platform] ?? 'paid_time'},desc`,
        level,
        hbRecordId: hbRecordId ?? null,
        platform,
      },
      data: listPage(rebateOrder),
      timeout: 10_000,
    }),

  /** Claims an order that the platform has not reported. */
  submitOrderRetrieval: (orderId: string) => apiPost('/tk/order/submit', { body: { orderId } }),
}
