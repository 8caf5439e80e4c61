import { observable, reaction } from 'mobx'
import { appGlobals } from '#/store/appGlobals.ts'
import { notifyMessageApi } from './NotifyMessageApi.ts'

/** How many messages of the message centre wait for the user. All bells show the same. */
export const unreadMessages = observable.box(0)

const shortestPause = 5000
let requestedAt = Number.NEGATIVE_INFINITY

reaction(
  () => appGlobals.userChanges,
  () => {
    unreadMessages.set(0)
    requestedAt = Number.NEGATIVE_INFINITY
  },
)

/** Reloads the count, at most every five seconds unless `force` is set. */
export async function refreshUnreadMessageCount({ force = false } = {}) {
  const now = Date.now()
  if (!force && now - requestedAt < shortestPause) return
  requestedAt = now
  const count = await notifyMessageApi.fetchUnreadMessageCount().catch(() => unreadMessages.get())
  if (requestedAt === now) unreadMessages.set(count)
}
