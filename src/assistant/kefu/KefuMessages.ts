import { makeAutoObservable } from 'mobx'
import { serverNow } from '#/lib/serverClock.ts'
import { type KefuMessage, senders } from '#/services/assistant/KefuService.ts'

export type MessageSendStatus = 'sending' | 'sent' | 'failed'

export interface ShownMessage extends KefuMessage {
  status: MessageSendStatus
  /** Of a message that the user has just sent: the server's time of it can't be earlier than this. */
  sentAfter?: number
}

/** By how much the clock of a phone may be wrong. */
const clockTolerance = 10 * 60_000

export const isMine = ({ senderType }: KefuMessage) => senderType === senders.user

/** What has been said, the oldest first. */
export class KefuMessages {
  list: ShownMessage[] = []
  #hasHistory = false

  constructor() {
    makeAutoObservable(this)
  }

  /** What the user says shows at once. */
  addOwn(contentType: number, content: string): ShownMessage {
    const own = { senderType: senders.user, readStatus: false, contentType, content, senderAvatar: '' }
    return this.insert(own, this.list.length, 'sending')
  }

  /** To be called before a message is sent: from then on the server may have it, even if no reply comes. */
  noteSending(message: ShownMessage) {
    const newest = this.list.findLast(({ createTime }) => createTime)?.createTime
    message.status = 'sending'
    message.readStatus = false
    message.sentAfter ??= newest?.getTime() ?? (this.#hasHistory ? 0 : serverNow() - clockTolerance)
  }

  /** What the agent says just now. */
  addReceived(message: KefuMessage) {
    if (this.find(message)) return
    this.insert(message, this.list.length)
    this.noteAnswers()
  }

  /** What the server has listed, the newest first. */
  addListed(messages: KefuMessage[]) {
    for (const message of [...messages].reverse()) {
      const shown = this.find(message) ?? this.findCopy(message)
      if (shown)
        Object.assign(shown, message, { status: 'sent', readStatus: shown.readStatus || message.readStatus })
      else this.insert(message, this.placeFor(message))
    }
    this.#hasHistory = true
    this.noteAnswers()
  }

  /** The agent has read what the server has. */
  markOwnRead(upTo = this.list.length) {
    for (const message of this.list.slice(0, upTo)) {
      if (isMine(message) && message.status !== 'failed') message.readStatus = true
    }
  }

  /** An agent who has answered, or has read a later message, has read all before it. */
  private noteAnswers() {
    const isSign = ({ senderType, readStatus }: KefuMessage) => readStatus || senderType === senders.agent
    this.markOwnRead(this.list.findLastIndex(isSign) + 1)
  }

  find({ id }: KefuMessage): ShownMessage | undefined {
    return id === undefined ? undefined : this.list.find((message) => String(message.id) === String(id))
  }

  /** The user's message as it has been shown since they wrote it. Of several alike, one that the server has confirmed. */
  private findCopy({ senderType, contentType, content, createTime }: KefuMessage) {
    if (senderType !== senders.user) return undefined
    const copies = this.list.filter(
      (message) =>
        message.id === undefined &&
        message.contentType === contentType &&
        message.content === content &&
        (createTime?.getTime() ?? 0) >= (message.sentAfter ?? Number.POSITIVE_INFINITY),
    )
    return copies.find(({ status }) => status === 'sent') ?? copies[0]
  }

  private placeFor({ createTime }: KefuMessage) {
    if (!createTime) return this.list.length
    return this.list.findLastIndex((message) => message.createTime && message.createTime <= createTime) + 1
  }

  private insert(message: KefuMessage, place: number, status: MessageSendStatus = 'sent'): ShownMessage {
    this.list.splice(place, 0, { ...message, status })
    return this.list[place] as ShownMessage
  }
}
