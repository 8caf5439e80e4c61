import { apiClient, type Reply } from '#/net/http.ts'
import { authorise } from './authorise.ts'

/** How long an upload may stand still before it counts as failed. */
const patience = 6000

/**
 * Sends a form with a file. Answers the address under which the server keeps the file, or "" when
 * the upload failed. `onProgress` hears how much has been sent, from 0 to 1.
 */
export async function uploadFileData(form: FormData, onProgress?: (sent: number) => void): Promise<string> {
  await authorise()
  const standstill = new AbortController()
  let timer = setTimeout(() => standstill.abort(), patience)
  try {
    const reply = await apiClient.post<Reply<string> | undefined>('/infra/file/upload', form, {
      timeout: 0,
      signal: standstill.signal,
      onUploadProgress({ progress = 0 }) {
        clearTimeout(timer)
        timer = setTimeout(() => standstill.abort(), patience)
        onProgress?.(progress)
      },
    })
    return String(reply.data?.data ?? '')
  } catch {
    return ''
  } finally {
    clearTimeout(timer)
  }
}
