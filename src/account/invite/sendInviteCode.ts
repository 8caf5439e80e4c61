import { isRefusal } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** The last code without a reply, and its user's `userChanges`: the server may have taken it and refuse all others. */
let unanswered = { code: '', user: -1 }

/** Sends a code as the user has typed or pasted it. Returns the code that the server has taken, now or before. */
export async function sendInviteCode(key: 'parentCode' | 'changedCode', typed: string) {
  const code = typed.trim()
  if (!code) return void showToast('邀请码不能为空')
  return askServer(async () => {
    const user = appGlobals.userChanges
    try {
      await userService.updateUserInviteCodes({ [key]: code })
      return code
    } catch (error) {
      if (!isRefusal(error)) unanswered = { code, user }
      if (unanswered.user !== user || !(await isTaken(key, code))) throw error
      return key === 'parentCode' ? unanswered.code : code
    }
  })
}

async function isTaken(key: 'parentCode' | 'changedCode', code: string) {
  const { spreadUid, inviteCode } = await userService.fetchInviteInfo()
  return key === 'parentCode' ? spreadUid !== 0 : inviteCode === code
}
