import * as v from 'valibot'
import { code, fen, id, listOf, needed, type Read, record, text, time } from '#/net/schema.ts'

/** With any other status the server waits for the money. */
export const payOrderStatus = { paid: [10, 20], closed: [30] }

/** Something to pay: an order, or money for the wallet. */
export const payOrder = record({
  status: code,
  price: fen,
  subject: v.optional(needed(text), '商品订单'),
  orderNo: text,
  expireTime: time,
  /** Decides what the user can pay with. */
  appId: id,
  /** The order in the mall that this pays, 0 for none. */
  merchantOrderId: id,
})

export type PayOrder = Read<typeof payOrder>

/** The reply to a payment: its state, and what WeChat or Alipay needs to take the money. */
export const submittedPayment = record({ status: code, displayContent: text })

export const channelCodes = listOf(needed(text))
