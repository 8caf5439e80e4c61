/*
 * Keeps the assistant's data fresh while a page is open and passes on questions that come from
 * elsewhere. A login, a returning network, a resumed app and a timer all lead to the same `load`,
 * which does nothing for guests.
 */
import { reaction } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { repeat } from '#/lib/timers.ts'
import { onConnected } from '#/net/onConnected.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { aiChatStore } from './AiChatStore.ts'

/** How often the conversation and the preference are asked for again until they are there. */
const tryEvery = 10_000

export class AiAssistantPageState {
  readonly #closed: AbortSignal
  readonly #initialMessage: string

  constructor(closed: AbortSignal, initialMessage = '') {
    this.#closed = closed
    this.#initialMessage = initialMessage
  }

  start() {
    const closed = this.#closed
    const load = () => {
      if (appGlobals.loggedIn) aiChatStore.load()
    }
    reaction(() => appGlobals.loggedIn, load, { signal: closed, fireImmediately: true })
    // `onConnected` starts listening right here; what it returns is called when the page closes.
    closed.addEventListener('abort', onConnected(load))
    onResume(closed, load)
    repeat(closed, tryEvery, () => {
      if (!aiChatStore.isLoaded && !document.hidden) load()
    })
    if (this.#initialMessage) void aiChatStore.ask(this.#initialMessage)
    reaction(() => appGlobals.pendingAiMessage, askPending, { signal: closed, fireImmediately: true })
  }
}

/** Another page has left a question for the assistant. */
function askPending(question: string) {
  if (!question) return
  // Emptied before asking, so that the same question can be left again later and still counts as a
  // change. The reaction to the empty text stops at the check above.
  appGlobals.pendingAiMessage = ''
  void aiChatStore.ask(question)
}
