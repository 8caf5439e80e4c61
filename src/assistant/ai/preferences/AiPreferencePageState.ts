import { LoadedValue } from '#/net/LoadedValue.ts'
import { aiChatService } from '#/services/assistant/AiChatService.ts'
import { aiPreference } from '../aiPreference.ts'

/** What the user can choose from. */
export class AiPreferencePageState {
  readonly personas = new LoadedValue(aiChatService.fetchAiPersonas)
  readonly butlerNames = new LoadedValue(aiChatService.fetchAiButlerNames)

  start() {
    for (const loaded of [aiPreference.kept, this.personas, this.butlerNames]) void loaded.refresh()
  }
}
