import { apiGet } from '#/net/http.ts'
import { flag, listOf, needed, type Read, record, text } from '#/net/schema.ts'

const tradeConfig = record({
  /** Whether orders can be fetched at a store. */
  deliveryPickUpEnabled: flag,
  /** Why one may want the money back, without or with sending the goods back. */
  afterSaleRefundReasons: listOf(needed(text)),
  afterSaleReturnReasons: listOf(needed(text)),
})

export type TradeConfig = Read<typeof tradeConfig>

/** The operator's rules for the mall. */
export const tradeConfigService = {
  fetchTradeConfig: () => apiGet('/trade/config/get', { data: tradeConfig }),
}
