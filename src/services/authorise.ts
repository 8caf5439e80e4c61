import { isNotBlank } from '#/net/format.ts'
import { setAuthToken } from '#/net/http.ts'
import { getAccessToken } from '#/store/preferences.ts'

/** Sends the stored token with the requests that follow and answers it, or "" when there is none. */
export async function authorise(): Promise<string> {
  const token = await getAccessToken()
  if (!isNotBlank(token)) return ''
  setAuthToken(token)
  return token
}
