/*
 * Reads the mall cart as one flat list and sends the changes to it. The server's two lists are
 * joined, each line marked by the list it came from. The changing calls name no schema for a
 * reply, so the new state is seen by fetching the list again.
 */
import * as v from 'valibot'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import {
  count,
  fen,
  flag,
  id,
  listOf,
  needed,
  number,
  type Read,
  record,
  type Schema,
  text,
} from '#/net/schema.ts'
import { picture } from './picture.ts'
import { skuProperties } from './skuProperties.ts'

/**
 * A missing `spu` or `sku` is read from {}, so its fields take their defaults and `read.sku.id`
 * can be reached without a check. A line with skuId 0 and sku.id 12 ends up with skuId 12.
 */
const line = v.pipe(
  record({
    id: needed(number),
    skuId: id,
    count,
    /** Ticked, to be ordered. */
    selected: flag,
    spu: v.optional(
      record({
        id,
        name: text,
        categoryId: id,
        picUrl: picture,
        stock: count,
        /** 1: on the shelf. */
        status: v.optional(needed(number), 1),
      }),
      {},
    ),
    /** What was chosen. */
    sku: v.optional(
      record({
        id,
        price: fen,
        stock: count,
        properties: skuProperties,
      }),
      {},
    ),
  }),
  v.transform((read) => ({ ...read, skuId: read.skuId || read.sku.id })),
)

/**
 * `isValid` is not sent by the server. Lines from `invalidList` also lose their tick, whatever the
 * server says.
 */
export type CartLine = Read<typeof line> & {
  /** Whether it can still be bought. */
  isValid: boolean
}

/** What can be bought, then what no longer can. */
const lines: Schema<CartLine[]> = v.pipe(
  v.optional(record({ validList: listOf(line), invalidList: listOf(line) }), {}),
  v.transform(({ validList, invalidList }) => [
    ...validList.map((one) => ({ ...one, isValid: true })),
    ...invalidList.map((one) => ({ ...one, isValid: false, selected: false })),
  ]),
)

/** The user's cart in the mall. */
export const cartService = {
  // Undefined data gives an empty cart, because `lines` then starts from {}.
  fetchCartList: () => apiGet('/trade/cart/list', { data: lines }),

  addToCart: (skuId: number, count: number) => apiPost('/trade/cart/add', { body: { skuId, count } }),

  deleteCartItems: (ids: number[]) => apiDelete('/trade/cart/delete', { query: { ids } }),

  updateCartCount: (id: number, count: number) => apiPut('/trade/cart/update-count', { body: { id, count } }),

  updateCartSelected: (ids: number[], selected: boolean) =>
    apiPut('/trade/cart/update-selected', { body: { ids, selected } }),
}
