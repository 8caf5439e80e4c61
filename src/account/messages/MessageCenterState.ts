import { makeAutoObservable } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { openNotificationSettings } from '#/bridge/phoneSettings.ts'
import { areNotificationsEnabled } from '#/bridge/push.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type NotifyMessage, notifyMessageApi } from '#/services/account/NotifyMessageApi.ts'
import { refreshUnreadMessageCount } from '#/services/account/unreadMessages.ts'

/** A kind of messages. It shows at once; its news follow. */
export interface MessageCategory {
  name: string
  templateType: number
  news: LoadedValue<{ latest: NotifyMessage | undefined; unreadCount: number }>
}

export class MessageCenterState {
  readonly categories = new PagedListController<MessageCategory>(loadMessageCategories)
  /** The phone keeps the application's notifications to itself, and the user may want to know. */
  showPermissionBanner = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.categories.refresh()
    void this.checkNotificationPermission()
    onResume(this.#closed, () => this.showPermissionBanner && this.checkNotificationPermission())
    this.#closed.addEventListener('abort', () => void refreshUnreadMessageCount({ force: true }))
  }

  /** Brings previews and counts up to date; answers whether all came. */
  async refreshNews(): Promise<boolean> {
    if (this.categories.status !== 'ready') return this.categories.refresh()
    const loads = await Promise.all(this.categories.items.map(({ news }) => news.refresh()))
    return loads.every(Boolean)
  }

  async checkNotificationPermission() {
    this.showPermissionBanner = !(await areNotificationsEnabled())
  }

  async openNotificationSettings() {
    await openNotificationSettings()
    await this.checkNotificationPermission()
  }

  closePermissionBanner() {
    this.showPermissionBanner = false
  }
}

async function loadMessageCategories() {
  const types = await notifyMessageApi.fetchNotifyTemplateTypes()
  const items = types.map(({ label, value }) => ({
    name: label,
    templateType: value,
    news: new LoadedValue(() => loadNews(value)),
  }))
  for (const { news } of items) void news.refresh()
  return { items }
}

async function loadNews(templateType: number) {
  const [latest, unreadCount] = await Promise.all([
    notifyMessageApi.fetchLatestMessageByTemplate(templateType),
    notifyMessageApi.fetchUnreadCountByTemplate(templateType),
  ])
  return { latest, unreadCount }
}
