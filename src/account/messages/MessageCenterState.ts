/*
 * Holds what the message centre shows: the kinds of messages, each with its latest message and
 * unread count, and a banner about blocked notifications. `start` loads the categories and checks
 * the permission; loading the categories in turn starts one summary for each. Later refreshes go
 * to the summaries alone. When the `closed` signal aborts, the application's unread count is
 * fetched anew.
 */
import { makeAutoObservable } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { openNotificationSettings } from '#/bridge/phoneSettings.ts'
import { areNotificationsEnabled } from '#/bridge/push.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type NotifyMessage, notifyMessageApi } from '#/services/account/NotifyMessageApi.ts'
import { refreshUnreadMessageCount } from '#/services/account/unreadMessages.ts'

/** A kind of messages. Its name shows at once, its summary once that has loaded. */
export interface MessageCategory {
  name: string
  templateType: number
  summary: LoadedValue<{ latest: NotifyMessage | undefined; unreadCount: number }>
}

export class MessageCenterState {
  readonly categories = new PagedListController<MessageCategory>(loadMessageCategories)
  /** Says that the phone blocks the application's notifications. */
  showPermissionBanner = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.categories.refresh()
    void this.checkNotificationPermission()
    // Checks again on resume only while the banner shows, so a banner that the user has closed
    // stays closed.
    onResume(this.#closed, () => this.showPermissionBanner && this.checkNotificationPermission())
    this.#closed.addEventListener('abort', () => void refreshUnreadMessageCount({ force: true }))
  }

  /** Reloads the previews and counts; returns whether all have loaded. */
  async refreshSummaries(): Promise<boolean> {
    // Loading the categories starts their summaries too, so nothing more is asked for here.
    if (this.categories.status !== 'ready') return this.categories.refresh()
    // Waits for markings under way, even ones that then fail; otherwise the server could still
    // count a message that has just been opened.
    await notifyMessageApi.whenMarked()
    const loads = await Promise.all(this.categories.items.map(({ summary }) => summary.refresh()))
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
    summary: new LoadedValue(() => loadSummary(value)),
  }))
  // Not awaited, so the categories can show without waiting for the slowest summary.
  for (const { summary } of items) void summary.refresh()
  return { items }
}

async function loadSummary(templateType: number) {
  // Both requests must succeed: if one fails, the summary fails as a whole and never pairs a new
  // message with a missing count.
  const [latest, unreadCount] = await Promise.all([
    notifyMessageApi.fetchLatestMessageByTemplate(templateType),
    notifyMessageApi.fetchUnreadCountByTemplate(templateType),
  ])
  return { latest, unreadCount }
}
