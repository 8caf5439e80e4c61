/*
 * Runs the user service against an in-memory token store and a spied `apiClient.request`, and
 * checks how the stored token, `appGlobals` and the replies stay in step. The tests share the
 * store, the globals and the spy, so each starts from a cleared session. Those about late replies
 * hold one reply back, change the session or the user meanwhile, and then let it go.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { forgetToken, getAccessToken, keepToken } from '#/store/session.ts'
import { clearSession, saveSession, userService } from './UserService.ts'

/**
 * `vi.mock` is moved above the imports, so the map that its factory uses has to be hoisted as
 * well.
 */
const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: stored.get(key) ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => void stored.set(key, value),
    remove: async ({ key }: { key: string }) => void stored.delete(key),
  },
}))

const request = vi.spyOn(apiClient, 'request')
/**
 * Stays the answer to every later request until it is replaced; replies set with a `Once` method
 * are used up first.
 */
const answer = (data: object) => request.mockResolvedValue(data)

beforeEach(async () => {
  await clearSession()
  appGlobals.formerUser = undefined
  // Comes last, so that neither calls nor answers from before reach the test.
  request.mockReset()
})

test('a login keeps the token and loads the user', async () => {
  answer({ code: 0, data: { id: 7, nickname: '南风', avatar: null } })
  await saveSession('token', 3600)
  // Compares the whole store, so a key left over or added fails too; numbers are kept as text.
  expect(Object.fromEntries(stored)).toEqual({ accessToken: 'token', expiresTime: '3600', userId: '7' })
  expect(await getAccessToken()).toBe('token')
  expect(appGlobals.loggedIn).toBe(true)
  expect(appGlobals.currentUser).toMatchObject({
    id: 7,
    nickname: '南风',
    avatar: '',
    point: 0,
    isAgent: false,
  })
})

test('pages that ask for the user in one go share a request; who asks later has their own', async () => {
  answer({ code: 0, data: { id: 7 } })
  await saveSession('token', 3600)
  // Forgets the request that the login made but keeps the answer, so the counts below start at 0.
  request.mockClear()
  await Promise.all([userService.loadCurrentUser(), userService.loadCurrentUser()])
  expect(request).toHaveBeenCalledTimes(1)
  await userService.loadCurrentUser()
  expect(request).toHaveBeenCalledTimes(2)
})

test('a refused token ends the session', async () => {
  answer({ code: 401, msg: '账号已冻结', data: { id: 7 } })
  await expect(saveSession('token', 3600)).rejects.toThrow('账号已冻结')
  // The refusal carries a user with id 7, who must still not be taken for a former one.
  expect(appGlobals.formerUser, 'nobody has been there').toBeUndefined()
  await vi.waitFor(() => expect(stored.size).toBe(0))
  expect(await getAccessToken()).toBe('')
  expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined })
})

// The former user is known by the id, 7; a record without one leaves 'unknown'.
test.each([
  [{ id: 7 }, 7],
  [{}, 'unknown'],
])(
  'a session of %j that the server has ended shows with the next request, whatever that is for',
  async (data, formerUser) => {
    answer({ code: 0, data })
    await saveSession('token', 3600)
    expect(appGlobals.formerUser).toBeUndefined()
    answer({ code: 401, msg: '账号未登录' })
    // Asks for fees, not for the user: a 401 to this request ends the session as well.
    await expect(earningsService.fetchUserFee()).rejects.toThrow()
    await vi.waitFor(() =>
      expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined, formerUser }),
    )
  },
)

// Only a 401 may end a session; other codes, a reply without a code and one that is no object fail
// the request and leave the token.
test.each([{ code: 500, msg: '系统异常' }, { code: 429, msg: '请求过于频繁' }, {}, '<html>'])(
  'the answer %j ends no session',
  async (data) => {
    await keepToken('token', 3600)
    request.mockResolvedValue(data)
    await expect(userService.loadCurrentUser()).rejects.toThrow()
    expect(stored.get('accessToken')).toBe('token')
  },
)

