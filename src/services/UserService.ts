import { apiGet, apiPut, clearAuthToken } from '#/net/http.ts'
import { appGlobals, type CurrentUser } from '#/store/appGlobals.ts'
import { removePref, writePrefString } from '#/store/preferences.ts'
import { authorise } from './authorise.ts'

export interface InviteInfo {
  /** The inviter bound to this user; 0: none. */
  spreadUid: number
  inviteCode: string
}

export const userService = {
  /** The signed-in user, or nothing. A server that refuses the token ends the session. */
  async fetchUserInfo(): Promise<Partial<CurrentUser> | null> {
    if (!(await authorise())) return null
    const reply = await apiGet<Partial<CurrentUser>>('/tk/user/get')
    if (reply && reply.code !== 0) void clearSession()
    return reply?.data ?? null
  },

  async loadCurrentUser() {
    const user = await userService.fetchUserInfo()
    if (!user || Object.keys(user).length === 0) return
    appGlobals.currentUser = parseCurrentUser(user)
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

export const refreshUserInfo = userService.loadCurrentUser

function parseCurrentUser(data: Partial<CurrentUser>): CurrentUser {
  return {
    id: data.id ?? 0,
    nickname: data.nickname ?? '',
    avatar: data.avatar ?? '',
    mobile: data.mobile ?? '',
    realName: data.realName ?? '',
    aliProfile: data.aliProfile ?? '',
    point: data.point ?? 0,
    isAgent: data.isAgent ?? false,
  }
}

export async function saveSession(accessToken: string, expiresTime: number) {
  appGlobals.loggedIn = true
  await writePrefString('accessToken', accessToken)
  await writePrefString('expiresTime', String(expiresTime))
  await refreshUserInfo()
}

/** The flag and the header are gone before the first wait, for callers that do not wait. */
export async function clearSession() {
  appGlobals.loggedIn = false
  clearAuthToken()
  await removePref('accessToken')
  await removePref('expiresTime')
  appGlobals.currentUser = undefined
}
