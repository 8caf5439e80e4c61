/*
 * Checks when the unread count is asked for again, which reply wins and what a change of user
 * resets, with a fake clock and a stubbed request.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { appGlobals } from '#/store/appGlobals.ts'
import { notifyMessageApi } from './NotifyMessageApi.ts'
import { refreshUnreadMessageCount, unreadMessages } from './unreadMessages.ts'

const fetchCount = vi.spyOn(notifyMessageApi, 'fetchUnreadMessageCount')

vi.useFakeTimers()

beforeEach(() => {
  // The time of the last request outlives a test, so the clock moves past the five-second pause;
  // otherwise an unforced first call could be skipped.
  vi.advanceTimersByTime(60_000)
  fetchCount.mockReset().mockResolvedValue(1)
})

test('a glance at the application twice within five seconds asks once, a visit to the messages always', async () => {
  await refreshUnreadMessageCount()
  vi.advanceTimersByTime(4900)
  await refreshUnreadMessageCount()
  expect(fetchCount).toHaveBeenCalledTimes(1)
  await refreshUnreadMessageCount({ force: true })
  expect(fetchCount).toHaveBeenCalledTimes(2)
})

test('a late answer does not replace a newer one', async () => {
  const late = Promise.withResolvers<number>()
  fetchCount.mockReturnValueOnce(late.promise).mockResolvedValueOnce(0)
  const first = refreshUnreadMessageCount({ force: true })
  // Requests are told apart by their start time in milliseconds; without this step both would
  // match and the late 7 would replace 0.
  vi.advanceTimersByTime(500)
  await refreshUnreadMessageCount({ force: true })
  late.resolve(7)
  await first
  expect(unreadMessages.get()).toBe(0)
})

test('a user finds nothing of the one before', async () => {
  await refreshUnreadMessageCount()
  // Also resets the pause, so the unforced call below asks again although no time has passed.
  appGlobals.userChanges++
  expect(unreadMessages.get()).toBe(0)
  fetchCount.mockResolvedValue(3)
  await refreshUnreadMessageCount()
  expect(unreadMessages.get()).toBe(3)
})
