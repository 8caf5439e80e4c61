import * as v from 'valibot'
import { count, listOf, needed, type Read, record, text, time } from '#/net/schema.ts'

/** Everything else means that the money is awaited. */
export const payOrderStatus = { paid: [10, 20], closed: [30] }

/** What has to be paid, be it for an order or into the wallet. */
export const payOrder = record({
  status: count,
  /** In fen. */
  price: count,
  subject: v.optional(needed(text), '商品订单'),
  orderNo: text,
  expireTime: time,
  /** Decides what the user can pay with. */
  appId: count,
  /** The order in the mall that this pays, 0 for none. */
  merchantOrderId: count,
})

export type PayOrder = Read<typeof payOrder>

/** With what the server answers a payment: its state where the money is there already, else what the app needs that takes it. */
export const submittedPayment = record({ status: count, displayContent: text })

export const channelCodes = listOf(needed(text))
