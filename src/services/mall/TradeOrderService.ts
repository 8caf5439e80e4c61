import * as v from 'valibot'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import {
  field,
  id,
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
import { mallOrder } from './MallOrder.ts'
import { type OrderRequest, orderSettlement } from './OrderSettlement.ts'
import { channelCodes, payOrder, submittedPayment } from './payOrder.ts'

/** Which orders of the user a list shows; without a state, all of them. */
export interface OrderFilter {
  status?: number
  /** false: those that the user hasn't commented on. */
  commentStatus?: boolean
}

/** The ids are 0 where there is no such order. */
const createdOrder = v.optional(record({ id, payOrderId: id }), {})

/** An order as the shop sees it that hands it over. */
const pickUpOrder = record({
  id: needed(number),
  no: text,
  receiverName: text,
  receiverMobile: text,
  pickUpStoreName: text,
  items: listOf(record({})),
})

export type PickUpOrder = Read<typeof pickUpOrder>

const expressTrack = record({ content: text, time })

/** The user's orders in the mall. */
export const tradeOrderService = {
  /** What an order would cost. */
  fetchOrderSettlement: (order: OrderRequest) =>
    apiPost('/trade/order/settlement', { body: order, data: orderSettlement }),

  createTradeOrder: (order: OrderRequest & { remark: string }) =>
    mallOrderNotifier.notifyAfter(apiPost('/trade/order/create', { body: order, data: createdOrder })),

  fetchTradeOrderPage: (pageNo: number, pageSize: number, filter: OrderFilter = {}) =>
    apiGet('/trade/order/page', {
      query: { pageNo, pageSize, ...filter },
      data: listPage(mallOrder, pageSize),
    }),

  /** Undefined if there is no such order. */
  fetchTradeOrderDetail: (id: number) =>
    apiGet('/trade/order/get-detail', { query: { id }, data: maybe(mallOrder) }),

  cancelTradeOrder: (id: number) =>
    mallOrderNotifier.notifyAfter(apiDelete('/trade/order/cancel', { query: { id } })),

  deleteTradeOrder: (id: number) =>
    mallOrderNotifier.notifyAfter(apiDelete('/trade/order/delete', { query: { id } })),

  receiveTradeOrder: (id: number) =>
    mallOrderNotifier.notifyAfter(apiPut('/trade/order/receive', { query: { id } })),

  /** The stops of a parcel, the newest first. */
  fetchExpressTrackList: (id: number) =>
    apiGet('/trade/order/get-express-track-list', {
      query: { id },
      data: field('list', listOf(expressTrack)),
    }),

  /** For the staff of a shop: the order that a customer's code belongs to; undefined for a wrong code. */
  verifyPickUpCode: (pickUpVerifyCode: string) =>
    apiGet('/trade/order/pick-up-verify', { query: { pickUpVerifyCode }, data: maybe(pickUpOrder) }),

  /** The customer has the goods. */
  confirmPickUp: (id: number) =>
    mallOrderNotifier.notifyAfter(apiPut('/trade/order/pick-up-confirm', { query: { id } })),

  /** `sync` makes the server ask WeChat or Alipay for the money first. Undefined if there is no such order. */
  fetchPayOrder: (id: number) =>
    apiGet('/pay/order/get', { query: { id, sync: true }, data: maybe(payOrder) }),

  fetchEnabledPayChannels: (appId: number) =>
    apiGet('/pay/channel/get-enable-code-list', { query: { appId }, data: channelCodes }),

  submitPayOrder: (id: number, channelCode: string) =>
    apiPost('/pay/order/submit', {
      body: { id, channelCode, channelExtras: {} },
      data: submittedPayment,
    }),
}
