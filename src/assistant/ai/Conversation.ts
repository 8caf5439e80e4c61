import { makeAutoObservable, observableRef, observableShallow } from 'mobx'
import { askForPosition } from '#/actions/permissions/userPosition.ts'
import { appLog } from '#/net/appLog.ts'
import { asksForLogin, failureText, hasReplied } from '#/net/RequestFailure.ts'
import { aiChatService, type ConversationId } from '#/services/assistant/AiChatService.ts'
import { getLocationOrSaved, saveLocationAndCity } from '#/services/location.ts'
import { Answer } from './Answer.ts'
import { aiPreference } from './aiPreference.ts'
import { isLocalLifeQuery } from './isLocalLifeQuery.ts'
import { isMissing } from './isMissing.ts'
import { mergeKept } from './mergeKept.ts'
import { type Message, Notice, PositionRequest, Question } from './messages.ts'

/** One talk with the assistant. A new one begins on the server with its first question. */
export class Conversation {
  /** `latest`: the one that the user had last; which that is has still to be heard. */
  id: ConversationId | 'latest' | undefined
  messages: Message[] = []
  /** Why nothing can be shown of what has been said, or "". */
  failure = ''
  private refreshing: Promise<boolean> | undefined
  private beginning: Promise<ConversationId> | undefined
  /** Ends with the session of the user. */
  private readonly session: AbortSignal

  constructor(session: AbortSignal, id?: ConversationId | 'latest') {
    this.session = session
    this.id = id
    makeAutoObservable<this, 'refreshing' | 'beginning' | 'session'>(this, {
      messages: observableShallow,
      refreshing: observableRef,
      beginning: false,
      session: false,
    })
  }

  /** It may turn out that much has been said. */
  get isOpening() {
    return this.messages.length === 0 && this.id !== undefined && this.refreshing !== undefined
  }

  /** The last question, when it has found the session ended. */
  get refusedForLogin(): Question | undefined {
    const last = this.messages.at(-1)
    return last?.kind === 'answer' && asksForLogin(last.failure) ? last.question : undefined
  }

  /** Brings what the server has kept, and answers whether it came. If not, all stays as it is. */
  refresh(): Promise<boolean> {
    this.refreshing ??= this.takeKept()
      .then(() => {
        this.fail('')
        return true
      })
      .catch((error) => {
        appLog('assistant', error)
        // Who has not opened a certain conversation can begin one.
        if (this.hasBegun) this.fail(failureText(error))
        return false
      })
      .finally(() => {
        this.refreshing = undefined
      })
    return this.refreshing
  }

  async ask(text: string) {
    const question = new Question(text)
    const answer = new Answer(question)
    this.messages.push(question, answer)
    if (isLocalLifeQuery(text)) question.position = await getLocationOrSaved()
    if (question.position === null) this.replace(answer, new PositionRequest(question))
    else await this.receive(answer)
  }

  /** For an answer that has broken off. Unless the server has refused it, it may have kept the whole. */
  async askAgain(answer: Answer) {
    if (answer.failure || (await this.isMissing(answer))) await this.receive(answer)
  }

  /** For a question that waits because it is not known where the user is. Without that it is asked all the same. */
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

  private isMissing(answer: Answer) {
    return isMissing(answer, () => this.refresh(), this.session)
  }

  private async receive(answer: Answer) {
    answer.begin()
    try {
      const conversationId = await this.begin()
      const { text: content = '', position } = answer.question ?? {}
      const question = { conversationId, content, useContext: aiPreference.memoryEnabled, ...position }
      for await (const part of aiChatService.streamAiChatMessage(question, this.session)) answer.add(part)
      answer.end()
    } catch (error) {
      const reason = this.hasBegun ? '' : '创建对话失败'
      answer.breakOff(hasReplied(error) ? failureText(error, reason) : reason)
    }
  }

  private get hasBegun() {
    return this.id !== undefined && this.id !== 'latest'
  }

  /** Two questions that come at once begin the same conversation. */
  private async begin(): Promise<ConversationId> {
    if (!this.hasBegun) await this.refreshing
    this.session.throwIfAborted()
    if (!this.hasBegun) {
      this.beginning ??= aiChatService.createAiConversation().finally(() => {
        this.beginning = undefined
      })
      this.id = await this.beginning
      this.session.throwIfAborted()
    }
    return this.id as ConversationId
  }

  private async takeKept() {
    // The token of a login is in place a moment after the user counts as logged in.
    await null
    if (this.id === 'latest') {
      const [latest] = (await aiChatService.fetchAiConversationPage(1)).items
      const kept = latest ? await aiChatService.fetchAiMessages(latest.id) : []
      if (this.beginning) return
      // All of it stands above what has been asked meanwhile.
      this.continue(latest?.id, [...mergeKept([], kept), ...this.messages])
    } else if (this.id !== undefined) {
      this.continue(this.id, mergeKept(this.messages, await aiChatService.fetchAiMessages(this.id)))
    }
  }

  private fail(failure: string) {
    this.failure = failure
  }

  private continue(id: ConversationId | undefined, messages: Message[]) {
    this.id = id
    this.messages = messages
    for (const answer of messages) {
      if (answer.kind !== 'answer' || answer.state !== 'broken' || !answer.isBeingWritten) continue
      // The application may have been closed meanwhile.
      void this.isMissing(answer).then((isMissing) => isMissing && answer.breakOff())
    }
  }

  /** Answers false when the message is gone. */
  private replace(message: Message, ...successors: Message[]): boolean {
    const place = this.messages.indexOf(message)
    if (place >= 0) this.messages.splice(place, 1, ...successors)
    return place >= 0
  }
}
