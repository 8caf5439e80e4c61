import { reaction } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { aiChatService } from '#/services/assistant/AiChatService.ts'
import { aiPreference } from '../aiPreference.ts'

/** What the user can choose from. */
export class AiPreferencePageState {
  readonly personas = new LoadedValue(aiChatService.fetchAiPersonas)
  readonly butlerNames = new LoadedValue(aiChatService.fetchAiButlerNames)
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
  }

  start() {
    void this.personas.refresh()
    void this.butlerNames.refresh()
    // When a session ends, a preference that has not been loaded takes the place of the old one.
    reaction(
      () => aiPreference.kept,
      (kept) => void kept.refresh(),
      { signal: this.#closed, fireImmediately: true },
    )
  }
}
