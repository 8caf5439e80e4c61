/*
 * Drives the message centre against a mocked `apiClient.request` to fix the order between marking
 * a message as read and counting the unread ones. The first two refreshes load the categories and
 * their summaries. The test then holds back the reply to the marking request, checks that no count
 * leaves meanwhile, and lets the marking fail to see that the counts still go ahead.
 */
import { expect, test, vi } from 'vitest'
import { apiClient, sendTokenOf } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { notifyMessageApi } from '#/services/account/NotifyMessageApi.ts'
import { MessageCenterState } from './MessageCenterState.ts'

sendTokenOf(async () => 'token')

const marking = '/system/notify-message/app-update-read'
/**
 * Replies by path. A path without an entry gets an empty page with a total of 3.
 */
const replies: Record<string, unknown> = {
  '/system/dict-data/type': [{ label: '订单消息', value: 1 }],
  '/system/notify-message/app-get-unread-count': 3,
}

test('unread messages are counted once the server has noted what was read, also when its reply gets lost', async () => {
  // Settled by hand, so the marking stays under way for as long as the test needs.
  const noted = Promise.withResolvers<unknown>()
  const request = vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) => {
    return path === marking ? noted.promise : { code: 0, data: replies[path] ?? { list: [], total: 3 } }
  })
  const centre = new MessageCenterState(new AbortController().signal)
  await centre.categories.refresh()
  await centre.refreshSummaries()

  // Forgets the requests made while loading, so the count of calls below starts at the marking.
  request.mockClear()
  const marked = notifyMessageApi.markMessagesRead([7])
  const counts = Promise.all([centre.refreshSummaries(), notifyMessageApi.fetchUnreadMessageCount()])
  // A timer runs after all pending microtasks, so a count that did not wait would have sent its
  // request by now.
  await new Promise((resolve) => setTimeout(resolve))
  expect(request).toHaveBeenCalledTimes(1)
  noted.reject(new RequestFailure())
  await expect(marked).rejects.toThrow()
  expect(await counts).toEqual([true, 3])
  expect(centre.categories.items).toMatchObject([{ summary: { value: { unreadCount: 3 } } }])
})
