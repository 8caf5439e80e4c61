/*
 * Checks on a fake clock when `keepTrying` loads again and when it gives up, and that
 * `keepTryingNewest` ends the earlier tries. The mocked `onConnected` stores the latest action in
 * `network.returns`, and calling that plays the return of the network.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { keepTrying, keepTryingNewest } from './keepTrying.ts'
import { RequestFailure } from './RequestFailure.ts'

/**
 * `vi.mock` is moved above the imports, so what its factory uses must be hoisted too.
 */
const network = vi.hoisted(() => ({ returns: () => {} }))
vi.mock('./onConnected.ts', () => ({
  onConnected(run: () => void) {
    network.returns = run
    return () => {}
  },
}))

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const { signal: open } = new AbortController()
const lost = new RequestFailure()

test('what got lost is asked for again, less and less often, until it comes', async () => {
  const load = vi.fn().mockRejectedValueOnce(lost).mockRejectedValueOnce(lost).mockResolvedValue('茶')
  const result = keepTrying(load, open)
  // Loads happen at 0, 5000 and, after a doubled pause, 15,000 ms. At 10,000 there are still two.
  await vi.advanceTimersByTimeAsync(5000)
  expect(load).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(5000)
  expect(load).toHaveBeenCalledTimes(2)
  await vi.advanceTimersByTimeAsync(5000)
  expect(await result).toBe('茶')
})

test('it is asked for at once when the network returns', async () => {
  const load = vi.fn().mockRejectedValueOnce(lost).mockResolvedValue('茶')
  const result = keepTrying(load, open)
  // Lets the first failure reach the pause; only then is `network.returns` the action of this
  // test.
  await vi.advanceTimersByTimeAsync(0)
  network.returns()
  expect(await result).toBe('茶')
})

test('nothing is asked for again after a refusal, or once nobody waits for it', async () => {
  const refusal = new RequestFailure('没有活动', 1001)
  const refused = vi.fn().mockRejectedValue(refusal)
  await expect(keepTrying(refused, open)).rejects.toBe(refusal)

  const end = new AbortController()
  const load = vi.fn().mockRejectedValue(lost)
  const result = keepTrying(load, end.signal)
  await vi.advanceTimersByTimeAsync(0)
  end.abort()
  // The abort ends the pause, and the last failure is thrown, not an error about the abort.
  await expect(result).rejects.toBe(lost)
  expect(load).toHaveBeenCalledTimes(1)
})

test('who asks anew waits for one answer: the earlier tries end', async () => {
  const load = vi.fn().mockRejectedValue(lost)
  const ask = keepTryingNewest(load, open)
  const early = ask().catch(() => '过时')
  await vi.advanceTimersByTimeAsync(0)
  const late = ask()
  expect(await early).toBe('过时')
  load.mockResolvedValue('茶')
  await vi.advanceTimersByTimeAsync(5000)
  expect(await late).toBe('茶')
  // One early try, then two of the later request: at once and after 5000 ms.
  expect(load).toHaveBeenCalledTimes(3)
})
