/*
 * Runs checkout and deletion of the cart page against the real shared store, with only the
 * requests and the access token replaced. Both tests use the same store, so each loads its own
 * cart first.
 */
import { expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { MallCartPageState } from './MallCartPageState.ts'
import { mallCartStore } from './MallCartStore.ts'

// Without a token the store would take the user for a guest and not ask for the list.
vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => 'token' }))

const spu = { id: 5, categoryId: 902, status: null }

test('the order gets what is ticked, once the server knows how many', async () => {
  const asked: string[] = []
  vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) => {
    asked.push(path)
    const validList = [
      { id: 1, count: 1, selected: true, spu, sku: { id: 51, price: 1990 } },
      { id: 2, skuId: 61, count: 1, selected: false },
      { id: 3, skuId: 71, count: 2, selected: 1, sku: { price: 5 } },
    ]
    const invalidList = [{ id: 4, skuId: 81, count: 1, selected: true, sku: { price: 100 } }]
    return { code: 0, data: path === '/trade/cart/list' ? { validList, invalidList } : [] }
  })
  navigatorContext.generateRoute = () => null
  await mallCartStore.loadCart()
  const [first] = mallCartStore.validItems
  if (first) mallCartStore.updateCount(first, 3)
  // 3 × 1990 + 2 × 5 = 5980. The new count is in at once, and the invalid line stays out although
  // it came as selected.
  expect(mallCartStore.selectedCartTotal).toBe(5980)
  await new MallCartPageState(new AbortController().signal, false).checkoutSelected()
  // The count goes out before the goods are asked for, because checkout waits until the cart has
  // settled.
  expect(asked).toEqual(['/trade/cart/list', '/trade/cart/update-count', '/product/spu/list-by-ids'])
  expect(navigatorContext.top).toMatchObject({
    name: '/mallOrderConfirmPage',
    args: {
      items: [
        { skuId: 51, count: 3, cartId: 1, categoryId: 902 },
        { skuId: 71, count: 2, cartId: 3, categoryId: 0 },
      ],
    },
  })
})

test('only what was ticked at the tap is deleted', async () => {
  const request = vi.spyOn(apiClient, 'request').mockResolvedValue({
    code: 0,
    data: { validList: [1, 2].map((id) => ({ id, count: 1, selected: id === 1 })) },
  })
  await mallCartStore.loadCart()
  const deletion = new MallCartPageState(new AbortController().signal, false).confirmDeleteSelected()
  mallCartStore.selectAll(true)
  navigatorContext.top?.settle(true)
  await deletion
  await mallCartStore.settle()
  expect(request).toHaveBeenCalledWith(
    expect.objectContaining({ path: '/trade/cart/delete', query: { ids: [1] } }),
  )
})
