import { makeAutoObservable, observableShallow } from 'mobx'
import { aiChatService, type ConversationId } from '#/services/assistant/AiChatService.ts'
import type { AiMessage } from '#/services/assistant/aiMessage.ts'
import { Answer } from './Answer.ts'
import { type Message, Question } from './messages.ts'

/** One talk with the assistant. A new one begins on the server with its first question. */
export class Conversation {
  /** `latest`: the one that the user had last, whose id is not known yet. */
  id: ConversationId | 'latest' | undefined
  messages: Message[] = []
  private beginning: Promise<ConversationId> | undefined

  constructor(id?: ConversationId | 'latest') {
    this.id = id
    makeAutoObservable<this, 'beginning'>(this, { messages: observableShallow, beginning: false })
  }

  /** The server knows it, and we know which it is. */
  get hasBegun() {
    return this.id !== undefined && this.id !== 'latest'
  }

  /** Two questions that come at once begin the same one. */
  async begin(): Promise<ConversationId> {
    if (this.hasBegun) return this.id as ConversationId
    this.beginning ??= aiChatService.createAiConversation().finally(() => {
      this.beginning = undefined
    })
    const id = await this.beginning
    this.id = id
    return id
  }

  add(...messages: Message[]) {
    this.messages.push(...messages)
  }

  /** Answers false when the message is gone. */
  replace(message: Message, ...successors: Message[]): boolean {
    const place = this.messages.indexOf(message)
    if (place < 0) return false
    this.messages.splice(place, 1, ...successors)
    return true
  }

  /** It has turned out which one is the latest: all of it stands above what has been asked meanwhile. */
  resume(id: ConversationId, kept: AiMessage[]) {
    if (this.id !== 'latest' || this.beginning) return
    this.id = id
    const asked = this.messages
    this.messages = []
    this.update(kept)
    this.add(...asked)
  }

  /** Takes what the server has kept. What it does not hold yet stays, and each message keeps its place. */
  update(kept: AiMessage[]) {
    const known = new Set<Message>()
    const messages = this.messages.slice()
    let place = 0
    let question: Question | undefined
    for (const entry of kept) {
      const own = messages.find((message) => !known.has(message) && isSame(message, entry, question))
      const message = own ?? messageFrom(entry, question)
      if (own?.kind === 'answer') own.complete(entry)
      if (!own) messages.splice(place, 0, message)
      if (message.kind === 'question') question = message
      known.add(message)
      place = messages.indexOf(message) + 1
    }
    this.messages = messages
  }
}

/** An answer that broke off before its id came is the one to the same question. */
function isSame(message: Message, kept: AiMessage, question: Question | undefined) {
  if (kept.isQuestion) return message.kind === 'question' && message.text === kept.content
  if (message.kind !== 'answer') return false
  const { id } = message.reply
  return id === undefined ? message.question === question : id === kept.id
}

function messageFrom(kept: AiMessage, question: Question | undefined): Question | Answer {
  if (kept.isQuestion) return new Question(kept.content)
  const answer = new Answer(question)
  answer.breakOff('')
  answer.complete(kept)
  return answer
}
