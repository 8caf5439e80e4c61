/*
 * Checks that a withdrawal whose reply was lost is not repeated unnoticed, and that this doubt
 * stays with the user it belongs to. The tests play the server by changing two variables from
 * which a mocked client answers. Each test starts after one lost reply, with 1000 fen remembered
 * and 900 left on the server.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { clearSession, saveSession, userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { withdrawableBalance } from './withdrawableBalance.ts'

vi.mock('@capacitor/preferences', () => ({
  Preferences: { get: async () => ({ value: null }), set: async () => {}, remove: async () => {} },
}))

/**
 * One answer serves for both the user and the balance record.
 */
let balance = 0
let id = 7
vi.spyOn(apiClient, 'request').mockImplementation(async () => ({
  code: 0,
  data: { id, brokeragePrice: balance },
}))

const withdraw = (send: () => Promise<void>) => withdrawableBalance.withdraw(send)

/**
 * Pays out before it fails. The error is no refusal, so the balance from before is kept.
 */
async function loseReply() {
  balance -= 100
  throw new RequestFailure()
}

beforeEach(async () => {
  await clearSession()
  balance = 1000
  id = 7
  await saveSession('token', 3600)
  await expect(withdraw(loseReply)).rejects.toThrow('网络异常')
})

test('what was withdrawn without a reply is not withdrawn again, whatever has been loaded since', async () => {
  // The loaded balance is now 900 and would match itself; only the remembered 1000 reveals the
  // change.
  await withdrawableBalance.load()
  const send = vi.fn(async () => {})
  await expect(withdraw(send)).rejects.toThrow('余额有变动，请确认后再提现')
  expect(send).not.toHaveBeenCalled()
  // The failed attempt has cleared the doubt, so 900 meets 900 and the request goes out.
  await withdraw(send)
  expect(send).toHaveBeenCalledOnce()
})

test('the late answer to who the user is forgets nothing', async () => {
  appGlobals.loggedIn = false
  await userService.loadCurrentUser()
  expect(appGlobals.loggedIn).toBe(true)
  await expect(withdraw(async () => {})).rejects.toThrow('余额有变动，请确认后再提现')
})

test('nor is it withdrawn again by the same user after a new login', async () => {
  await clearSession()
  // The id is still 7, so the remembered 1000 still counts.
  await saveSession('new token', 3600)
  await withdrawableBalance.load()
  const send = vi.fn(async () => {})
  await expect(withdraw(send)).rejects.toThrow('余额有变动，请确认后再提现')
  expect(send).not.toHaveBeenCalled()
})

test.each([
  ['after a logout', clearSession],
  ['who logs in right away', () => {}],
])('the next user, %s, is not affected', async (_, leave) => {
  await leave()
  balance = 500
  // With another id the remembered 1000 is ignored, and 500 does not pass for a change.
  id = 8
  await saveSession('other token', 3600)
  const send = vi.fn(async () => {})
  await withdraw(send)
  expect(send).toHaveBeenCalledOnce()
})
