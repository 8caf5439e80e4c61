/*
 * Checks when spendOnce asks the user before another payment, and when it sends, refuses or starts
 * over. A Map stands in for the phone's preferences, a mock for the question, and apiClient
 * answers with the account that `user` points to. Many tests first lose a reply, so that a note
 * stays in the Map, and then look at the next try. Balances carry on from test to test, so
 * expectations are built from the sum read beforehand.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { clearSession, saveSession } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askToSpendAgain } from './askToSpendAgain.ts'
import { spendOnce } from './spendOnce.ts'

/**
 * vi.mock runs ahead of the imports, so the Map must be hoisted as well to exist when the mocked
 * module is used.
 */
const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => stored.get(key) ?? '',
  writePrefString: async (key: string, value: string) => void stored.set(key, value),
  removePref: async (key: string) => void stored.delete(key),
}))

vi.mock('./askToSpendAgain.ts', () => ({ askToSpendAgain: vi.fn() }))
const ask = vi.mocked(askToSpendAgain)

const own = { id: 7, brokeragePrice: 1000, point: 50 }
const other = { ...own, id: 8 }
let user = own
// `user` is read at each request, so logIn changes all later answers. They hold the account object
// itself, and what a test subtracts from it shows in the next load.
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
    return 'withdrawn'
  })

/**
 * It isn't taken for a refusal, so spendOnce keeps the note: the money may have gone although no
 * reply came.
 */
const lost = new RequestFailure()

beforeEach(async () => {
  ask.mockReset().mockResolvedValue(true)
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
])('after a lost reply and %s the user is asked until they spend again', async (_, happen) => {
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  await happen()
  expect(ask).not.toHaveBeenCalled()
  const { brokeragePrice } = own
  // With 1000 fen at first, the lost try leaves 900. The no keeps 900, the yes leads to 800 after
  // a question that names 9 yuan, and the last try finds no note and asks nobody.
  ask.mockResolvedValueOnce(false)
  expect(await withdraw()).toBeNull()
  expect(own.brokeragePrice).toBe(brokeragePrice)
  expect(await withdraw()).toBe('withdrawn')
  expect(ask).toHaveBeenCalledTimes(2)
  expect(ask).toHaveBeenLastCalledWith(expect.stringContaining(`${brokeragePrice / 100}`))
  await withdraw()
  expect(ask).toHaveBeenCalledTimes(2)
})

test('they are asked, too, while the request may still be on its way', async () => {
  const send = vi.fn().mockRejectedValueOnce(lost)
  await expect(spendOnce('points', send)).rejects.toThrow('网络异常')
  ask.mockResolvedValueOnce(false)
  expect(await spendOnce('points', send)).toBeNull()
  expect(send).toHaveBeenCalledTimes(1)
})

test('what arrives while the user thinks about the question makes it a new one', async () => {
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  const { brokeragePrice } = own
  // The sum changes behind the open question, say from 900 to 800. After the yes, spendOnce loads
  // again, sees the difference and starts over, so the second question names the new sum.
  ask.mockImplementationOnce(async () => {
    own.brokeragePrice -= 100
    return true
  })
  ask.mockResolvedValueOnce(false)
  expect(await withdraw()).toBeNull()
  expect(own.brokeragePrice).toBe(brokeragePrice - 100)
  expect(ask).toHaveBeenLastCalledWith(expect.stringContaining(`${(brokeragePrice - 100) / 100}`))
})

test('a yes does not count for another user, who has logged in meanwhile', async () => {
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  ask.mockImplementationOnce(async () => {
    await logIn(other)
    return true
  })
  const { brokeragePrice } = other
  expect(await withdraw()).toBeNull()
  expect(other.brokeragePrice).toBe(brokeragePrice)
})

test('they are asked also when the server has said only since then who they are', async () => {
  const replies = vi.spyOn(apiClient, 'request')
  // spyOn returns the spy that is already on apiClient, so a changed answer would last into the
  // following tests if it weren't put back.
  onTestFinished(() => void replies.mockImplementation(async () => ({ code: 0, data: user })))
  // Without an id the note is stored under an empty user. PaymentNote looks there first, and so
  // finds it even after the id has become known.
  replies.mockImplementation(async ({ path }) => ({ code: 0, data: path === '/tk/user/get' ? {} : user }))
  await logIn(own)
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  replies.mockImplementation(async () => ({ code: 0, data: user }))
  await withdraw()
  expect(ask).toHaveBeenCalledTimes(1)
})

test('nobody is asked about what is known to have been done', async () => {
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  const send = vi.fn()
  // The note exceeds the present sum by 100, so isDone holds and the note is dropped without a
  // request. The second call finds no note, doesn't consult isDone, and sends.
  await spendOnce('commission', send, (spent) => spent >= 100)
  expect(send).not.toHaveBeenCalled()
  await spendOnce('commission', send, (spent) => spent >= 100)
  expect(send).toHaveBeenCalledTimes(1)
  expect(ask).not.toHaveBeenCalled()
})

test('an empty record tells nothing about what was spent, and leaves the sum that is known', async () => {
  const replies = vi.spyOn(apiClient, 'request')
  const answerWithNothing = () => replies.mockResolvedValue({ code: 0, data: {} })
  const answerWithUser = () => replies.mockImplementation(async () => ({ code: 0, data: user }))
  onTestFinished(() => void answerWithUser())
  const send = vi.fn()
  answerWithNothing()
  await spendOnce('points', send)
  await spendOnce('commission', send)
  expect(appGlobals.currentBrokerageUserRecord).toMatchObject({ brokeragePrice: 0 })
  answerWithUser()
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  answerWithNothing()
  await expect(spendOnce('commission', send)).rejects.toThrow('网络异常')
  // The record from just before the lost withdrawal still stands, hence the 100 more than the
  // account has now. The empty answer has not replaced it with 0.
  expect(appGlobals.currentBrokerageUserRecord).toMatchObject({ brokeragePrice: own.brokeragePrice + 100 })
  expect(send).toHaveBeenCalledTimes(2)
  expect(ask).not.toHaveBeenCalled()
})

test('commission is spent, and noted, while the server does not tell who the user is', async () => {
  const replies = vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) => {
    if (path === '/tk/user/get') throw lost
    return { code: 0, data: user }
  })
  await expect(withdraw(lost)).rejects.toThrow('网络异常')
  await withdraw()
  expect(ask).toHaveBeenCalledTimes(1)
  replies.mockImplementation(async () => ({ code: 0, data: user }))
})

test.each([
  [new RequestFailure('余额不足', 1), false],
  [new RequestFailure('系统异常', 500), true],
])('after "$message" the next try meets a question: %s', async (failure, isAsked) => {
  await expect(withdraw(failure)).rejects.toThrow(failure.message)
  await withdraw()
  // Number turns the flag into the expected count of questions. Code 1 is a refusal, which removes
  // the note. After code 500 the outcome is open, and the note stays.
  expect(ask).toHaveBeenCalledTimes(Number(isAsked))
})
