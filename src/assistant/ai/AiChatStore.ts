import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import type { ConversationId } from '#/services/assistant/AiChatService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { aiPreference } from './aiPreference.ts'
import { Conversation } from './conversation/Conversation.ts'

/**
 * The conversation with the assistant, which its tab and its page share. It goes on while neither is in sight. Every
 * view that asks something, such as a chip under an answer, calls `aiChatStore.ask`.
 */
class AiChatStore {
  /** What is being typed. */
  draft = ''
  conversation: Conversation
  /** Conversations that the user has left; answers may still arrive in them. */
  #earlier: Conversation[] = []
  /** Where it shows unless another page lies over it: its own page, and the index page while its tab is chosen. */
  #pages = new Set<Entry | undefined>()
  /** The question that a guest has tapped last, rather than typed. */
  #tapped = ''
  #session = new AbortController()

  constructor() {
    this.conversation = new Conversation(this.#session.signal, 'latest')
    makeAutoObservable(this, { conversation: observableRef })
  }

  get isLoaded() {
    return this.conversation.id !== 'latest' && aiPreference.kept.value !== undefined
  }

  /** Returns what to call once the view is closed. */
  noteView(page: Entry) {
    this.#pages.add(page)
    return () => void this.#pages.delete(page)
  }

  /** Called after a login, and when the user comes back to the assistant. */
  load() {
    void this.conversation.refresh()
    void aiPreference.kept.refresh()
  }

  /** A guest logs in first, and then finds the question in the field; of several that were tapped, the last one. */
  async ask(text: string) {
    if (!text.trim()) return
    const isTyped = this.draft === text
    const typed = isTyped ? '' : this.typed
    if (!appGlobals.loggedIn && !isTyped) {
      this.draft = typed
      this.#tapped = text
      this.putBack(text)
    }
    await ensureLoggedIn(() => {
      this.draft = typed
      this.#tapped = ''
      void this.conversation.ask(text)
    })
  }

  /** The draft without the question that was tapped last, as long as that is its first line. */
  private get typed() {
    const isFirst = `${this.draft}\n`.startsWith(`${this.#tapped}\n`)
    return this.draft.slice(isFirst ? this.#tapped.length : 0).trimStart()
  }

  /** For a session that has ended before the answer. Whoever has left the assistant finds no login over another page. */
  takeBack(question: string) {
    this.putBack(question)
    if (this.#pages.has(navigatorContext.topPage)) void ensureLoggedIn()
  }

  /** Into the field, before what the user has typed there meanwhile. */
  private putBack(question: string) {
    if (!this.draft.startsWith(question)) this.draft = `${question}\n${this.draft}`.trimEnd()
  }

  /** Goes on with another conversation; without an id a new one begins with the next question. */
  open(id?: ConversationId) {
    this.#earlier.push(this.conversation)
    this.conversation =
      this.#earlier.find((one) => id !== undefined && one.id === id) ??
      new Conversation(this.#session.signal, id)
    void this.conversation.refresh()
  }

  /** For a conversation that is gone: the next question begins a new one. */
  async leave(id: ConversationId) {
    const { conversation } = this
    if (conversation.id === 'latest') await conversation.refresh()
    if (this.conversation === conversation && conversation.id === id) this.open()
  }

  /** Nothing of the user stays but the draft. */
  forget() {
    this.#session.abort()
    this.#session = new AbortController()
    this.#earlier = []
    this.conversation = new Conversation(this.#session.signal, 'latest')
    aiPreference.forget()
  }
}

export const aiChatStore = new AiChatStore()

reaction(
  () => appGlobals.loggedIn,
  (isLoggedIn) => {
    if (isLoggedIn) return
    const { unanswered } = aiChatStore.conversation
    aiChatStore.forget()
    const hasLoggedOut = appGlobals.formerUser === undefined
    if (hasLoggedOut) aiChatStore.draft = ''
    else if (unanswered) aiChatStore.takeBack(unanswered.text)
  },
)

// Only the same user finds after the next login what they have typed.
reaction(
  () => appGlobals.formerUser,
  (formerUser, before) => {
    if (formerUser === undefined && before !== appGlobals.currentUser?.id) aiChatStore.draft = ''
  },
)
