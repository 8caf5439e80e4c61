import type { Fen } from '#/lib/money.ts'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import {
  code,
  fen,
  listOf,
  listPage,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import { picture } from './picture.ts'
import { skuProperties } from './skuProperties.ts'
import type { ExpressCompany } from './TradeDeliveryService.ts'

/** Only the money comes back, or the goods go back for it. */
export const afterSaleWay = { refund: 10, return: 20 } as const

export type AfterSaleWay = (typeof afterSaleWay)[keyof typeof afterSaleWay]

const afterSale = record({
  id: needed(number),
  /** The number that the user sees. */
  no: text,
  way: code,
  status: code,
  /** The server's words for the state, which replace ours. */
  statusDescription: text,
  spuName: text,
  picUrl: picture,
  refundPrice: fen,
  applyReason: text,
  applyDescription: text,
  properties: skuProperties,
  /** What the user can do now: "cancel", "delivery". */
  buttons: listOf(needed(text)),
  createTime: time,
  updateTime: time,
})

const logEntry = record({ content: text, createTime: time })

/** A request for the money of one article of an order. */
export type AfterSaleRecord = Read<typeof afterSale>

interface AfterSaleApplication {
  orderItemId: number
  way: AfterSaleWay
  refundPrice: Fen
  applyReason: string
  applyDescription: string
  picUrls: string[]
}

/** How the goods go back. */
interface ReturnShipment {
  id: number
  logisticsId: ExpressCompany['id']
  logisticsNo: string
}

/** Money back for what was bought in the mall. */
export const afterSaleService = {
  /** `statuses`: the states to show, parted by commas; "" for all. */
  fetchAfterSalePage: (pageNo: number, statuses: string) =>
    apiGet('/trade/after-sale/page', {
      query: { pageNo, pageSize: 10, statuses: statuses || undefined },
      data: listPage(afterSale),
    }),

  /** Undefined if there is no such return. */
  fetchAfterSale: (id: number) => apiGet('/trade/after-sale/get', { query: { id }, data: maybe(afterSale) }),

  createAfterSale: (application: AfterSaleApplication) =>
    mallOrderNotifier.notifyAfter(apiPost('/trade/after-sale/create', { body: application })),

  cancelAfterSale: (id: number) =>
    mallOrderNotifier.notifyAfter(apiDelete('/trade/after-sale/cancel', { query: { id } })),

  submitAfterSaleDelivery: (shipment: ReturnShipment) =>
    mallOrderNotifier.notifyAfter(apiPut('/trade/after-sale/delivery', { body: shipment })),

  /** What has happened so far, the newest first. */
  fetchAfterSaleLogList: (afterSaleId: number) =>
    apiGet('/trade/after-sale-log/list', { query: { afterSaleId }, data: listOf(logEntry) }),
}
