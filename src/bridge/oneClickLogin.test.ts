/*
 * Login counts as ready only when both plugin calls answer 2000, and the token must not reach the
 * report.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { initOneClickLogin, oneClickLoginReady } from './oneClickLogin.ts'

afterEach(() => void vi.unstubAllGlobals())

test.each([
  [2000, 2000, true],
  [2000, 1023, false],
  [1023, 2000, false],
])('init %i and number %i make ready: %s', async (init, number, ready) => {
  vi.stubGlobal('phone', {
    answers: {
      'OneClickLogin.init': { code: init, token: 'secret' },
      'OneClickLogin.getPhoneInfo': { code: number },
    },
  })
  const report = vi.fn()
  expect(await initOneClickLogin(report)).toBe(ready)
  // An imported `let` is a live binding, so this sees the new value.
  expect(oneClickLoginReady).toBe(ready)
  expect(report.mock.calls).toEqual([[`shanyan: {"code":${init}}`]])
})
