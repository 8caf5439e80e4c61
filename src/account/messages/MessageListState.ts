/*
 * Loads the messages of one template type page by page and marks them as read, first on the server
 * and then in the list.
 */
import { observable } from 'mobx'
import { appLog } from '#/net/appLog.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type NotifyMessage, notifyMessageApi } from '#/services/account/NotifyMessageApi.ts'

export class MessageListState {
  readonly messages: PagedListController<NotifyMessage>

  constructor(templateType: number) {
    this.messages = new PagedListController(
      async (page) => {
        const { list, total } = await notifyMessageApi.fetchMessagePage(page, templateType)
        // Each message becomes observable, so that setting `readStatus` later renders its row
        // again.
        return { items: list.map((message) => observable(message)), total, pageSize: 20 }
      },
      { keyOf: ({ id }) => id },
    )
  }

  start() {
    void this.messages.refresh()
  }

  /** Removes the unread mark once the server has confirmed. After a failure, opening the message again retries it. */
  async markRead(message: NotifyMessage) {
    // A message that is already read costs no request when it is opened again.
    if (message.readStatus) return
    try {
      // The local edit comes after this await, so a failure leaves the message unread here too.
      await notifyMessageApi.markMessagesRead([message.id])
      this.messages.edit(message, (read) => Object.assign(read, { readStatus: true }))
    } catch (error) {
      appLog('markRead', error)
    }
  }
}
