/*
 * Holds the verification record and the form side by side, and derives from the record and a
 * restart flag which of them the page shows.
 */
import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { leaderService, reviewStatus } from '#/services/team/LeaderService.ts'
import { showToast } from '#/ui/showToast.tsx'
import { IdentityFormState } from './IdentityFormState.ts'
import { verification } from './identityPurposes.ts'

export class LeaderRealnameAuthPageState {
  readonly realnameRecord = new LoadedValue(leaderService.fetchLeaderRealnameAuth)
  readonly form: IdentityFormState
  /** After a refusal the user fills in the form again. */
  private isRestarted = false

  constructor(closed: AbortSignal) {
    this.form = new IdentityFormState(verification, closed)
    makeAutoObservable(this)
  }

  start() {
    void this.realnameRecord.refresh()
  }

  get asksForIdentity(): boolean {
    const { id, status } = this.realnameRecord.value ?? {}
    // Without a record id the form comes up. The flag counts only while the status is refused: a
    // reload that brings another status hides the form, even if the flag is still set.
    return id === undefined || (this.isRestarted && status === reviewStatus.refused)
  }

  restartLeaderRealnameAuth() {
    this.isRestarted = true
  }

  async submitLeaderRealnameForm() {
    const isTaken = await this.form.submit()
    // Nothing was sent, so there is no reason to reload the record.
    if (isTaken === undefined) return
    if (isTaken) {
      showToast(verification.done)
      this.isRestarted = false
      this.realnameRecord.value = undefined
    }
    // Also after a failure, since a form without a reply may have arrived.
    void this.realnameRecord.retry()
  }
}
