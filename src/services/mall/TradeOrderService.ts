import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { count, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

const orderItem = record({
  id: needed(number),
  spuName: text,
  picUrl: picture,
  /** In fen. */
  payPrice: count,
  count: v.optional(needed(number), 1),
  properties: listOf(record({ propertyId: number, valueName: text })),
})

export type OrderItem = Read<typeof orderItem>

/** The user's orders in the mall. */
export const tradeOrderService = {
  /** Nothing for one that there is not. */
  fetchTradeOrderDetail: (id: number) =>
    apiGet('/trade/order/get-detail', { query: { id }, data: maybe(record({ items: listOf(orderItem) })) }),
}
