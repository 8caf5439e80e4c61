import { apiGet } from '#/net/http.ts'
import { count, fen, flag, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'

const tradeConfig = record({
  /** Whether orders can be fetched at a store. */
  deliveryPickUpEnabled: flag,
  /** Why one may want the money back, without or with sending the goods back. */
  afterSaleRefundReasons: listOf(needed(text)),
  afterSaleReturnReasons: listOf(needed(text)),
  /** The least commission that can be withdrawn; 0: any amount. */
  brokerageWithdrawMinPrice: fen,
  /** For so many days new commission can't be withdrawn. */
  brokerageFrozenDays: count,
  /** The numbers of the methods by which commission can be withdrawn. */
  brokerageWithdrawTypes: listOf(needed(number)),
})

export type TradeConfig = Read<typeof tradeConfig>

/** The operator's rules for the mall. */
export const tradeConfigService = {
  /** Without an answer nobody knows what the operator offers. */
  fetchTradeConfig: () => apiGet('/trade/config/get', { data: needed(maybe(tradeConfig)) }),
}
