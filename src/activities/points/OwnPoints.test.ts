/*
 * Checks how `OwnPoints` tells a known 0 from an unknown number, with the request for the user
 * replaced by a mock.
 */
import { expect, test, vi } from 'vitest'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { OwnPoints } from './OwnPoints.ts'

test('a guest has 0 points, a user whose record has not arrived an unknown number', async () => {
  const load = vi.spyOn(userService, 'loadCurrentUser').mockResolvedValue(undefined)
  const points = new OwnPoints(new AbortController().signal)
  await points.refresh()
  expect(points.value).toBe(0)

  // The same instance has loaded before, so only the login state can turn its 0 into undefined.
  appGlobals.loggedIn = true
  load.mockRejectedValue(new RequestFailure())
  expect(points.value).toBeUndefined()
})
