/*
 * Checks whom the login gate lets through, and which way to log in it opens for anyone else. Pages
 * are read from the navigator's state, calls to the phone from what is written to console.info.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { initOneClickLogin } from '#/bridge/oneClickLogin.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { ensureLoggedIn, pushRouteRequiringLogin } from './loginGate.ts'

const info = vi.spyOn(console, 'info')
const carrierPages = () => info.mock.calls.filter(([call]) => call === 'phone: OneClickLogin.openLoginAuth')

/**
 * Both calls start before either login is open, so they must share one opening. The callback fails
 * the test if the gate lets anyone through.
 */
const doubleTap = () => Promise.all([ensureLoggedIn(expect.unreachable), ensureLoggedIn(expect.unreachable)])

beforeEach(() => {
  info.mockReset()
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
  appGlobals.loggedIn = false
})

test('a logged-in user passes at once', async () => {
  appGlobals.loggedIn = true
  await pushRouteRequiringLogin('/fans', { tabIndex: 1 })
  expect(navigatorContext.top).toMatchObject({ name: '/fans', args: { tabIndex: 1 } })
})

// With WeChat's package installed the first login page opens, without it the second.
test.each([
  ['/login', ['com.tencent.mm']],
  ['/loginSecond', []],
])('a user who is not logged in is sent to %s once with the apps %j', async (page, installed) => {
  vi.stubGlobal('phone', { installed })
  await doubleTap()
  expect(navigatorContext.open.map(({ name }) => name)).toEqual([page])
  expect(carrierPages()).toHaveLength(0)
})

test("the phone's own number comes before all other ways to log in", async () => {
  const ready = { code: 2000 }
  vi.stubGlobal('phone', {
    answers: { 'OneClickLogin.init': ready, 'OneClickLogin.getPhoneInfo': ready },
  })
  // Has to run before the taps, since the gate chooses by oneClickLoginReady.
  await initOneClickLogin(() => {})
  await doubleTap()
  expect(navigatorContext.top).toBeUndefined()
  expect(carrierPages()).toHaveLength(1)
})
