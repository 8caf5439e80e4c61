import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { notifyUserRefresh } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Who the user is, and whether somebody has invited them. */
export class PersonalInfoPageState {
  readonly invite = new LoadedValue(userService.fetchInviteInfo)

  start() {
    void userService.loadCurrentUser().catch(() => {})
    void this.invite.refresh()
  }

  /** Nothing until the server has told. */
  get inviterText() {
    const { value } = this.invite
    return value && (value.spreadUid === 0 ? '未绑定' : '已绑定')
  }

  async bindInviter() {
    this.invite.value ??= await askServer(userService.fetchInviteInfo)
    const invite = this.invite.value
    if (!invite) return
    if (invite.spreadUid !== 0) return showToast('邀请码已绑定')
    if ((await pushNamedRoute('/spreadPage')) !== true) return
    this.invite.value = { ...invite, spreadUid: 1 }
    notifyUserRefresh()
  }
}
