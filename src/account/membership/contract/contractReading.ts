import { makeAutoObservable } from 'mobx'
import { settings } from '#/settings.ts'
import { readPrefFlag, writePrefFlag } from '#/store/preferences.ts'

const key = 'SeenStatus'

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
    if (await readPrefFlag(key)) this.contractSeen = true
  }

  readOn(milliseconds: number) {
    this.countdown = Math.max(0, this.countdown - milliseconds)
  }

  finish() {
    this.contractSeen = true
    void writePrefFlag(key, true)
  }
}

export const contractReading = new ContractReading()
