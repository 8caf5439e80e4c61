/*
 * Holds the invitation status behind the personal details page and runs the binding of an inviter.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Who the user is, and whether somebody has invited them. */
export class PersonalInfoPageState {
  readonly invite = new LoadedValue(userService.fetchInviteInfo)

  start() {
    // The result is not used here and a failure is swallowed, so it cannot disturb the invitation
    // load.
    void userService.loadCurrentUser().catch(() => {})
    void this.invite.refresh()
  }

  get inviterText() {
    const { value, failure } = this.invite
    if (!value) return failure ? '点击重试' : ''
    return value.spreadUid === 0 ? '未绑定' : '已绑定'
  }

  async bindInviter() {
    const { invite } = this
    if (!invite.value) {
      // Read before refresh, which may change it. After a failure the tap only reloads; during a
      // first load it waits and then goes on to bind.
      const isRetry = invite.failure !== undefined
      if (!(await invite.refresh())) showToast(invite.failure?.text ?? '')
      else if (!isRetry) await this.bindInviter()
    } else if (invite.value.spreadUid !== 0) {
      showToast('邀请码已绑定')
    } else if ((await pushNamedRoute('/spreadPage')) === true) {
      // Any spreadUid other than 0 counts as bound, so 1 switches the text to 已绑定 without another
      // request.
      invite.settle({ ...invite.value, spreadUid: 1 })
      userRefreshNotifier.notify()
    } else {
      // The reply to a binding may have been lost.
      void invite.refresh()
    }
  }
}
