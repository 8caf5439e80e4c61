import { makeAutoObservable } from 'mobx'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { leaderService, reviewStatus } from '#/services/team/LeaderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showRealNameAuthDialog } from '#/ui/dialogs/showRealNameAuthDialog.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showSnackText } from '#/ui/showToast.tsx'
import type { LeaderStanding } from './leaderProgress.ts'

export class LeaderPageState {
  /** Three replies that load together, since all decide whether the user may apply. */
  readonly standing = new LoadedValue(loadLeaderPage)
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.standing.refresh()
  }

  async confirmAndSubmitLeaderApply() {
    if (!(await this.checkRealName())) return
    const question = '确认提交团长申请？提交后将等待后台审核。'
    if (!(await showTipConfirmDialog(question, { title: '申请团长', confirmText: '确认申请', spends: true })))
      return
    const showMessage = (text: string) => showSnackText(this.#closed, text, 4000)
    const isSent = await askServer(() => leaderService.submitLeaderApply({}), {
      refusal: '申请失败',
      showFailure: showMessage,
    })
    if (this.#closed.aborted) return
    if (isSent) {
      showMessage('申请提交成功，请等待审核')
      // Hides the button until the new state has loaded, so that nobody applies twice.
      this.standing.value = undefined
    }
    // Also after a failure, since an application without a reply may have arrived.
    void this.standing.retry()
  }

  /** Returns whether the user's name is verified, if that is asked for; else leads them to where it is. */
  private async checkRealName(): Promise<boolean> {
    if (!this.standing.value?.applyCondition.requireRealnameAuth) return true
    const verification = await askServer(leaderService.fetchLeaderRealnameAuth)
    if (verification?.status === reviewStatus.passed) return true
    if (verification) {
      const openVerification = () => void pushNamedRoute('/leaderRealnameAuth')
      void showRealNameAuthDialog('需要通过实名认证后方可申请团长', '去认证', openVerification)
    }
    return false
  }
}

async function loadLeaderPage(): Promise<LeaderStanding> {
  const [applyCondition, myInfo, myApply] = await Promise.all([
    leaderService.fetchLeaderApplyCondition(),
    leaderService.fetchMyLeaderInfo(),
    leaderService.fetchMyLeaderApply(),
  ])
  return { applyCondition, myInfo, applyStatus: myApply?.status }
}
