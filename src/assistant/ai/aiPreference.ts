import { makeAutoObservable } from 'mobx'
import { aiChatService } from '#/services/assistant/AiChatService.ts'
import { settings } from '#/settings.ts'

const defaults = { butlerName: settings.butlerName, memoryEnabled: false }

/** How the user wants the assistant to be. */
class AiPreference {
  butlerName = defaults.butlerName
  /** The assistant may remember earlier conversations. */
  memoryEnabled = defaults.memoryEnabled

  constructor() {
    makeAutoObservable(this)
  }

  /** `session` ends with that of the user. */
  async load(session: AbortSignal) {
    const { butlerName, memoryEnabled } = await aiChatService.fetchAiPreference()
    if (!session.aborted) this.take({ butlerName: butlerName || defaults.butlerName, memoryEnabled })
  }

  take(changes: Partial<typeof defaults>) {
    Object.assign(this, changes)
  }

  forget() {
    this.take(defaults)
  }
}

export const aiPreference = new AiPreference()
