import { makeAutoObservable, observableRef } from 'mobx'
import { serverNow } from '#/lib/serverClock.ts'
import type { RequestFailure } from '#/net/RequestFailure.ts'
import type { AiRating } from '#/services/assistant/AiChatService.ts'
import type { AiMessage, AiReply } from '#/services/assistant/aiMessage.ts'
import type { Question } from './messages.ts'

const nothingFound = '抱歉，未能获取到相关信息，请换个链接或关键词试试'

export const isEmptyReply = ({ content, productData, toolData }: AiReply) =>
  content === '' && productData.length === 0 && !toolData

/** The server stores an answer when it begins to write it, and leaves it empty until it is whole: for so long at most. */
const longestWriting = 60_000

/** What the assistant says to a question. It grows while it arrives, and what has arrived stays. */
export class Answer {
  readonly kind = 'answer'
  readonly question: Question | undefined
  /** Text, goods and tool result, as far as they have come. */
  reply: AiReply = { content: '', productData: [] }
  /** `sought`: it had broken off, and the server is asked for the whole. */
  state: 'coming' | 'sought' | 'whole' | 'broken' = 'coming'
  /** Why the server will not answer. Undefined when the answer got lost on its way. */
  failure: RequestFailure | undefined
  /** It has broken off here, but not on the server. */
  isBeingWritten = false
  /** What the user thinks of it, once they have said so. */
  rating: AiRating | undefined
  /** What has come belongs to an earlier attempt and gives way to the first part of this one. */
  private isStale = false

  constructor(question?: Question) {
    this.question = question
    makeAutoObservable(this, { question: false, reply: observableRef })
  }

  get isEmpty() {
    return isEmptyReply(this.reply)
  }

  /** Nothing of it is there yet. */
  get isThinking() {
    return this.state === 'sought' || (this.state === 'coming' && (this.isStale || this.isEmpty))
  }

  seek() {
    this.state = 'sought'
  }

  begin() {
    this.state = 'coming'
    this.isStale = !this.isEmpty
  }

  /** Of several lists of goods or tool results the first one counts. */
  add(part: AiReply) {
    const before = this.isStale ? undefined : this.reply
    this.isStale = false
    this.reply = {
      id: part.id ?? before?.id,
      content: (before?.content ?? '') + part.content,
      productData: before?.productData.length ? before.productData : part.productData,
      toolData: before?.toolData ?? part.toolData,
    }
  }

  end() {
    this.state = 'whole'
    if (this.isEmpty) this.reply = { ...this.reply, content: nothingFound }
  }

  breakOff(failure?: RequestFailure) {
    this.state = 'broken'
    this.failure = failure
  }

  /** Takes what the server has kept, where that is more than has arrived. */
  complete(kept: AiMessage) {
    if (this.state === 'coming') return
    const age = serverNow() - Number(kept.createTime)
    this.isBeingWritten = !this.failure && isEmptyReply(kept) && age < longestWriting
    const { id, content, productData, toolData } = this.reply
    const hasMore = kept.content.length > content.length || (this.isEmpty && !isEmptyReply(kept))
    if (hasMore) this.state = 'whole'
    this.reply = {
      id: id ?? kept.id,
      content: hasMore ? kept.content : content,
      productData: productData.length ? productData : kept.productData,
      toolData: toolData ?? kept.toolData,
    }
  }
}
