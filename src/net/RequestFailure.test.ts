/*
 * A final refusal passed through `findOrNull` and `isGranted` becomes null or false, while other
 * failures are thrown on unchanged.
 */
import { expect, test } from 'vitest'
import { findOrNull, isGranted, RequestFailure } from './RequestFailure.ts'

test('what the server refuses is not there, and not granted', async () => {
  const refusal = new RequestFailure('已下架', 1)
  expect(await findOrNull(Promise.reject(refusal))).toBeNull()
  expect(await isGranted(Promise.reject(refusal))).toBe(false)
})

// None of these is final: 500 is no refusal, 429 is retryable, and 401 asks for a login.
test.each([
  ['no reply', undefined],
  ['a fault of the server', 500],
  ['a missing login', 401],
  ['too many requests', 429],
])('%s says nothing about what was asked', async (_, code) => {
  const failure = new RequestFailure('', code)
  await expect(findOrNull(Promise.reject(failure))).rejects.toBe(failure)
  await expect(isGranted(Promise.reject(failure))).rejects.toBe(failure)
})
