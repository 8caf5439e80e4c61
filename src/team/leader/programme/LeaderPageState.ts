import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { leaderService } from '#/services/team/LeaderService.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showSnackText } from '#/ui/showToast.tsx'
import type { LeaderStanding } from './leaderProgress.ts'

export class LeaderPageState {
  /** All of it or nothing: who may apply follows from all three replies. */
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
    const question = '确认提交团长申请？提交后将等待后台审核。'
    if (!(await showTipConfirmDialog(question, { title: '申请团长', confirmText: '确认申请' }))) return
    const tell = (text: string) => showSnackText(this.#closed, text, 4000)
    const isSent = await askServer(() => leaderService.submitLeaderApply({}), { refusal: '申请失败', tell })
    if (this.#closed.aborted) return
    if (isSent) {
      tell('申请提交成功，请等待审核')
      // Nobody can apply again before the server has told where they stand now.
      this.standing.value = undefined
    }
    // Also after a failure: the application may have arrived although its reply was lost.
    void this.standing.retry()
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
