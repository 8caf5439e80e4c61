import { observable } from 'mobx'
import { pickImageFromSource } from '#/bridge/pickImage.ts'
import { uploadPicture } from '#/services/uploadFileData.ts'
import { showToast } from '#/ui/showToast.tsx'

/** A picture that the user adds to a page. */
export interface UploadedPicture {
  /** Shows the picture while it is still on its way. */
  preview: string
  /** How much has been sent, from 0 to 1; nothing once it has arrived. */
  progress: number | undefined
  /** Where the server keeps it; "" until it has arrived. */
  url: string
}

/**
 * Lets the user choose a picture, adds it to the page's list and uploads it. One that fails leaves the
 * list again, whatever has been added since. `closed` is the signal of the page.
 */
export async function pickAndUploadPicture(pictures: UploadedPicture[], closed: AbortSignal) {
  const file = await pickImageFromSource('gallery')
  if (!file || closed.aborted) return
  const picture = observable<UploadedPicture>({ preview: URL.createObjectURL(file), progress: 0, url: '' })
  closed.addEventListener('abort', () => URL.revokeObjectURL(picture.preview))
  pictures.push(picture)
  const sent = uploadPicture(file, (share) => {
    picture.progress = share
  })
  picture.url = await sent.catch(() => '')
  picture.progress = undefined
  if (picture.url || closed.aborted) return
  const index = pictures.indexOf(picture)
  if (index < 0) return
  pictures.splice(index, 1)
  showToast('上传失败')
}

/** The addresses to send with the page's own request, in the order in which the pictures show. */
export function pictureUrls(pictures: UploadedPicture[]): string[] {
  return pictures.map((picture) => picture.url).filter(Boolean)
}
