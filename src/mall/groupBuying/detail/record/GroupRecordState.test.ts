/*
 * Checks on a fake clock how often an expired group is asked for when the server's reply keeps it
 * open.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { GroupRecordState } from './GroupRecordState.ts'

test('a group that has run out is asked for soon, and ever more rarely while the server leaves it open', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const headRecord = { id: 88, status: 0, expireTime: Date.now() }
  const request = vi
    .spyOn(apiClient, 'request')
    .mockResolvedValue({ code: 0, data: { headRecord, orderId: 9 } })
  const state = new GroupRecordState(88, new AbortController().signal)
  await state.record.refresh()
  // Not awaited: it goes on until the clock below is moved.
  void state.endTime()
  await vi.advanceTimersByTimeAsync(3000)
  expect(request).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(3_600_000)
  // The waits are 3, 6, 12 and 24 seconds, then 30 each, which makes about 123 requests.
  expect(request.mock.calls.length).toBeLessThan(130)
})
