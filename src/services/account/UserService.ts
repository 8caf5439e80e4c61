import { removePushAlias } from '#/bridge/push.ts'
import { sharedLoad } from '#/lib/sharedLoad.ts'
import { apiDelete, apiGet, apiPost, apiPut, onUnknownUser } from '#/net/http.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { hasReplied, isRefusal, isRetryable, loginMissingFailure } from '#/net/RequestFailure.ts'
import { field, flag, id, listOf, maybe, publicName, type Read, readId, record, text } from '#/net/schema.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { type CurrentUser, currentUser } from '#/store/currentUser.ts'
import { memberGroup } from '#/store/memberships.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { readPrefString, removePref, writePrefString } from '#/store/preferences.ts'
import {
  contractSeenKey,
  forgetToken,
  getAccessToken,
  isTokenPresent,
  keepToken,
  userIdKey,
} from '#/store/session.ts'
import { fileForm } from '../uploadFileData.ts'
import { SessionLoad } from './SessionLoad.ts'
import { type CardSide, cardPhoto, cardSides, faceCheck, userCard } from './userCard.ts'

const inviteInfo = record({
  /** The inviter bound to this user; 0: none. */
  spreadUid: id,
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

/** The server takes long to read a card or to write a contract. */
const readingTime = 30_000

/** One field of the profile; `name` is the legal name. */
export type ProfileChange = { avatar: string } | { nickname: string } | { name: string }

const userLoad = new SessionLoad(
  () => apiGet('/tk/user/get', { data: maybe(currentUser), needsSuccess: true }),
  (user) => {
    if (!user) return
    appGlobals.currentUser = user
    appGlobals.loggedIn = true
    void writePrefString(userIdKey, String(user.id))
  },
)

/** Why the server has ended the last session. */
let lastRefusal: unknown

async function loadUser(): Promise<CurrentUser | undefined> {
  const token = await getAccessToken()
  try {
    return await userLoad.run()
  } catch (error) {
    if (isRetryable(error)) throw error
    lastRefusal = error
    await noteFormerUser(token)
    if (isTokenPresent(token)) await clearSession()
    return undefined
  }
}

/** For a session that is about to end in any other way than by a logout. */
async function noteFormerUser(token: string) {
  const userId = readId(await readPrefString(userIdKey))
  if (isTokenPresent(token)) appGlobals.formerUser ??= userId || 'unknown'
}

export const userService = {
  /**
   * Loads the signed-in user. If the server refuses the token, the session ends, unless it has been closed or
   * replaced meanwhile. Returns the user if the server tells of them.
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

  /** If the reply is lost, the end of the session shows that the account is gone. It may not have ended before. */
  async deleteUserAccount() {
    await userService.loadCurrentUser()
    if (!(await getAccessToken())) throw loginMissingFailure()
    try {
      await apiDelete('/tk/user/delete')
    } catch (error) {
      if (hasReplied(error)) throw error
      await userService.loadCurrentUser()
      if (await getAccessToken()) throw error
    }
  },

  /** Whether a WeChat account is bound to the user's. */
  async hasSocialUser(): Promise<boolean> {
    const account = await apiGet('/member/social-user/get', { query: { type: 32 }, data: maybe(record({})) })
    return account !== undefined
  },

  /** The papers of the user with this `uid`, else those of the signed-in user. */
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

  /** The server puts the signature into the contract. */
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

let sessionCheck: Promise<unknown> | undefined

/** After a reply that says that nobody is signed in: finds out whether the session has really ended. */
export function checkSession(): Promise<unknown> {
  sessionCheck ??= new Promise((nextTask) => setTimeout(nextTask))
    .then(userService.loadCurrentUser)
    .finally(() => {
      sessionCheck = undefined
    })
  return sessionCheck
}

// The server can end a session while the application runs, and any reply may be the first to say so.
onUnknownUser(() => checkSession().catch(() => {}))

/**
 * Shows a change once the server has made it. If the reply is lost, the user is loaded again to see whether it has.
 */
async function changeCurrentUser(request: Promise<void>, change: Partial<CurrentUser>) {
  try {
    await request
  } catch (error) {
    if (!isRefusal(error)) userService.loadCurrentUser().catch(() => {})
    throw error
  }
  userLoad.dropRunning()
  if (appGlobals.currentUser) appGlobals.currentUser = { ...appGlobals.currentUser, ...change }
  userRefreshNotifier.notify()
}

/**
 * Logs the user in, or fails when the server then refuses them. If their record doesn't come at the second try either,
 * it is asked for in the background.
 */
export async function saveSession(accessToken: string, expiresTime: number) {
  const replaced = await getAccessToken()
  if (replaced) await noteFormerUser(replaced)
  const { formerUser } = appGlobals
  const kept = keepToken(accessToken, expiresTime)
  forgetUser()
  appGlobals.loggedIn = true
  await kept
  await userService
    .loadCurrentUser()
    .catch(userService.loadCurrentUser)
    .catch(() => void keepTrying(userService.loadCurrentUser).catch(() => {}))
  if (await getAccessToken()) return
  // A session that has never begun has no former user.
  appGlobals.formerUser = formerUser
  throw lastRefusal
}

/**
 * Ends the session and forgets its user. The token and `loggedIn` are reset before the first `await`, for callers
 * that don't wait.
 */
export async function clearSession() {
  const forgotten = forgetToken()
  forgetUser()
  void removePushAlias()
  await forgotten
}

/**
 * Call it after the token has changed, since open pages reload when `loggedIn` changes. Changing `userChanges` first
 * clears the data that these pages share.
 */
function forgetUser() {
  appGlobals.userChanges++
  appGlobals.loggedIn = false
  appGlobals.currentUser = undefined
  appGlobals.currentBrokerageUserRecord = undefined
  void removePref(contractSeenKey)
  void removePref(userIdKey)
}
