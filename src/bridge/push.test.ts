/*
 * Checks which page a notification puts on top of the navigator's stack, and when the phone gets a
 * user's alias. The console lines of the pretended phone show the alias calls, and fake timers
 * stand in for the wait.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { CurrentUser } from '#/store/currentUser.ts'
import { type PushPayload, routePushNotification, setupPush } from './push.ts'

const info = vi.spyOn(console, 'info')

beforeEach(() => {
  vi.useFakeTimers()
  info.mockReset()
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
})
afterEach(() => void vi.useRealTimers())

// The first text holds both 下单奖励 and 新的店铺订单; the earlier entry in `routes` wins. Without a match,
// `/orderList` opens with no page given.
test.each<[PushPayload, string, object]>([
  [{ alert: '下单奖励：新的店铺订单' }, '/moneyList', {}],
  [{ alert: '小明成为你的银星用户' }, '/fans', {}],
  [{ aps: { alert: '邀请新用户成功' } }, '/fans', {}],
  [{ alert: '', aps: { alert: { body: '你有新的店铺订单' } } }, '/orderList', { page: 3 }],
  [{ alert: '订单已结算' }, '/orderList', {}],
  [{}, '/orderList', {}],
])('the notification %j opens %s', (payload, name, args) => {
  routePushNotification(payload)
  expect(navigatorContext.top).toMatchObject({ name, args })
})

test('a user is named ten seconds after they have come', async () => {
  const aliases = () =>
    info.mock.calls.filter(([call]) => call === 'phone: Push.setAlias').map(([, options]) => options)
  // The second call must not bind the aliases again, or the user would be named twice.
  await setupPush()
  await setupPush()
  // Without a user no timer starts, so this minute doesn't count towards the ten seconds.
  await vi.advanceTimersByTimeAsync(60_000)
  appGlobals.currentUser = { id: 7 } as CurrentUser
  await vi.advanceTimersByTimeAsync(9_999)
  expect(aliases()).toEqual([])
  await vi.advanceTimersByTimeAsync(1)
  expect(aliases()).toEqual([{ alias: 'uid7' }])
})
