/*
 * Keeps which panel is open below the input bar and how many pictures are being uploaded. It also
 * takes a picture from the gallery to the server and hands on the address.
 */
import { makeAutoObservable } from 'mobx'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { kefuService } from '#/services/assistant/KefuService.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import { showToast } from '#/ui/showToast.tsx'

type Panel = 'emoji' | 'tools'

export class KefuInputBarState {
  /** What stands below the bar in place of the keyboard. */
  openPanel: Panel | undefined
  /** Pictures on their way to the server. */
  uploads = 0
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  toggleInputPanel(panel: Panel) {
    this.openPanel = this.openPanel === panel ? undefined : panel
  }

  closePanel() {
    this.openPanel = undefined
  }

  async pickAndSendPicture(send: (address: string) => void) {
    const picture = await pickImageFromSource('gallery', 80)
    // The page may close during each wait, so the signal is asked again after it.
    if (!picture || this.#closed.aborted) return
    this.uploads++
    try {
      const address = await kefuService.uploadChatFile(picture)
      if (this.#closed.aborted) return
      send(address)
      // An emoji panel opened during the upload stays.
      if (this.openPanel === 'tools') this.closePanel()
    } catch (error) {
      if (!this.#closed.aborted && !(await leadToLogin(error))) showToast('上传失败')
    } finally {
      // Runs after the early return too, so the count gets back to 0.
      this.uploads--
    }
  }
}
