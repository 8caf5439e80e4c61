import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { clearSession, saveSession, userService } from './UserService.ts'

const stored = vi.hoisted(() => new Map<string, string>())

vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    get: async ({ key }: { key: string }) => ({ value: stored.get(key) ?? null }),
    set: async ({ key, value }: { key: string; value: string }) => void stored.set(key, value),
    remove: async ({ key }: { key: string }) => void stored.delete(key),
  },
}))

const request = vi.spyOn(apiClient, 'request')
const answer = (data: object) => request.mockResolvedValue({ data })
const authorization = () => apiClient.defaults.headers.common.Authorization

beforeEach(async () => {
  await clearSession()
  request.mockReset()
})

test('a login keeps the token and loads the user', async () => {
  answer({ code: 0, data: { id: 7, nickname: '南风', avatar: null } })
  await saveSession('token', 3600)
  expect(Object.fromEntries(stored)).toEqual({ accessToken: 'token', expiresTime: '3600' })
  expect(authorization()).toBe('Bearer token')
  expect(appGlobals.loggedIn).toBe(true)
  expect(appGlobals.currentUser).toMatchObject({
    id: 7,
    nickname: '南风',
    avatar: '',
    point: 0,
    isAgent: false,
  })
})

test('a refused token ends the session', async () => {
  answer({ code: 401, data: { id: 7 } })
  await saveSession('token', 3600)
  await vi.waitFor(() => expect(stored.size).toBe(0))
  expect(authorization()).toBeUndefined()
  expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined })
})

test('a text in place of a reply ends no session', async () => {
  stored.set('accessToken', 'token')
  request.mockResolvedValue({ data: '<html>' })
  await userService.loadCurrentUser()
  expect(stored.get('accessToken')).toBe('token')
})

test('the refusal of an earlier token leaves the new session alone', async () => {
  stored.set('accessToken', 'old')
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  const refresh = userService.loadCurrentUser()
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  answer({ code: 0, data: { id: 7 } })
  await saveSession('new', 3600)
  late.resolve({ data: { code: 401 } })
  await refresh
  expect(stored.get('accessToken')).toBe('new')
  expect(appGlobals.currentUser?.id).toBe(7)
})

test('a user who arrives after the logout is not logged in again', async () => {
  stored.set('accessToken', 'token')
  const late = Promise.withResolvers<object>()
  request.mockReturnValueOnce(late.promise)
  const refresh = userService.loadCurrentUser()
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  await clearSession()
  late.resolve({ data: { code: 0, data: { id: 7 } } })
  await refresh
  expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined })
})

test.each([{}, { id: '7' }, { id: 7, nickname: 12 }])('the record %j is no user', async (data) => {
  stored.set('accessToken', 'token')
  answer({ code: 0, data })
  await userService.loadCurrentUser()
  expect(appGlobals).toMatchObject({ loggedIn: false, currentUser: undefined })
})

test.each([undefined, '', 'null'])('with the stored token %s nothing is asked', async (token) => {
  if (token !== undefined) stored.set('accessToken', token)
  expect(await userService.fetchUserInfo()).toBeNull()
  expect(await userService.fetchInviteInfo()).toBeNull()
  expect(request).not.toHaveBeenCalled()
})
