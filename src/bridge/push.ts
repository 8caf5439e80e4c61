import type { PluginListenerHandle } from '@capacitor/core'
import { reaction } from 'mobx'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { phonePlugin } from './phonePlugin.ts'

/** A notification as the phone delivers it: its text stands in one of two places. */
export interface PushPayload {
  alert?: string
  aps?: { alert?: string | { body?: string } }
}

interface PushPlugin {
  setup(options: { appKey: string; channel: string; production: boolean; debug: boolean }): Promise<void>
  /** Names the phone, so that the server can address its user. */
  setAlias(options: { alias: string }): Promise<void>
  deleteAlias(): Promise<void>
  requestAuthority(): Promise<void>
  /** Whether the phone shows the application's notifications. */
  areNotificationsEnabled(): Promise<{ value: boolean }>
  addListener(
    event: 'notificationOpened',
    listener: (payload: PushPayload) => void,
  ): Promise<PluginListenerHandle>
}

const done = () => {}

export const push = phonePlugin<PushPlugin>('Push', {
  setup: done,
  setAlias: done,
  deleteAlias: done,
  requestAuthority: done,
  areNotificationsEnabled: () => ({ value: true }),
})

/** A phone that can't say counts as one that shows them. */
export async function areNotificationsEnabled(): Promise<boolean> {
  return push.areNotificationsEnabled().then(
    ({ value }) => value,
    () => true,
  )
}

let listening: Promise<unknown> | undefined
let areAliasesBound = false

/** Runs when the application starts and after each login. */
export async function setupPush() {
  try {
    listening ??= push.addListener('notificationOpened', routePushNotification)
    await listening
  } catch (error) {
    listening = undefined
    appLog('push', error)
  }
  try {
    const appKey = appGlobals.config.jpushKey
    await push.setup({ appKey, channel: 'theChannel', production: true, debug: false })
    bindAliases()
    await push.requestAuthority()
  } catch (error) {
    appLog('push', error)
  }
}

/** Gives the push service the alias of each user, ten seconds after the login. */
function bindAliases() {
  if (areAliasesBound) return
  areAliasesBound = true
  const userId = () => appGlobals.currentUser?.id
  reaction(userId, (id) => id && setTimeout(bindPushAlias, 10_000), { fireImmediately: true })
}

async function bindPushAlias() {
  const user = appGlobals.currentUser
  if (!user?.id) return
  const alias = `uid${user.id}`
  try {
    await push.setAlias({ alias })
    appLog(`设置别名${alias}成功`)
  } catch (error) {
    appLog('极光初始化失败', error)
  }
}

/** The phone gets no more messages to a user who has logged out. */
export async function removePushAlias() {
  await push.deleteAlias().catch((error) => appLog('push', error))
}

/** The first text that a notification contains decides which page it is about. */
const routes: [text: string, route: string, args?: Record<string, unknown>][] = [
  ['下单奖励', '/moneyList'],
  ['成为你的银星用户', '/fans'],
  ['邀请新用户成功', '/fans'],
  ['新的店铺订单', '/orderList', { page: 3 }],
]

export function routePushNotification(payload: PushPayload) {
  const inner = payload.aps?.alert
  const text = payload.alert || (typeof inner === 'string' ? inner : inner?.body) || ''
  const [, route, args] = routes.find(([part]) => text.includes(part)) ?? ['', '/orderList']
  void pushAnyRoute(route, args)
}