test('the refusal of an earlier token leaves the new session alone', async () => {
  await keepToken('old', 3600)
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  const refresh = userService.loadCurrentUser()
  // The old request must have taken the held reply before the new login asks, or the login itself
  // would wait for it.
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  answer({ code: 0, data: { id: 7 } })
  await saveSession('new', 3600)
  late.resolve({ code: 401 })
  await refresh
  expect(stored.get('accessToken')).toBe('new')
  expect(appGlobals.currentUser?.id).toBe(7)
})

test('a user who arrives after the logout is not logged in again', async () => {
  await keepToken('token', 3600)
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  const refresh = userService.loadCurrentUser()
  // Without this wait the logout could come first, and with no token nothing would be requested.
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  await clearSession()
  late.resolve({ code: 0, data: { id: 7 } })
  await refresh
  expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined })
})

test('a late reply from before a change does not undo it', async () => {
  answer({ code: 0, data: { id: 7, nickname: '南风' } })
  await saveSession('token', 3600)
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  const refresh = userService.loadCurrentUser()
  // The login made the first request, the refresh the second; only then is the held reply taken
  // and the update gets the standing answer.
  await vi.waitFor(() => expect(request).toHaveBeenCalledTimes(2))
  // The standing answer still says 南风, so the name expected at the end can come only from the
  // change itself.
  await userService.updateMemberUser({ nickname: '北岸' })
  late.resolve({ code: 0, data: { id: 7, nickname: '南风' } })
  await refresh
  expect(appGlobals.currentUser?.nickname).toBe('北岸')
})

test('a change whose reply is lost shows once the server says that it has been made', async () => {
  answer({ code: 0, data: { id: 7, nickname: '南风' } })
  await saveSession('token', 3600)
  // Only the update loses its reply. The next request gets the answer set below, so 北岸 shows only
  // if the user is asked for again after the failure.
  request.mockRejectedValueOnce(new RequestFailure())
  answer({ code: 0, data: { id: 7, nickname: '北岸' } })
  await expect(userService.updateMemberUser({ nickname: '北岸' })).rejects.toThrow()
  await vi.waitFor(() => expect(appGlobals.currentUser?.nickname).toBe('北岸'))
})

// A reply without a code counts as a success, and a missing id becomes 0; empty or null data gives
// no user, although the token is there.
test.each<[record: object, user: object | undefined]>([
  [{ data: { nickname: '南风' } }, { id: 0, nickname: '南风' }],
  [{ code: 0, data: {} }, undefined],
  [{ code: 0, data: null }, undefined],
])('the reply %j gives the user %j', async (reply, user) => {
  await keepToken('token', 3600)
  answer(reply)
  await userService.loadCurrentUser()
  expect(appGlobals.loggedIn).toBe(Boolean(user))
  if (user) expect(appGlobals.currentUser).toMatchObject(user)
  else expect(appGlobals.currentUser).toBeUndefined()
})

test('a user whose record is lost at the login is asked for until it comes', async () => {
  // Has to precede the login, so that the timer for asking again is a fake one.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  request.mockRejectedValue(new RequestFailure())
  await saveSession('token', 3600)
  // The lost record does not fail the login: the user counts as logged in while the record is
  // still missing.
  expect(appGlobals).toMatchObject({ loggedIn: true, currentUser: undefined })
  answer({ code: 0, data: { id: 7 } })
  // The async variant also lets promises settle between timers, which the repeated request needs.
  await vi.advanceTimersByTimeAsync(5000)
  expect(appGlobals.currentUser?.id).toBe(7)
})

test('without a token nobody is asked for', async () => {
  await forgetToken()
  await userService.loadCurrentUser()
  expect(request).not.toHaveBeenCalled()
})

test('whose session has ended before is not told that their account is gone', async () => {
  answer({ code: 0, data: { id: 7 } })
  await saveSession('token', 3600)
  // Only the request for the user is refused; the deletion itself gets no reply. The 401 expected
  // below therefore comes from asking for the user, and must reach the caller as a failure, not
  // pass for a deleted account.
  request.mockImplementation(async ({ path }) => {
    if (path === '/tk/user/get') return { code: 401 }
    throw new RequestFailure()
  })
  await expect(userService.deleteUserAccount()).rejects.toMatchObject({ code: 401 })
})
