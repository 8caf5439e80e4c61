import { makeAutoObservable, reaction } from 'mobx'
import { settings } from '#/settings.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { readPrefFlag, writePrefFlag } from '#/store/preferences.ts'
import { contractSeenKey } from '#/store/session.ts'

/** Whether the user has read what every member signs. Reading takes its time, which adds up over several openings. */
class ContractReading {
  contractSeen = false
  private countdown = settings.contractReadingTime

  constructor() {
    makeAutoObservable(this)
  }

  /** Milliseconds that are left to read. */
  get timeLeft(): number {
    return this.contractSeen ? 0 : this.countdown
  }

  async loadSeenStatus() {
    if (await readPrefFlag(contractSeenKey)) this.contractSeen = true
  }

  readOn(milliseconds: number) {
    this.countdown = Math.max(0, this.countdown - milliseconds)
  }

  forget() {
    this.contractSeen = false
    this.countdown = settings.contractReadingTime
  }

  finish() {
    this.contractSeen = true
    void writePrefFlag(contractSeenKey, true)
  }
}

export const contractReading = new ContractReading()

// The next user has to read the contract themselves.
reaction(
  () => appGlobals.userChanges,
  () => contractReading.forget(),
)
