import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { askForPosition } from '#/actions/permissions/userPosition.ts'
import { appLog } from '#/net/appLog.ts'
import { failureText, isRefusal } from '#/net/RequestFailure.ts'
import { aiChatService, type ConversationId } from '#/services/assistant/AiChatService.ts'
import { getLocationOrSaved, saveLocationAndCity } from '#/services/location.ts'
import { settings } from '#/settings.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Answer } from './Answer.ts'
import { Conversation } from './Conversation.ts'
import { isLocalLifeQuery } from './isLocalLifeQuery.ts'
import { Notice, PositionRequest, Question } from './messages.ts'

/**
 * The talk with the assistant, which its tab and its page share. It goes on while neither is in sight.
 * Whatever asks something, such as a chip under an answer, calls `aiChatStore.ask`.
 */
class AiChatStore {
  conversation = new Conversation('latest')
  /** What is being typed. */
  draft = ''
  butlerName = settings.butlerName
  /** The assistant may remember earlier conversations. */
  memoryEnabled = false
  /** The latest conversation is on its way. Questions wait for it, since they belong to it. */
  loading: Promise<void> | undefined
  /** Those that the user has left; answers may still come to them. */
  private earlier: Conversation[] = []
  /** Ends with the session of the user. */
  private session = new AbortController()

  constructor() {
    makeAutoObservable<this, 'earlier' | 'session'>(this, {
      conversation: observableRef,
      loading: observableRef,
      earlier: false,
      session: false,
    })
  }

  /** It may turn out that the user has talked with the assistant before. */
  get isOpening() {
    return this.loading !== undefined && this.conversation.id === 'latest'
  }

  /** For a user who has just become known, and for one who comes back to the assistant. */
  load(): Promise<void> {
    this.loading ??= this.loadAll().finally(() => {
      this.loading = undefined
    })
    return this.loading
  }

  /** Goes on with another conversation; without an id a new one begins with the next question. */
  async open(id?: ConversationId) {
    this.earlier.push(this.conversation)
    this.conversation = this.earlier.find((one) => id !== undefined && one.id === id) ?? new Conversation(id)
    await this.refresh(this.conversation)
  }

  /** Nothing of the user stays. */
  forget() {
    this.session.abort()
    this.session = new AbortController()
    this.loading = undefined
    this.earlier = []
    this.conversation = new Conversation('latest')
    this.draft = ''
    this.butlerName = settings.butlerName
    this.memoryEnabled = false
  }

  /** A guest logs in first, and then finds the question in the field. */
  async ask(text: string) {
    if (!text.trim()) return
    if (!appGlobals.loggedIn) this.draft = text
    await ensureLoggedIn(() => this.send(text))
  }

  /** For an answer that has broken off. The server may have kept the whole. */
  async askAgain(answer: Answer) {
    const { conversation } = this
    answer.seek()
    await this.refresh(conversation)
    if (answer.state === 'sought') await this.receive(conversation, answer)
  }

  /** For a question that waits because the user's position is not known. */
  async sharePosition(request: PositionRequest) {
    const { conversation } = this
    const { question } = request
    question.position = await askForPosition('/aiAssistantPage', '是否允许获取您的定位信息用于搜索附近商家？')
    if (question.position) void saveLocationAndCity(question.position)
    const notice = question.position
      ? '已获取定位，正在为您搜索附近...'
      : '未获取到定位信息，您可以手动输入城市名或换个关键词试试~'
    const answer = new Answer(question)
    if (conversation.replace(request, new Notice(notice), answer)) await this.receive(conversation, answer)
  }

  private async send(text: string) {
    if (this.draft === text) this.draft = ''
    const { conversation } = this
    const question = new Question(text)
    const answer = new Answer(question)
    conversation.add(question, answer)
    if (isLocalLifeQuery(text)) {
      question.position = (await getLocationOrSaved()) ?? undefined
      if (!question.position) {
        conversation.replace(answer, new PositionRequest(question))
        return
      }
    }
    await this.receive(conversation, answer)
  }

  private async receive(conversation: Conversation, answer: Answer) {
    const { signal } = this.session
    const { text = '', position } = answer.question ?? {}
    answer.begin()
    try {
      if (conversation.id === 'latest') await this.loading
      const conversationId = await conversation.begin()
      signal.throwIfAborted()
      const question = { conversationId, content: text, useContext: this.memoryEnabled, ...position }
      for await (const part of aiChatService.streamAiChatMessage(question, signal)) answer.add(part)
      answer.end()
    } catch (error) {
      if (signal.aborted) return
      const reason = conversation.hasBegun ? '' : '创建对话失败'
      answer.breakOff(isRefusal(error) ? failureText(error, reason) : reason)
    }
  }

  private async loadAll() {
    // The token of a login is in place a moment after the user counts as logged in.
    await null
    await Promise.all([this.loadPreference(), this.refresh(this.conversation)])
  }

  private async loadPreference() {
    const { signal } = this.session
    const preference = await aiChatService.fetchAiPreference().catch(() => undefined)
    if (!preference || signal.aborted) return
    this.butlerName = preference.butlerName || settings.butlerName
    this.memoryEnabled = preference.memoryEnabled ?? false
  }

  /** Brings what the server has kept. If that fails, all stays as it is. */
  private async refresh(conversation: Conversation) {
    try {
      if (conversation.id === 'latest') {
        const [latest] = (await aiChatService.fetchAiConversationPage(1)).items
        if (latest) conversation.resume(latest.id, await aiChatService.fetchAiMessages(latest.id))
      } else if (conversation.id !== undefined) {
        conversation.update(await aiChatService.fetchAiMessages(conversation.id))
      }
    } catch (error) {
      appLog('assistant', error)
    }
  }
}

export const aiChatStore = new AiChatStore()

reaction(
  () => appGlobals.loggedIn,
  (isLoggedIn) => {
    if (!isLoggedIn) aiChatStore.forget()
  },
)
