import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { clearSession, saveSession } from '#/services/account/UserService.ts'
import { spendOnce } from './spendOnce.ts'

const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => stored.get(key) ?? '',
  writePrefString: async (key: string, value: string) => void stored.set(key, value),
  removePref: async (key: string) => void stored.delete(key),
}))

const own = { id: 7, brokeragePrice: 1000, point: 50 }
const other = { ...own, id: 8 }
let user = own
vi.spyOn(apiClient, 'request').mockImplementation(async () => ({ code: 0, data: user }))

async function logIn(next: typeof user) {
  user = next
  await saveSession(`token ${next.id}`, 3600)
}

/** Spends 100 fen, and fails with this. */
const withdraw = (failure?: RequestFailure) =>
  spendOnce('commission', async () => {
    user.brokeragePrice -= 100
    if (failure) throw failure
  })

const lost = new RequestFailure()
const warning = '余额有变动，请确认后再提现'

beforeEach(async () => {
  await clearSession()
  stored.clear()
  await logIn(own)
})

test.each<[string, () => unknown]>([
  ['nothing else', () => {}],
  ['income', () => (own.brokeragePrice += 30)],
  ['a logout and a new login', () => clearSession().then(() => logIn(own))],
  [
    'the same of another user',
    async () => {
      await logIn(other)
      await expect(withdraw(lost)).rejects.toThrow('网络异常')
      await logIn(own)
    },
  ],
  ['points that are spent', () => spendOnce('points', async () => (own.point -= 10))],
])('after a lost reply and %s the user is warned once before they spend again', async (_, happen) => {
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  await happen()
  const { brokeragePrice } = own
  await expect(withdraw()).rejects.toThrow(warning)
  expect(own.brokeragePrice).toBe(brokeragePrice)
  await withdraw()
  await withdraw()
})

test('what never arrived is sent again without a warning', async () => {
  const send = vi.fn().mockRejectedValueOnce(lost)
  await expect(spendOnce('points', send)).rejects.toThrow('网络异常')
  await spendOnce('points', send)
  expect(send).toHaveBeenCalledTimes(2)
})

test('commission is spent, and noted, while the server does not tell who the user is', async () => {
  const replies = vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) => {
    if (path === '/tk/user/get') throw lost
    return { code: 0, data: user }
  })
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  await expect(withdraw()).rejects.toThrow(warning)
  await withdraw()
  replies.mockImplementation(async () => ({ code: 0, data: user }))
})

test.each([
  [new RequestFailure('余额不足', 1), false],
  [new RequestFailure('系统异常', 500), true],
])('after "$message" the next try meets a warning: %s', async (failure, isWarned) => {
  await expect(withdraw(failure)).rejects.toThrow(failure.message)
  const next = withdraw()
  await (isWarned ? expect(next).rejects.toThrow(warning) : next)
})
