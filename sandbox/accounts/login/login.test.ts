/*
 * Takes the sandbox's login through its routes, without a network: a solved puzzle gives a proof,
 * the proof buys a text message, and the code in that gives a token. The gap and the code are read
 * straight from the server's memory. What is kept there outlasts a test, so the tests that log in
 * use different phone numbers.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { sandbox } from '../../app.ts'
import { encipher, gapOf, newPuzzle } from './captcha.ts'
import { codeSentTo } from './smsCodes.ts'

// Also runs after a failed test, so a clock that was set forward doesn't reach the next one.
afterEach(() => void vi.useRealTimers())

/**
 * Returns the body alone: success and failure are told by the `code` in it, not by the HTTP
 * status.
 */
async function ask(method: string, path: string, body?: object, token = '') {
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' }
  const reply = await sandbox.request(`/app-api${path}`, { method, headers, body: JSON.stringify(body) })
  return reply.json()
}

/** Solves a puzzle with the piece so far beside the gap, and returns what the server then has to see. */
async function solvePuzzle(besideGap = 0, form = (x: number) => `{"x":${x.toFixed(1)},"y":5.0}`) {
  const { token, secretKey } = newPuzzle()
  // The gap has to be read before the check, which deletes the puzzle whether it is solved or not.
  const point = form((gapOf(token) ?? 0) + besideGap)
  const pointJson = encipher(point, secretKey)
  const { repCode } = await ask('POST', '/system/captcha/check', {
    captchaType: 'blockPuzzle',
    token,
    pointJson,
  })
  // ECB uses no random start, so the same text and key give the very string that `isSolved` has
  // stored. After a failure it is built as well, but the server doesn't know it.
  return { repCode, proof: encipher(`${token}---${point}`, secretKey) }
}

async function askForCode(mobile: string, scene = 1) {
  const { proof } = await solvePuzzle()
  return ask('POST', '/member/auth/send-sms-code-with-captcha', { mobile, scene, captchaVerification: proof })
}

/**
 * The default is looked up at each call, so it is the code sent last.
 */
const logIn = (mobile: string, code = codeSentTo(mobile)) =>
  ask('POST', '/member/auth/sms-login', { mobile, code, openId: '' })

test('the piece has to lie on the gap', async () => {
  expect(await solvePuzzle(4)).toMatchObject({ repCode: '0000' })
  expect(await solvePuzzle(-9)).toMatchObject({ repCode: '6111' })
  // The piece lies right on the gap here, but 120 is written instead of 120.0, which the server's
  // pattern refuses.
  expect(await solvePuzzle(0, (x) => `{"x":${x},"y":5}`)).toMatchObject({ repCode: '6111' })
})

test('a solved puzzle is good for one text message, a failed one for none', async () => {
  const body = async (besideGap: number) => {
    const { proof } = await solvePuzzle(besideGap)
    return { mobile: '13700000001', scene: 1, captchaVerification: proof }
  }
  const path = '/member/auth/send-sms-code-with-captcha'
  const solved = await body(0)
  expect(await ask('POST', path, solved)).toMatchObject({ code: 0 })
  expect(await ask('POST', path, solved)).toMatchObject({ code: 1 })
  expect(await ask('POST', path, await body(50))).toMatchObject({ code: 1 })
})

test('a code logs in once, within five minutes', async () => {
  // Only `Date` stands still; real timers and promises go on, or requests could hang.
  vi.useFakeTimers({ toFake: ['Date'] })
  const mobile = '13700000002'
  await askForCode(mobile)
  const code = codeSentTo(mobile)
  // The code is random and may itself be 0000, so the wrong one is chosen to differ. This costs
  // one of five tries, and the right code still works afterwards.
  expect(await logIn(mobile, code === '0000' ? '0001' : '0000')).toMatchObject({
    code: 1,
    msg: '验证码不正确',
  })
  const { data } = await logIn(mobile, code)
  expect(await ask('GET', '/tk/user/get', undefined, data.accessToken)).toMatchObject({ data: { mobile } })
  expect(await logIn(mobile, code)).toMatchObject({ code: 1 })

  await askForCode(mobile)
  // At exactly five minutes the code would still be good, hence the extra millisecond.
  vi.advanceTimersByTime(5 * 60_000 + 1)
  expect(await logIn(mobile)).toMatchObject({ code: 1 })
})

test('a token is good until its account is cancelled', async () => {
  expect(await ask('GET', '/tk/user/get', undefined, 'unknown')).toMatchObject({ code: 401 })
  await askForCode('13700000003')
  const { data } = await logIn('13700000003')
  expect(await ask('DELETE', '/tk/user/delete', undefined, data.accessToken)).toMatchObject({ code: 0 })
  expect(await ask('GET', '/tk/user/get', undefined, data.accessToken)).toMatchObject({ code: 401 })
})

test('a phone number joins the WeChat account that it was asked for', async () => {
  const logInWithWeChat = () =>
    ask('POST', '/member/auth/social-login', { type: 32, code: 'anna', state: '' })
  const first = await logInWithWeChat()
  expect(first.data).toMatchObject({ mobile: null, openId: expect.any(String) })
  const mobile = '13700000004'
  await askForCode(mobile)
  const code = codeSentTo(mobile)
  // The `openId` of the first login is what ties the number to that account.
  await ask('POST', '/member/auth/sms-login', { mobile, code, openId: first.data.openId })
  expect((await logInWithWeChat()).data).toMatchObject({ mobile })
})
