import { makeAutoObservable, when } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type AiPreference, aiChatService } from '#/services/assistant/AiChatService.ts'
import { settings } from '#/settings.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

const unloaded = () => new LoadedValue(aiChatService.fetchAiPreference)

/** How the user wants the assistant to be. */
class OwnAiPreference {
  /** What the server keeps. Nothing stands in for it: that could be saved in its place. */
  kept = unloaded()

  constructor() {
    makeAutoObservable(this)
  }

  get butlerName() {
    return this.kept.value?.butlerName || settings.butlerName
  }

  get memoryEnabled() {
    return this.kept.value?.memoryEnabled ?? false
  }

  /** Waits until the preference has been loaded, or has failed to. */
  async settle(session: AbortSignal) {
    await when(() => this.kept.status !== 'loading', { signal: session })
  }

  /** The change applies from the next question on. */
  async saveAiPreferenceField(change: Partial<AiPreference>) {
    const { kept } = this
    const isSaved = await askServer(() => aiChatService.putAiPreference(change), { refusal: '保存失败' })
    if (isSaved) {
      if (kept.value) kept.value = { ...kept.value, ...change }
      showToast('保存成功')
    }
    // A change without a reply may have been made, and an earlier load would bring back what was before.
    void kept.refresh()
  }

  forget() {
    this.kept = unloaded()
  }
}

export const aiPreference = new OwnAiPreference()
