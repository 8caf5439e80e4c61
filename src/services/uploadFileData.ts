import { apiPost } from '#/net/http.ts'
import { needed, text } from '#/net/schema.ts'

/** Sends a form with a file and answers the address under which the server keeps it. */
export function uploadFileData(form: FormData, onSent?: (share: number) => void): Promise<string> {
  return apiPost('/infra/file/upload', { body: form, data: needed(text), onSent })
}
