import * as v from 'valibot'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import {
  flag,
  id,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  type Schema,
  text,
} from '#/net/schema.ts'

export const mallAddress = record({
  id: needed(number),
  name: text,
  mobile: text,
  /** The smallest region that was chosen. */
  areaId: id,
  /** The names of the province, city and district. */
  areaName: text,
  detailAddress: text,
  defaultStatus: flag,
})

export type MallAddress = Read<typeof mallAddress>
/** An address as it is sent: a new one has no id yet. */
type AddressToSave = Omit<MallAddress, 'id' | 'areaName'>

/** A province, a city or a district, with the regions in it. */
export interface Region {
  name: string
  id: number
  children: Region[]
}

const area: Schema<Region> = v.pipe(
  record({ n: needed(text), v: needed(number), c: listOf(v.lazy(() => area)) }),
  v.transform(({ n, v, c }) => ({ name: n, id: v, children: c })),
)

/** Where the user has parcels sent. */
export const mallAddressService = {
  fetchAddressList: () => apiGet('/member/address/list', { data: listOf(mallAddress) }),

  /** Undefined when no address is the default. */
  fetchDefaultAddress: () => apiGet('/member/address/get-default', { data: maybe(mallAddress) }),

  createAddress: (body: AddressToSave) => apiPost('/member/address/create', { body }),

  updateAddress: (body: AddressToSave & { id: number }) => apiPut('/member/address/update', { body }),

  deleteAddress: (id: number) => apiDelete('/member/address/delete', { query: { id } }),

  /** The provinces. */
  fetchAreaTree: () => apiGet('/system/area/treeSimple', { data: listOf(area) }),
}
