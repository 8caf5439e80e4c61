import { makeAutoObservable, observable } from 'mobx'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { uploadPicture } from '#/services/uploadFileData.ts'
import { leadToLogin } from '#/ui/leadToLogin.ts'
import { showToast } from '#/ui/showToast.tsx'

export interface UploadedPicture {
  /** Shows the picture while it uploads. */
  preview: string
  /** How much has been sent, from 0 to 1; undefined once it has arrived. */
  progress: number | undefined
  /** Where the server keeps it; "" until it has arrived. */
  url: string
}

/** The pictures that the user adds to a page. Each is uploaded at once. */
export class AddedPictures {
  readonly all: UploadedPicture[] = []
  readonly #closed: AbortSignal

  /** `closed` is the signal of the page. */
  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  get areUploading(): boolean {
    return this.all.some(({ progress }) => progress !== undefined)
  }

  /** To send with the page's own request, in the order in which the pictures show. */
  get urls(): string[] {
    return this.all.map(({ url }) => url).filter(Boolean)
  }

  /** Lets the user choose one. If its upload fails it leaves again, whatever has been added since. */
  async add() {
    const file = await pickImageFromSource('gallery')
    if (!file || this.#closed.aborted) return
    const picture = observable<UploadedPicture>({ preview: URL.createObjectURL(file), progress: 0, url: '' })
    this.#closed.addEventListener('abort', () => URL.revokeObjectURL(picture.preview))
    this.all.push(picture)
    try {
      picture.url = await uploadPicture(file, (share) => {
        picture.progress = share
      })
      picture.progress = undefined
    } catch (error) {
      // It leaves before it counts as over: a form that waits goes on at once.
      const isMissed = this.remove(picture) && !this.#closed.aborted
      picture.progress = undefined
      if (isMissed && !(await leadToLogin(error))) showToast('上传失败')
    }
  }

  /** Returns whether it was still there. */
  remove(picture: UploadedPicture): boolean {
    const index = this.all.indexOf(picture)
    if (index >= 0) this.all.splice(index, 1)
    return index >= 0
  }
}
