import { isRefusal } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** The `userChanges` of the user who last got no reply. What the server refuses them then may have been done before. */
let unanswered: number | undefined

/** Sends a code as the user has typed or pasted it. Returns the code when the server has taken it. */
export async function sendInviteCode(key: 'parentCode' | 'changedCode', typed: string) {
  const code = typed.trim()
  if (!code) return void showToast('邀请码不能为空')
  const send = async () => {
    try {
      await userService.updateUserInviteCodes({ [key]: code })
    } catch (error) {
      if (!isRefusal(error)) unanswered = appGlobals.userChanges
      if (unanswered !== appGlobals.userChanges || !(await isTaken(key, code))) throw error
    }
  }
  return (await askServer(send)) && code
}

async function isTaken(key: 'parentCode' | 'changedCode', code: string) {
  const { spreadUid, inviteCode } = await userService.fetchInviteInfo()
  return key === 'parentCode' ? spreadUid !== 0 : inviteCode === code
}
