/*
 * Checks the path to a platform's authorisation: whether it is missing, how a tap copes with a
 * failing server, how Taobao and Pinduoduo are authorised, and that dialogs don't pile up. The
 * server is a spy on `request`, the phone a stubbed global and the navigator the real stack,
 * emptied before each test.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { navigatorContext, popRoute, pushView } from '#/navigator/stack.ts'
import { apiClient, sendTokenOf } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { showChoiceSheet } from '#/ui/dialogs/showChoiceSheet.tsx'
import { showRedPacketFloat } from '#/ui/redPacket/showRedPacketFloat.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { authorisations, authorisePdd, authoriseTaobao } from './authorisePlatform.ts'
import { isPlatformAuthMissing } from './platformAuth.ts'
import { showPlatformAuthDialog } from './showPlatformAuthDialog.tsx'

vi.mock('#/ui/showToast.tsx', () => ({ showToast: vi.fn() }))
vi.spyOn(console, 'info').mockReturnValue()
const request = vi.spyOn(apiClient, 'request')
sendTokenOf(async () => 'token')

beforeEach(() => {
  request.mockReset()
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
})

// Only a clear "no" counts as missing: `auth: false` for Taobao and 0 for Pinduoduo. An empty or
// null state lets the user go on, and JD has no check, so its `auth: false` changes nothing.
test.each([
  ['tb', { auth: false }, true],
  ['tb', { auth: true }, false],
  ['tb', {}, false],
  ['pdd', 0, true],
  ['pdd', 2, false],
  ['pdd', null, false],
  ['jd', { auth: false }, false],
])('%s with the state %j misses the authorisation: %s', async (platform, data, isMissing) => {
  request.mockResolvedValue({ code: 0, data })
  expect(await isPlatformAuthMissing(platform)).toBe(isMissing)
})

// The limit is 2000 ms. A failure after 500 ms leads to a second request; one after 6000 ms
// doesn't. Either way the tap ends with `false`, so the user may go on.
test.each([
  ['asks again after a failure that comes soon', 500, 2],
  ['does not wait twice for a server that is silent', 6000, 1],
])('a tap %s', async (_, silence, times) => {
  // The wait is measured with `performance.now`, so that clock has to move along with the fake
  // timers.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  request.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, silence))
    throw new RequestFailure()
  })
  const isMissing = isPlatformAuthMissing('tb')
  await vi.advanceTimersByTimeAsync(times * silence)
  expect(await isMissing).toBe(false)
  expect(request).toHaveBeenCalledTimes(times)
})

// A row without a reply expects no request: a login that failed or brought no token must not reach
// the server. An empty `msg` gives way to the general failure text.
test.each([
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 0 }, true, '授权成功'],
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 1, msg: '账号已被绑定' }, false, '账号已被绑定'],
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 1, msg: '' }, false, '授权失败'],
  [{ errorCode: '0', topAccessToken: '' }, undefined, false, /安全隐患/],
  [{ errorCode: '1004' }, undefined, false, '授权失败'],
])('the Taobao login %j and the reply %j bind: %s', async (login, reply, isBound, message) => {
  vi.stubGlobal('phone', { answers: { 'TaobaoTrade.loginTaoBao': login } })
  if (reply) request.mockResolvedValue(reply)
  expect(await authoriseTaobao()).toBe(isBound)
  expect(request).toHaveBeenCalledTimes(reply ? 1 : 0)
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(message))
})

// The server may have bound the account before the reply got lost, so the count rises by one
// despite the failure. It lives in the module and outlasts a test, hence the comparison with its
// earlier value.
test('an authorisation may count though its reply got lost, but no login that was cancelled', async () => {
  request.mockRejectedValue(new RequestFailure())
  const { count } = authorisations
  vi.stubGlobal('phone', { answers: { 'TaobaoTrade.loginTaoBao': { errorCode: '1004' } } })
  await authoriseTaobao()
  expect(authorisations.count).toBe(count)
  vi.stubGlobal('phone', { answers: { 'TaobaoTrade.loginTaoBao': { errorCode: '0', topAccessToken: 'a' } } })
  await authoriseTaobao()
  expect(authorisations.count).toBe(count + 1)
})

const authPage = 'https://mobile.yangkeduo.com/auth'

test('the authorisation of Pinduoduo is over when its page has closed', async () => {
  vi.stubGlobal('phone', { installed: [] })
  request.mockResolvedValue({ code: 0, data: [{ mobileUrl: authPage }] })
  const dialog = pushView(null)
  const over = vi.fn()
  void authorisePdd().then(over)
  await vi.waitFor(() => expect(navigatorContext.top?.name).toBe('/webview'))
  // Gives the promise a chance to settle too early, before the check that it hasn't.
  await new Promise((resolve) => setTimeout(resolve))
  expect(over).not.toHaveBeenCalled()
  popRoute()
  await vi.waitFor(() => expect(over).toHaveBeenCalledWith(true))
  expect(navigatorContext.top).toBe(dialog)
})

test('the authorisation in the app of Pinduoduo is over when the user comes back', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  vi.stubGlobal('phone', { installed: ['com.xunmeng.pinduoduo'] })
  // Stands in for the page while the other app covers it. Time alone must not end the wait, not
  // even a minute; only `visibilitychange` with `hidden` false does.
  const screen = Object.assign(new EventTarget(), { hidden: true })
  vi.stubGlobal('document', screen)
  request.mockResolvedValue({ code: 0, data: [{ mobileUrl: authPage }] })
  const over = vi.fn()
  void authorisePdd().then(over)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(over).not.toHaveBeenCalled()
  screen.hidden = false
  screen.dispatchEvent(new Event('visibilitychange'))
  await vi.advanceTimersByTimeAsync(0)
  expect(over).toHaveBeenCalledWith(true)
})

test('without an authorisation page of Pinduoduo there is nothing to wait for', async () => {
  request.mockResolvedValue({ code: 0, data: [] })
  expect(await authorisePdd()).toBe(false)
  expect(showToast).toHaveBeenLastCalledWith('授权失败')
})

// The plain page makes 1 open; the first tap gives 2 and the second changes nothing. Another page
// makes 3, above which one more may open, 4, but again not twice.
test.each([
  ['authorisation', () => showPlatformAuthDialog('tb')],
  ['red packet', () => showRedPacketFloat(100)],
  ['choice', () => showChoiceSheet(() => {}, ['拍照'])],
])('a second %s does not open on the first, but on a page above it', (_, open) => {
  pushView(null)
  const taps = [open, open, () => pushView(null), open, open]
  const opened = taps.map((tap) => {
    // Not awaited, since the promise waits for an answer that nobody gives here.
    void tap()
    return navigatorContext.open.length
  })
  expect(opened).toEqual([2, 2, 3, 4, 4])
})
