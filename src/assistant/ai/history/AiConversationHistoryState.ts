import { makeAutoObservable } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { type AiConversation, aiChatService } from '#/services/assistant/AiChatService.ts'
import { askServer } from '#/ui/askServer.ts'
import { aiChatStore } from '../AiChatStore.ts'

/** The user's conversations with the assistant. */
export class AiConversationHistoryState {
  readonly conversations = new PagedListController(aiChatService.fetchAiConversationPage, {
    keyOf: ({ id }) => id,
  })
  searchText = ''

  constructor() {
    makeAutoObservable(this)
  }

  start() {
    void this.conversations.refresh()
  }

  /** Those of the loaded conversations that fit the search. */
  get found() {
    const wanted = this.searchText.toLowerCase()
    return this.conversations.items.filter(({ name }) => name.toLowerCase().includes(wanted))
  }

  async delete({ id }: AiConversation) {
    const { conversations } = this
    const isSame = (other: AiConversation) => other.id === id
    const isDeleted = await askServer(() => aiChatService.removeAiConversation(id), {
      beforeReason: '删除失败',
    })
    if (isDeleted) conversations.remove(isSame)
    // Without a reply it may be gone all the same.
    else await conversations.refresh()
    if (!conversations.items.some(isSame)) await aiChatStore.leave(id)
  }
}
