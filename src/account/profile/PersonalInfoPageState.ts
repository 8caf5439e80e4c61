import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { notifyUserRefresh } from '#/store/notifiers.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Who the user is, and whether somebody has invited them. */
export class PersonalInfoPageState {
  readonly invite = new LoadedValue(userService.fetchInviteInfo)

  start() {
    void userService.loadCurrentUser().catch(() => {})
    void this.invite.refresh()
  }

  get inviterText() {
    const { value, failure } = this.invite
    if (!value) return failure && '点击重试'
    return value.spreadUid === 0 ? '未绑定' : '已绑定'
  }

  async bindInviter() {
    const { value } = this.invite
    if (!value) return void this.invite.retry()
    if (value.spreadUid !== 0) return showToast('邀请码已绑定')
    if ((await pushNamedRoute('/spreadPage')) !== true) return
    this.invite.value = { ...value, spreadUid: 1 }
    notifyUserRefresh()
  }
}
