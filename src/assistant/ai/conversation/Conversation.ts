import { makeAutoObservable, observableRef, observableShallow } from 'mobx'
import { askForPosition } from '#/actions/permissions/userPosition.ts'
import { appLog } from '#/net/appLog.ts'
import { asFailure, hasReplied, isLoginMissing, isRefusal, RequestFailure } from '#/net/RequestFailure.ts'
import { aiChatService, type ConversationId } from '#/services/assistant/AiChatService.ts'
import { getLocationOrSaved, saveLocationAndCity } from '#/services/location.ts'
import { aiPreference } from '../aiPreference.ts'
import { Answer } from './Answer.ts'
import { ConversationRecord } from './ConversationRecord.ts'
import { isLost } from './isLost.ts'
import { mergeKept } from './mergeKept.ts'
import { type Message, Notice, PositionRequest, Question } from './messages.ts'

const localLifeKeywords =
  /美团|附近|外卖|到店|周边|吃喝|餐厅|团购|好吃的|好玩的|按摩|酒店|民宿|理发|美甲|洗车|电影票|本地|美食/

/** Whether the answer depends on where the user is. */
const isLocalLifeQuery = (question: string) => localLifeKeywords.test(question)

/** Why the question was not even sent. */
function notCreated(error: unknown) {
  const refusal = hasReplied(error) ? error : undefined
  return new RequestFailure(refusal?.reason || '创建对话失败', refusal?.code)
}

/** One conversation with the assistant. The server creates it with the first question. */
export class Conversation {
  messages: Message[] = []
  /** Why nothing can be shown of what has been said. */
  failure: RequestFailure | undefined
  private refreshing: Promise<boolean> | undefined
  /** The latest conversation could not be loaded: the user can begin another while that is tried again. */
  private canBegin = false
  readonly #record: ConversationRecord
  /** Ends with the session of the user. */
  readonly #session: AbortSignal

  constructor(session: AbortSignal, id?: ConversationId | 'latest') {
    this.#session = session
    this.#record = new ConversationRecord(id)
    makeAutoObservable<this, 'refreshing'>(this, { messages: observableShallow, refreshing: observableRef })
  }

  get id() {
    return this.#record.id
  }

  /** Earlier messages may still arrive, so that the greeting can't be shown yet. */
  get isOpening() {
    const { messages, canBegin, id, refreshing } = this
    return messages.length === 0 && !canBegin && id !== undefined && refreshing !== undefined
  }

  /** The last question, as long as nothing of an answer has come or only a login is missing. */
  get unanswered(): Question | undefined {
    const last = this.messages.at(-1)
    if (last?.kind === 'positionRequest') return last.question
    return last?.kind === 'answer' && (last.isThinking || isLoginMissing(last.failure))
      ? last.question
      : undefined
  }

  /** Loads what the server has kept, and returns whether it came. If not, all stays as it is. */
  refresh(): Promise<boolean> {
    this.refreshing ??= this.takeKept()
      .then(() => {
        this.failure = undefined
        return true
      })
      .catch((error) => {
        appLog('assistant', error)
        if (this.#record.hasBegun) this.failure = asFailure(error)
        else this.canBegin = true
        return false
      })
      .finally(() => {
        this.refreshing = undefined
      })
    return this.refreshing
  }

  async ask(text: string) {
    const last = this.messages.at(-1)
    // The second of two quick taps.
    if (last?.kind === 'answer' && last.isThinking && last.question?.text === text) return
    const question = new Question(text)
    const answer = new Answer(question)
    this.messages.push(question, answer)
    if (isLocalLifeQuery(text)) question.position = await getLocationOrSaved()
    if (question.position === null) this.replace(answer, new PositionRequest(question))
    else await this.receive(answer)
  }

  /** Asks again after an answer has broken off, unless the server turns out to have the whole of it. */
  async askAgain(answer: Answer) {
    // What was on its way before the question was asked doesn't know of it.
    const refresh = async () => {
      await this.refreshing
      return this.refresh()
    }
    if (answer.failure || (await isLost(answer, refresh, this.#session))) await this.receive(answer)
  }

  /** Asks a question that has waited for the user's position; if they don't share it, without. */
  async sharePosition(request: PositionRequest) {
    const { question } = request
    const answer = new Answer(question)
    // A second tap finds the request gone.
    if (!this.replace(request, answer)) return
    const position = await askForPosition('/aiAssistantPage', '是否允许获取您的定位信息用于搜索附近商家？')
    if (position) void saveLocationAndCity(position)
    question.position = position
    const notice = position
      ? '已获取定位，正在为您搜索附近...'
      : '未获取到定位信息，您可以手动输入城市名或换个关键词试试~'
    this.replace(answer, new Notice(notice), answer)
    await this.receive(answer)
  }

  private async receive(answer: Answer) {
    answer.begin()
    try {
      const conversationId = await this.begin()
      await aiPreference.settle(this.#session)
      const { text: content = '', position } = answer.question ?? {}
      const question = { conversationId, content, useContext: aiPreference.memoryEnabled, ...position }
      for await (const part of aiChatService.streamAiChatMessage(question, this.#session)) answer.add(part)
      answer.end()
    } catch (error) {
      if (!this.#record.hasBegun) return answer.breakOff(notCreated(error))
      // A fault without a reason may be the gateway's, and behind it the answer is written all the same.
      answer.breakOff(hasReplied(error) && (error.reason || isRefusal(error)) ? error : undefined)
    }
  }

  private async begin(): Promise<ConversationId> {
    if (!this.#record.hasBegun) await this.refreshing
    this.#session.throwIfAborted()
    const id = await this.#record.begin()
    this.#session.throwIfAborted()
    return id
  }

  private async takeKept() {
    const isLatest = this.id === 'latest'
    const kept = await this.#record.fetchMessages()
    if (!kept) return
    // All of the latest one stands above what has been asked meanwhile.
    this.messages = isLatest ? [...mergeKept([], kept), ...this.messages] : mergeKept(this.messages, kept)
    for (const message of this.messages) {
      // The application may have been closed while the server was writing.
      if (message.kind === 'answer' && message.state === 'broken' && message.isBeingWritten)
        void isLost(message, () => this.refresh(), this.#session).then((lost) => lost && message.breakOff())
    }
  }

  /** Returns false when the message is gone. */
  private replace(message: Message, ...successors: Message[]): boolean {
    const place = this.messages.indexOf(message)
    if (place >= 0) this.messages.splice(place, 1, ...successors)
    return place >= 0
  }
}
