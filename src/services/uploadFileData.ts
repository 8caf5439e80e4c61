import { apiPost } from '#/net/http.ts'
import { needed, text } from '#/net/schema.ts'

/** Sends a form with a file and returns the address under which the server keeps it. */
export function uploadFileData(form: FormData, onSent?: (share: number) => void): Promise<string> {
  return apiPost('/infra/file/upload', { body: form, data: needed(text), onSent })
}

/** Uploads a picture that the user has taken or chosen, and returns its address. */
export function uploadPicture(picture: File, onSent?: (share: number) => void): Promise<string> {
  const form = fileForm(picture)
  form.append('uploadType', '1')
  return uploadFileData(form, onSent)
}

export function fileForm(file: File): FormData {
  const form = new FormData()
  form.append('file', file)
  return form
}
