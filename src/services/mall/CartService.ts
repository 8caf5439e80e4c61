import { apiGet, apiPost } from '#/net/http.ts'
import { listOf, needed, number, record } from '#/net/schema.ts'

const cartLine = record({ id: needed(number) })

/** The user's cart in the mall. */
export const cartService = {
  fetchCartList: () =>
    apiGet('/trade/cart/list', {
      /** What can no longer be bought stands in the second list. */
      data: record({ validList: listOf(cartLine), invalidList: listOf(cartLine) }),
    }),

  addToCart: (skuId: number, count: number) => apiPost('/trade/cart/add', { body: { skuId, count } }),
}
