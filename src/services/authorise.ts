import { isNotBlank } from '#/net/format.ts'
import { setAuthToken } from '#/net/http.ts'
import { getAccessToken } from '#/store/preferences.ts'

/** Sends the stored token with the requests that follow. Answers false when there is none. */
export async function authorise(): Promise<boolean> {
  const token = await getAccessToken()
  if (!isNotBlank(token)) return false
  setAuthToken(token)
  return true
}
