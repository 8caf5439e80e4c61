/*
 * Checks when unread counts are requested while a mark as read still waits for its reply, with
 * `apiClient.request` spied on so that the calls can be counted.
 */
import { expect, test, vi } from 'vitest'
import { apiClient, sendTokenOf } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { notifyMessageApi } from './NotifyMessageApi.ts'

sendTokenOf(async () => 'token')

test.each([
  ['the bell', () => notifyMessageApi.fetchUnreadMessageCount(), 3],
  ['the message centre', () => notifyMessageApi.fetchUnreadCountByTemplate(1), { list: [], total: 3 }],
])(
  '%s counts once the server has noted what was read, also when its reply gets lost',
  async (_, fetchCount, data) => {
    const reply = Promise.withResolvers<unknown>()
    const request = vi.spyOn(apiClient, 'request').mockReset()
    request.mockReturnValueOnce(reply.promise).mockResolvedValue({ code: 0, data })
    const marked = notifyMessageApi.markMessagesRead([7])
    const unread = fetchCount()
    // A timer fires after the pending promise callbacks, so requests that do not depend on the
    // held reply have gone out by now.
    await new Promise((resolve) => setTimeout(resolve))
    expect(request).toHaveBeenCalledTimes(1)
    reply.reject(new RequestFailure())
    await expect(marked).rejects.toThrow()
    expect(await unread).toBe(3)
  },
)
