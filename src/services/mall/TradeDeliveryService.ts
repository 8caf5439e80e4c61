import { apiGet } from '#/net/http.ts'
import { asSent, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'

const pickUpStore = record({
  id: needed(number),
  name: text,
  phone: text,
  areaName: text,
  detailAddress: text,
  latitude: number,
  longitude: number,
  /** 1: open; whatever else: closed. */
  status: number,
  openingTime: text,
  closingTime: text,
  /** From the position that was sent, in kilometres. */
  distance: number,
})

const expressCompany = record({ id: needed(asSent), name: text })

export type PickUpStore = Read<typeof pickUpStore>
export type ExpressCompany = Read<typeof expressCompany>

/** How orders of the mall reach the user, and how goods go back. */
export const tradeDeliveryService = {
  /** With a position the stores come with their distance from it. */
  fetchPickUpStoreList: (position?: { latitude: number; longitude: number }) =>
    apiGet('/trade/delivery/pick-up-store/list', { query: { ...position }, data: listOf(pickUpStore) }),

  /** Undefined if there is no such shop. */
  fetchPickUpStore: (id: number) =>
    apiGet('/trade/delivery/pick-up-store/get', { query: { id }, data: maybe(pickUpStore) }),

  fetchExpressCompanies: () => apiGet('/trade/delivery/express/list', { data: listOf(expressCompany) }),
}
