import { reaction } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { onConnected } from '#/net/onConnected.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { aiChatStore } from './AiChatStore.ts'

export class AiAssistantPageState {
  private readonly closed: AbortSignal
  private readonly initialMessage: string

  constructor(closed: AbortSignal, initialMessage = '') {
    this.closed = closed
    this.initialMessage = initialMessage
  }

  start() {
    const { closed } = this
    const load = () => {
      if (appGlobals.loggedIn) aiChatStore.load()
    }
    reaction(() => appGlobals.loggedIn, load, { signal: closed, fireImmediately: true })
    closed.addEventListener('abort', onConnected(load))
    onResume(closed, load)
    if (this.initialMessage) void aiChatStore.ask(this.initialMessage)
    reaction(() => appGlobals.pendingAiMessage, askPending, { signal: closed, fireImmediately: true })
  }
}

/** Another page has left a question for the assistant. */
function askPending(question: string) {
  if (!question) return
  appGlobals.pendingAiMessage = ''
  void aiChatStore.ask(question)
}
