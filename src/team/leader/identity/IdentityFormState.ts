import { makeAutoObservable, when } from 'mobx'
import { AddedPictures, type UploadedPicture } from '#/actions/upload/AddedPictures.ts'
import type { LeaderIdentityForm } from '#/services/team/LeaderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { IdentityPurpose } from './identityPurposes.ts'

interface IdentityField {
  key: 'realName' | 'idCard'
  label: string
  /** Placeholder of the field, and the error under it when it was left empty. */
  hint: string
}

export const identityFields: IdentityField[] = [
  { key: 'realName', label: '真实姓名', hint: '请输入真实姓名' },
  { key: 'idCard', label: '身份证号', hint: '请输入身份证号' },
]

interface IdPhoto {
  key: 'idCardFrontUrl' | 'idCardBackUrl' | 'idCardHandUrl'
  label: string
  /** Shown when the photo is missing. Optional photos have none. */
  missingText?: string
}

export const idPhotos: IdPhoto[] = [
  { key: 'idCardFrontUrl', label: '正面照', missingText: '请上传身份证正面照' },
  { key: 'idCardBackUrl', label: '反面照', missingText: '请上传身份证反面照' },
  { key: 'idCardHandUrl', label: '手持照(选填)' },
]

/** The form for the user's identity. After a failure it stays filled in. */
export class IdentityFormState {
  readonly texts = { realName: '', idCard: '' }
  /** The fields that were empty when the user last tried to send the form. */
  emptyFields: IdentityField['key'][] = []
  isSubmitting = false
  /** All pictures chosen for each photo; the last one counts. */
  readonly #photos: Record<IdPhoto['key'], AddedPictures>
  readonly #purpose: IdentityPurpose
  readonly #closed: AbortSignal

  constructor(purpose: IdentityPurpose, closed: AbortSignal) {
    this.#purpose = purpose
    this.#closed = closed
    this.#photos = {
      idCardFrontUrl: new AddedPictures(closed),
      idCardBackUrl: new AddedPictures(closed),
      idCardHandUrl: new AddedPictures(closed),
    }
    makeAutoObservable(this)
  }

  photoOf({ key }: IdPhoto): UploadedPicture | undefined {
    return this.#photos[key].all.at(-1)
  }

  pickAndUploadIdPhoto({ key }: IdPhoto) {
    return this.#photos[key].add()
  }

  private get uploadingPhotos(): UploadedPicture[] {
    return idPhotos
      .flatMap((photo) => this.photoOf(photo) ?? [])
      .filter(({ progress }) => progress !== undefined)
  }

  /** Returns true once the server has accepted the form, false after a failure, undefined if it was not sent. */
  async submit(): Promise<boolean | undefined> {
    if (this.isSubmitting || !this.isComplete()) return undefined
    this.isSubmitting = true
    try {
      const awaited = this.uploadingPhotos
      await when(() => this.uploadingPhotos.length === 0)
      // A failed upload has shown its own message. The user has to send the form again then.
      const hasFailed = awaited.some(({ url, progress }) => !url && progress === undefined)
      if (this.#closed.aborted || hasFailed || !this.isComplete()) return undefined
      const { send, refusal } = this.#purpose
      return (await askServer(() => send(this.filledIn), { refusal })) === true
    } finally {
      this.isSubmitting = false
    }
  }

  /** Shows the user what is missing. */
  private isComplete(): boolean {
    this.emptyFields = identityFields.map(({ key }) => key).filter((key) => !this.texts[key].trim())
    if (this.emptyFields.length > 0) return false
    const missing = idPhotos.find((photo) => photo.missingText && !this.photoOf(photo))
    if (missing?.missingText) showToast(missing.missingText)
    return !missing
  }

  private get filledIn(): LeaderIdentityForm {
    const [idCardFrontUrl = '', idCardBackUrl = '', idCardHandUrl] = idPhotos.map(
      (photo) => this.photoOf(photo)?.url,
    )
    return {
      realName: this.texts.realName.trim(),
      idCard: this.texts.idCard.trim(),
      idCardFrontUrl,
      idCardBackUrl,
      idCardHandUrl,
    }
  }
}
