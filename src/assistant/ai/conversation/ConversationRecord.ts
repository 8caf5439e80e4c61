import { makeAutoObservable } from 'mobx'
import { aiChatService, type ConversationId } from '#/services/assistant/AiChatService.ts'
import type { AiMessage } from '#/services/assistant/aiMessage.ts'

/** A conversation on the server. */
export class ConversationRecord {
  /** `latest`: the user's last conversation, whose id has not been loaded yet. */
  id: ConversationId | 'latest' | undefined
  #beginning: Promise<ConversationId> | undefined

  constructor(id: ConversationId | 'latest' | undefined) {
    this.id = id
    makeAutoObservable(this)
  }

  get hasBegun() {
    return this.id !== undefined && this.id !== 'latest'
  }

  /** Two questions that come at once begin the same conversation. */
  async begin(): Promise<ConversationId> {
    if (!this.hasBegun) {
      this.#beginning ??= aiChatService.createAiConversation().finally(() => {
        this.#beginning = undefined
      })
      this.id = await this.#beginning
    }
    return this.id as ConversationId
  }

  /** All messages on the server; undefined when a new conversation begins instead. */
  async fetchMessages(): Promise<AiMessage[] | undefined> {
    if (this.id === undefined) return undefined
    if (this.id !== 'latest') return aiChatService.fetchAiMessages(this.id)
    const [latest] = (await aiChatService.fetchAiConversationPage(1)).items
    const messages = latest ? await aiChatService.fetchAiMessages(latest.id) : []
    if (this.hasBegun || this.#beginning) return undefined
    this.id = latest?.id
    return messages
  }
}
