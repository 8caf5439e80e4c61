import { isRefusal } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** The `userChanges` of the user who last got no reply. What the server refuses them then may have been done before. */
let unanswered: number | undefined

/**
 * Sends a code as the user has typed or pasted it. Returns the code that the server has taken, or "" for an inviter who
 * is bound since an earlier try and may be another one.
 */
export async function sendInviteCode(key: 'parentCode' | 'changedCode', typed: string) {
  const code = typed.trim()
  if (!code) return void showToast('邀请码不能为空')
  return askServer(async () => {
    const user = appGlobals.userChanges
    try {
      await userService.updateUserInviteCodes({ [key]: code })
      return code
    } catch (error) {
      if (!isRefusal(error)) unanswered = user
      if (unanswered !== user || !(await isTaken(key, code))) throw error
      return key === 'parentCode' ? '' : code
    }
  })
}

async function isTaken(key: 'parentCode' | 'changedCode', code: string) {
  const { spreadUid, inviteCode } = await userService.fetchInviteInfo()
  return key === 'parentCode' ? spreadUid !== 0 : inviteCode === code
}
