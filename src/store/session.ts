import { isNotBlank } from '#/lib/texts.ts'
import { sendTokenOf } from '#/net/http.ts'
import { readPrefString, removePref, writePrefString } from './preferences.ts'

/** The preference that says that the user has read the contract for memberships. */
export const contractSeenKey = 'SeenStatus'

/** The preference that says whose session it is: the application may start only after that has ended. */
export const userIdKey = 'userId'

/** The token of the session, "" when there is none; undefined until the phone has been asked for it. */
let token: string | undefined

export async function getAccessToken(): Promise<string> {
  if (token !== undefined) return token
  const kept = await readPrefString('accessToken')
  // A login may have come meanwhile.
  token ??= isNotBlank(kept) ? kept : ''
  return token
}

sendTokenOf(getAccessToken)

/** Whether the session that a token has opened still goes on: a late reply to an earlier one changes nothing. */
export function isTokenPresent(earlier: string) {
  return earlier === token
}

/** Requests that begin after this carry the new token. */
export async function keepToken(accessToken: string, expiresTime: number) {
  token = accessToken
  await writePrefString('accessToken', accessToken)
  await writePrefString('expiresTime', String(expiresTime))
}

export async function forgetToken() {
  token = ''
  await removePref('accessToken')
  await removePref('expiresTime')
}
