import { resizeImageBytes } from '#/lib/resizeImageBytes.ts'
import { apiPost } from '#/net/http.ts'
import { needed, text } from '#/net/schema.ts'

/** Sends a picture that others will see, and returns the address under which the server keeps it. */
export async function uploadFileData(
  picture: File,
  fields: Record<string, string> = {},
  onSent?: (share: number) => void,
): Promise<string> {
  const form = fileForm(await withoutCameraData(picture))
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  return apiPost('/infra/file/upload', { body: form, data: needed(text), onSent })
}

/** Uploads a picture that the user has taken or chosen, and returns its address. */
export function uploadPicture(picture: File, onSent?: (share: number) => void): Promise<string> {
  return uploadFileData(picture, { uploadType: '1' }, onSent)
}

export function fileForm(file: File): FormData {
  const form = new FormData()
  form.append('file', file)
  return form
}

/** A camera writes into a JPEG where and when it was taken. Drawn anew, the picture says nothing but what it shows. */
async function withoutCameraData(picture: File): Promise<File> {
  const [first, second] = new Uint8Array(await picture.slice(0, 2).arrayBuffer())
  const isJpeg = first === 0xff && second === 0xd8
  if (!isJpeg) return picture
  const drawn = await resizeImageBytes(picture, Infinity, Infinity)
  return new File([drawn], picture.name, { type: drawn.type })
}
