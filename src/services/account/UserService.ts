import { apiGet, apiPut, clearAuthToken } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import { appGlobals, type CurrentUser } from '#/store/appGlobals.ts'
import { getAccessToken, removePref, writePrefString } from '#/store/preferences.ts'

export interface InviteInfo {
  /** The inviter bound to this user; 0: none. */
  spreadUid: number
  inviteCode: string
}

export const userService = {
  /**
   * The signed-in user, or nothing. A server that refuses the token ends the session, unless another
   * one was opened or this one closed meanwhile.
   */
  async fetchUserInfo(): Promise<Partial<CurrentUser> | null> {
    const token = await authorise()
    if (!token) return null
    const reply = await apiGet<Partial<CurrentUser>>('/tk/user/get')
    // A text in place of a reply, such as the page of a server that is being mended, refuses nothing.
    if (typeof reply?.code !== 'number' || token !== (await getAccessToken())) return null
    if (reply.code === 0) return reply.data ?? null
    void clearSession()
    return null
  },

  async loadCurrentUser() {
    const data = await userService.fetchUserInfo()
    const user = data && parseCurrentUser(data)
    if (!user) return
    appGlobals.currentUser = user
    appGlobals.loggedIn = true
  },

  async fetchInviteInfo(): Promise<InviteInfo | null> {
    if (!(await authorise())) return null
    const data = (await apiGet<Partial<InviteInfo>>('/tk/user/code'))?.data
    return { spreadUid: data?.spreadUid ?? 0, inviteCode: data?.inviteCode ?? '' }
  },

  /** `parentCode` binds an inviter, `changedCode` asks for a new code of one's own. */
  async updateUserInviteCodes(codes: { parentCode?: string; changedCode?: string }) {
    await authorise()
    const { parentCode = null, changedCode = null } = codes
    return apiPut('/tk/user/update', { parentCode, changedCode })
  },
}

const emptyUser: CurrentUser = {
  id: 0,
  nickname: '',
  avatar: '',
  mobile: '',
  realName: '',
  aliProfile: '',
  point: 0,
  isAgent: false,
}

/** An empty record is no user, and a value of the wrong type makes the whole record useless. */
function parseCurrentUser(data: Partial<CurrentUser>): CurrentUser | undefined {
  const present = Object.entries(data).filter(([, value]) => value !== null)
  const user: CurrentUser = { ...emptyUser, ...Object.fromEntries(present) }
  const keys = Object.keys(emptyUser) as (keyof CurrentUser)[]
  const isSound = keys.every((key) => typeof user[key] === typeof emptyUser[key])
  return present.length > 0 && isSound ? user : undefined
}

export async function saveSession(accessToken: string, expiresTime: number) {
  appGlobals.loggedIn = true
  await writePrefString('accessToken', accessToken)
  await writePrefString('expiresTime', String(expiresTime))
  await userService.loadCurrentUser()
}

/** The flag and the header are gone before the first wait, for callers that do not wait. */
export async function clearSession() {
  appGlobals.loggedIn = false
  clearAuthToken()
  await removePref('accessToken')
  await removePref('expiresTime')
  appGlobals.currentUser = undefined
}
