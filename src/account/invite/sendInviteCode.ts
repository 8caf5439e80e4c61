import { userService } from '#/services/account/UserService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Sends a code as the user has typed or pasted it. Returns the code when the server has taken it. */
export async function sendInviteCode(key: 'parentCode' | 'changedCode', typed: string) {
  const code = typed.trim()
  if (!code) return void showToast('邀请码不能为空')
  const send = () => userService.updateUserInviteCodes({ [key]: code })
  return (await askServer(send)) && code
}
