import { makeAutoObservable, reaction } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { pause, repeat } from '#/lib/timers.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { authorisations } from './authorisePlatform.ts'
import { answerForTap, askPlatformAuth } from './platformAuth.ts'
import { showPlatformAuthDialog } from './showPlatformAuthDialog.tsx'

/** The server learns of an authorisation a moment after the user. */
const authorisationDelay = 2000

/**
 * Knows for a page whether the user still has to authorise the operator on the platform of its goods. What
 * needs the answer waits for it: without the authorisation the user's rebate is lost.
 */
export class PlatformAuthMonitor {
  authMissing = false
  /** How often the platform's icon has shaken. */
  shakes = 0

  readonly platform: string
  readonly #closed: AbortSignal
  #answer: Promise<boolean> = Promise.resolve(false)

  constructor(platform: string, closed: AbortSignal) {
    this.platform = platform
    this.#closed = closed
    makeAutoObservable(this)
  }

  /** A guest is asked for nothing, so each login brings the question anew. */
  start() {
    this.checkPlatformAuth()
    this.checkAfter(() => appGlobals.loggedIn)
    this.checkAfter(() => authorisations.count, authorisationDelay)
    repeat(this.#closed, 3000, () => this.authMissing && this.shakes++)
  }

  private checkAfter(change: () => unknown, delay = 0) {
    reaction(change, () => this.checkPlatformAuth(delay), { signal: this.#closed })
  }

  private checkPlatformAuth(delay = 0): Promise<boolean> {
    const answer = pause(this.#closed, delay).then(() => askPlatformAuth(this.platform))
    this.#answer = answer
    void answer
      .catch(() => false)
      .then((isMissing) => {
        if (this.#answer === answer) this.authMissing = isMissing
      })
    return answer
  }

  /** For a tap that buys, also without the authorisation when the user prefers that. */
  async runBuyGate(buy: () => Promise<boolean>) {
    if (appGlobals.config.buyLogin === 0) await buy()
    else await this.runAuthorised(buy, buy)
  }

  /** Runs what needs a login and the authorisation, or asks for what is missing. After that the user taps again. */
  async runAuthorised(action: () => unknown, buyDirectly?: () => Promise<boolean>) {
    await ensureLoggedIn(async () => {
      const isMissing = await askServer(() => answerForTap(this.#answer, () => this.checkPlatformAuth()))
      if (isMissing) await this.showAuthDialog(buyDirectly)
      else if (isMissing === false) await action()
    })
  }

  async showAuthDialog(buyDirectly?: () => Promise<boolean>) {
    await showPlatformAuthDialog(this.platform, buyDirectly)
  }
}
