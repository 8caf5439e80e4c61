/*
 * Runs handleLoginResult against a faked server and a store in memory, and checks which pages stay
 * open and how often the refresh notifier counts up. Before each test the session is cleared and
 * the same four pages are opened. The outcome then turns on skipCode, the inviter, the former user
 * and the return mode.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { clearSession, saveSession } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { handleLoginResult } from './loginResult.ts'

/**
 * Hoisted, because vi.mock is lifted above the other statements and its factory uses this map.
 */
const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => stored.get(key) ?? '',
  writePrefString: async (key: string, value: string) => void stored.set(key, value),
  removePref: async (key: string) => void stored.delete(key),
}))

const success = async () => ({ accessToken: 'token', expiresTime: 3600 })
/** Nothing: the server does not say. */
let inviter: number | undefined = 0
/**
 * The notifier's count runs on from test to test, so only the difference to this value is checked.
 */
let refreshes = 0

vi.spyOn(console, 'info').mockReturnValue()
// Every path but the invite code's answers with user 7.
vi.spyOn(apiClient, 'request').mockImplementation(async ({ path }) =>
  path === '/tk/user/code' ? inviteReply() : { code: 0, data: { id: 7 } },
)

function inviteReply() {
  // An undefined inviter stands for a refused request, 0 for a user without one.
  return inviter === undefined ? { code: 500 } : { code: 0, data: { spreadUid: inviter } }
}

beforeEach(async () => {
  await clearSession()
  refreshes = userRefreshNotifier.count
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
  // The page without a name shows up as undefined in the expected lists.
  for (const name of ['/start', '/index', undefined, '/login']) pushView(null, { name, transition: 'none' })
})

const pages = () => navigatorContext.open.map(({ name }) => name)

test.each([
  ['an inviter is not asked for', 1, 0, ['/start', '/index']],
  ['the user has an inviter', 0, 5, ['/start', '/index']],
  ['nobody knows whether there is an inviter', 0, undefined, ['/start', '/index']],
  ['an inviter is missing', 0, 0, ['/start', '/index', undefined, '/login', '/loginCode']],
])('after the login, when %s, these pages are open', async (_, skipCode, spreadUid, open) => {
  appGlobals.config = { ...appGlobals.config, skipCode }
  inviter = spreadUid
  // Not awaited: in the last row the login is still at /loginCode when the pages are compared.
  void handleLoginResult(success)
  await vi.waitFor(() => expect(pages()).toEqual(open))
  expect(appGlobals.loggedIn).toBe(true)
  // Two open pages mean that the login is through and has refreshed once. With /loginCode open no
  // refresh has come yet.
  expect(userRefreshNotifier.count - refreshes).toBe(open.length === 2 ? 1 : 0)
})

const allPages = ['/start', '/index', undefined]

// The server names user 7, so a former user 7 is the same person and keeps the pages even with
// toIndex, while 8 and "unknown" count as somebody else.
test.each([
  ['where it began, when it may', undefined, 'toItsBeginning', allPages],
  ['where it began, after their session had ended', 7, 'toIndex', allPages],
  ["on none of another user's pages", 8, 'toItsBeginning', ['/index']],
  ["on none of an unknown user's pages", 'unknown', 'toItsBeginning', ['/index']],
] as const)('a login leaves the user %s', async (_, formerUser, returnMode, open) => {
  appGlobals.config = { ...appGlobals.config, skipCode: 1 }
  appGlobals.formerUser = formerUser
  await handleLoginResult(success, returnMode)
  expect(pages()).toEqual(open)
  expect(userRefreshNotifier.count - refreshes).toBe(1)
})

test('who logs in again is known, though the first reply that names them gets lost', async () => {
  appGlobals.config = { ...appGlobals.config, skipCode: 1 }
  appGlobals.formerUser = 7
  // Only the first request fails; the next one names user 7 again.
  vi.mocked(apiClient.request).mockRejectedValueOnce(new RequestFailure())
  await handleLoginResult(success)
  expect(pages()).toEqual(allPages)
})

test('who logs in while somebody else still is finds none of their pages', async () => {
  appGlobals.config = { ...appGlobals.config, skipCode: 1 }
  // The next request names user 8, the later ones user 7, so the account changes without a logout
  // in between.
  vi.mocked(apiClient.request).mockResolvedValueOnce({ code: 0, data: { id: 8 } })
  await saveSession('other', 3600)
  await handleLoginResult(success, 'toItsBeginning')
  expect(pages()).toEqual(['/index'])
})
