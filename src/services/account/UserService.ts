import * as v from 'valibot'
import { removePushAlias } from '#/bridge/push.ts'
import { apiDelete, apiGet, apiPost, apiPut, onUnknownUser } from '#/net/http.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { isRefusal, mayPass } from '#/net/RequestFailure.ts'
import { count, field, flag, listOf, maybe, publicName, type Read, record, text } from '#/net/schema.ts'
import { sharedLoad } from '#/net/sharedLoad.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { type CurrentUser, currentUser } from '#/store/currentUser.ts'
import { memberGroup } from '#/store/memberships.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { removePref } from '#/store/preferences.ts'
import { contractSeenKey, forgetToken, getAccessToken, isTokenPresent, keepToken } from '#/store/session.ts'
import { fileForm } from '../uploadFileData.ts'
import { SessionLoad } from './SessionLoad.ts'
import { type CardSide, cardPhoto, cardSides, faceCheck, userCard } from './userCard.ts'

const inviteInfo = record({
  /** The inviter bound to this user; 0: none. */
  spreadUid: count,
  inviteCode: text,
})

const inviter = maybe(record({ nickname: publicName }))

/** Whether and how the user may choose a code of their own. */
const codeRemark = record({
  /** The rules, as HTML. */
  remark: text,
  canChange: flag,
})

export type CodeRemark = Read<typeof codeRemark>

/** So long the server may take to read a card or to write a contract. */
const readingTime = 30_000

/** One field of the profile; `name` is the legal name. */
export type ProfileChange = { avatar: string } | { nickname: string } | { name: string }

/** An empty record does not say who the user is. */
const userOrNothing = v.optional(v.union([v.strictObject({}), currentUser]))

const userLoad = new SessionLoad(
  () => apiGet('/tk/user/get', { data: userOrNothing, needsSuccess: true }),
  (user) => {
    if (!user || !('id' in user)) return
    appGlobals.currentUser = user
    appGlobals.loggedIn = true
  },
)

async function loadUser() {
  const token = await getAccessToken()
  try {
    await userLoad.run()
  } catch (error) {
    if (mayPass(error)) throw error
    if (isTokenPresent(token)) await clearSession()
  }
}

export const userService = {
  /**
   * Brings the signed-in user. A server that refuses the token ends the session, unless another one was
   * opened or this one closed meanwhile.
   */
  loadCurrentUser: sharedLoad(loadUser),

  /** Changes the profile on the server and, once that has agreed, wherever it shows. */
  async updateMemberUser(change: ProfileChange) {
    const shown = 'name' in change ? { realName: change.name } : change
    await changeCurrentUser(apiPut('/member/user/update', { body: change }), shown)
  },

  /** `code` has been sent to the new number. */
  async updateUserMobile(mobile: string, code: string) {
    await changeCurrentUser(apiPut('/member/user/update-mobile', { body: { mobile, code } }), { mobile })
  },

  deleteUserAccount: () => apiDelete('/tk/user/delete'),

  /** Whether a WeChat account belongs to the user's. */
  async hasSocialUser(): Promise<boolean> {
    const account = await apiGet('/member/social-user/get', { query: { type: 32 }, data: maybe(record({})) })
    return Object.keys(account ?? {}).length > 0
  },

  /** Without `uid` that of the user. */
  fetchUserCard: (uid: number | null = null) => apiGet('/user/card', { query: { uid }, data: userCard }),

  /** The server turns a photo by `angle` before it reads it. */
  uploadUserCard: (photo: File, side: CardSide, angle: 0 | 270) =>
    apiPost('/user/card/upload', {
      agreesBySuccess: true,
      query: { type: cardSides[side], angle },
      body: fileForm(photo),
      data: cardPhoto,
      timeout: readingTime,
    }),

  /** The server makes the signed contract with it. */
  uploadSignature: (signature: File) =>
    apiPost('/user/card/upload', {
      agreesBySuccess: true,
      query: { type: 4, angle: 0 },
      body: fileForm(signature),
      timeout: readingTime,
    }),

  submitUserFace: (person: { certName: string; certNo: string; phone: string }) =>
    apiPost('/user/face', { body: person, data: faceCheck }),

  fetchUserLevelGrade: () => apiGet('/user/level/grade', { data: field('multiList', listOf(memberGroup)) }),

  fetchInviteInfo: () => apiGet('/tk/user/code', { data: inviteInfo }),

  /** Who has invited the user; without a name, nobody. */
  fetchParentUser: () => apiGet('/tk/user/parent', { data: inviter }),

  fetchCodeRemark: () =>
    apiGet('/tk/user/codeRemark', { data: codeRemark, forGuest: { remark: '', canChange: false } }),

  /** `parentCode` binds an inviter, `changedCode` asks for a new code of one's own. */
  updateUserInviteCodes(codes: { parentCode?: string; changedCode?: string }) {
    return apiPut('/tk/user/update', { body: { parentCode: null, changedCode: null, ...codes } })
  },
}

let sessionCheck: Promise<void> | undefined

/** After a reply that says that nobody is signed in: finds out whether the session has really ended. */
export function checkSession(): Promise<void> {
  sessionCheck ??= new Promise((nextTask) => setTimeout(nextTask))
    .then(userService.loadCurrentUser)
    .finally(() => {
      sessionCheck = undefined
    })
  return sessionCheck
}

// The server can end a session while the application runs, and any reply may be the first to say so.
onUnknownUser(() => checkSession().catch(() => {}))

/** A change whose reply is lost may have been made: the server is asked for what holds now. */
async function changeCurrentUser(request: Promise<void>, change: Partial<CurrentUser>) {
  try {
    await request
  } catch (error) {
    if (!isRefusal(error)) userService.loadCurrentUser().catch(() => {})
    throw error
  }
  userLoad.overtake()
  if (appGlobals.currentUser) appGlobals.currentUser = { ...appGlobals.currentUser, ...change }
  userRefreshNotifier.notify()
}

/** The user is logged in from now on; a record that does not arrive yet is asked for until it does. */
export async function saveSession(accessToken: string, expiresTime: number) {
  const kept = keepToken(accessToken, expiresTime)
  forgetUser()
  appGlobals.loggedIn = true
  await kept
  await userService
    .loadCurrentUser()
    .catch(() => void keepTrying(userService.loadCurrentUser).catch(() => {}))
}

/** Nothing of the user stays, whoever ended the session. The token and the flag are gone before the first wait, for callers that do not wait. */
export async function clearSession() {
  const forgotten = forgetToken()
  forgetUser()
  void removePushAlias()
  await forgotten
}

/** Runs once the token has changed, since open pages load anew with it. What they share is forgotten before that. */
function forgetUser() {
  appGlobals.userChanges++
  appGlobals.loggedIn = false
  appGlobals.formerUserId = appGlobals.currentUser?.id ?? appGlobals.formerUserId
  appGlobals.currentUser = undefined
  appGlobals.currentBrokerageUserRecord = undefined
  void removePref(contractSeenKey)
}
