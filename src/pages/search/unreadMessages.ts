import { makeAutoObservable } from 'mobx'
import { notifyMessageApi } from '#/services/NotifyMessageApi.ts'

const shortestPause = 5000

/** How many messages of the message centre wait for the user. All bells show the same. */
class UnreadMessages {
  count = 0
  private requestedAt = Number.NEGATIVE_INFINITY

  constructor() {
    makeAutoObservable<this, 'requestedAt'>(this, { requestedAt: false }, { autoBind: true })
  }

  async refresh() {
    if (Date.now() - this.requestedAt >= shortestPause) await this.refreshNow()
  }

  async refreshNow() {
    const requestedAt = Date.now()
    this.requestedAt = requestedAt
    const count = await notifyMessageApi.fetchUnreadMessageCount()
    if (requestedAt === this.requestedAt) this.count = count
  }
}

export const unreadMessages = new UnreadMessages()
