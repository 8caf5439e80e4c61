/*
 * Checks which query `promotionService` ends up sending, above all that an id of 0 is left out
 * while a status of 0 stays in.
 */
import { expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { promotionService } from './PromotionService.ts'

vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => '' }))

test.each<[string, () => Promise<unknown>, string]>([
  ['groups of all activities', () => promotionService.fetchCombinationHeadList(0), 'status=0&count=20'],
  ['groups of one', () => promotionService.fetchCombinationHeadList(7), 'status=0&count=20&activityId=7'],
  [
    'flash sales of the whole day',
    () => promotionService.fetchSeckillActivityPage(1, 0),
    'pageNo=1&pageSize=10',
  ],
  [
    "the user's open groups",
    () => promotionService.fetchCombinationRecordPage(2, 0),
    'pageNo=2&pageSize=10&status=0',
  ],
])('%s', async (_, ask, query) => {
  // Null instead of a list has to get through `listOf` and `listPage`, or `ask` would fail before
  // the query is compared.
  const request = vi.spyOn(apiClient, 'request').mockResolvedValue({ code: 0, data: null })
  await ask()
  const { path = '', query: sent } = request.mock.lastCall?.[0] ?? {}
  // Compares everything after the "?" as one text, so the order of the parameters counts too.
  expect(apiClient.addressOf(path, sent).split('?')[1]).toBe(query)
})
