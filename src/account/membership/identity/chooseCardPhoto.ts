import { ensureAlbumPermission } from '#/actions/permissions/albumPermission.ts'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { showChoiceSheet } from '#/ui/dialogs/showChoiceSheet.tsx'

export interface CardPhoto {
  file: File
  /** By how many degrees the server turns the photo. */
  angle: 0 | 270
}

/** Has the user take a photo of their identity card, or choose one. */
export function chooseCardPhoto(onChosen: (photo: CardPhoto) => void, closed: AbortSignal) {
  const sources = [undefined, takePhotoWithCamera, pickPhoto]
  showChoiceSheet(
    async (choice) => {
      const photo = await sources[choice]?.()
      if (photo && !closed.aborted) onChosen(photo)
    },
    ['拍照', '相册'],
  )
}

async function takePhotoWithCamera(): Promise<CardPhoto | undefined> {
  const photo = await pushNamedRoute('/idCard')
  return photo instanceof File ? { file: photo, angle: 270 } : undefined
}

async function pickPhoto(): Promise<CardPhoto | undefined> {
  if (!(await ensureAlbumPermission())) return undefined
  const file = await pickImageFromSource('gallery')
  return file && { file, angle: 0 }
}
