/*
 * Sends a page of two comments through the service's own parsing, with just the request replaced,
 * to see how writers are named.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { productCommentService } from './ProductCommentService.ts'

test('whoever reads a comment does not learn the phone number that its writer is called by', async () => {
  const list = ['13812345678', '南风'].map((userNickname) => ({ userNickname }))
  vi.spyOn(apiClient, 'request').mockResolvedValue({ code: 0, data: { list, total: 2 } })
  const { items } = await productCommentService.fetchProductCommentPage(1)
  // The eleven digits keep their first three and last four; '南风' comes through unchanged.
  expect(items.map(({ userNickname }) => userNickname)).toEqual(['138****5678', '南风'])
})
