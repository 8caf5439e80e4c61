import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { handleLoginResult } from './loginResult.ts'

const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('#/store/preferences.ts', () => ({
  getAccessToken: async () => stored.get('accessToken') ?? '',
  writePrefString: async (key: string, value: string) => void stored.set(key, value),
}))

const success = { code: 0, data: { accessToken: 'token', expiresTime: 3600 } }
let inviter = 0

vi.spyOn(console, 'info').mockReturnValue()
vi.spyOn(apiClient, 'request').mockImplementation(async ({ url }) => ({
  data: { code: 0, data: url === '/tk/user/code' ? { spreadUid: inviter } : { id: 7 } },
}))

beforeEach(() => {
  stored.clear()
  appGlobals.loggedIn = false
  userRefreshNotifier.set(false)
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
  for (const name of ['/start', '/index', undefined, '/login']) pushView(null, { name, transition: 'none' })
})

const pages = () => navigatorContext.open.map(({ name }) => name)

test.each([
  ['an inviter is not asked for', 1, 0, ['/start', '/index']],
  ['the user has an inviter', 0, 5, ['/start', '/index']],
  ['an inviter is missing', 0, 0, ['/start', '/index', undefined, '/login', '/loginCode']],
])('after the login, when %s, these pages are open', async (_, skipCode, spreadUid, open) => {
  appGlobals.config = { ...appGlobals.config, skipCode }
  inviter = spreadUid
  await handleLoginResult(success)
  expect(appGlobals.loggedIn).toBe(true)
  expect(pages()).toEqual(open)
  expect(userRefreshNotifier.get()).toBe(open.length === 2)
})

test('a login can leave the user on the page where it began', async () => {
  appGlobals.config = { ...appGlobals.config, skipCode: 1 }
  await handleLoginResult(success, 'stay')
  expect(pages()).toHaveLength(4)
  expect(userRefreshNotifier.get()).toBe(true)
})

test.each([null, { code: 1, msg: '验证码错误' }])('the answer %j logs nobody in', async (reply) => {
  await handleLoginResult(reply)
  expect(stored.size).toBe(0)
  expect(appGlobals.loggedIn).toBe(false)
  expect(pages()).toHaveLength(4)
})
