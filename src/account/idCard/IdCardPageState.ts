import { App } from '@capacitor/app'
import { makeAutoObservable, observableRef } from 'mobx'
import { confirmOpenCameraPermission } from '#/actions/permissions/cameraPermission.ts'
import { openAppSettingsPage } from '#/bridge/phoneSettings.ts'

/** The camera on the back, as sharp as small print needs it. */
const wanted = { facingMode: 'environment', width: { ideal: 3840 }, height: { ideal: 2160 } }

export class IdCardPageState {
  camera: MediaStream | undefined
  /** There is no camera, or the user does not allow it. */
  isMissing = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this, { camera: observableRef })
  }

  async start() {
    const failure = await this.openCamera()
    const isForbidden = failure instanceof DOMException && failure.name === 'NotAllowedError'
    if (!isForbidden || this.#closed.aborted || !(await confirmOpenCameraPermission())) return
    const listener = await App.addListener('resume', () => {
      void listener.remove()
      if (!this.#closed.aborted) void this.openCamera()
    })
    await openAppSettingsPage()
  }

  /** Returns the error when the camera can't be opened. */
  private async openCamera(): Promise<unknown> {
    try {
      const camera = await navigator.mediaDevices.getUserMedia({ video: wanted })
      const stop = () => {
        for (const track of camera.getTracks()) track.stop()
      }
      if (this.#closed.aborted) return stop()
      this.#closed.addEventListener('abort', stop)
      this.camera = camera
      this.isMissing = false
    } catch (error) {
      this.isMissing = true
      return error
    }
  }
}
