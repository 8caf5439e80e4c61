/*
 * Loads the start data, reads the stored consent and basic mode, and then takes one of three ways:
 * the countdown and `/index`, `/basicHome`, or the consent dialog. The signal of the page is
 * looked at after the loading and again after the countdown, so that a page closed meanwhile
 * replaces no route there.
 */
import { makeAutoObservable } from 'mobx'
import { pause } from '#/lib/timers.ts'
import { forgetRequestedAddress } from '#/navigator/address.ts'
import { replaceRoute } from '#/navigator/stack.ts'
import { initAppData } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isPrivacyAgreed, loadBasicMode } from '#/store/privacyConsent.ts'
import { startSplashCountdown } from './startSplashCountdown.ts'

/** Loads the start data and passes the user through the privacy consent. */
export class SplashState {
  private agreed = false
  private privacyDialogShown = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  get sloganShown() {
    return this.privacyDialogShown || (this.agreed && !appGlobals.hasMainTemplate)
  }

  start() {
    void this.runStartSequence()
  }

  private async runStartSequence() {
    await initAppData()
    const [agreed, basicMode] = await Promise.all([isPrivacyAgreed(), loadBasicMode()])
    if (this.#closed.aborted) return
    this.agreed = agreed
    if (agreed) await this.countDown()
    else if (basicMode) this.replaceWithBasicHome()
    else await this.showPrivacyDialog()
  }

  private async countDown() {
    // With a template this joins the one shared countdown, which may have begun before this page;
    // otherwise the slogan stays for 1000 ms.
    await (appGlobals.hasMainTemplate ? startSplashCountdown() : pause(this.#closed, 1000))
    if (!this.#closed.aborted) replaceRoute('/index')
  }

  private replaceWithBasicHome() {
    forgetRequestedAddress()
    replaceRoute('/basicHome')
  }

  private async showPrivacyDialog() {
    // Set before the import, so that the slogan already shows while the dialog is being loaded.
    this.privacyDialogShown = true
    const { askForPrivacyConsent } = await import('./askForPrivacyConsent.tsx')
    if (await askForPrivacyConsent()) replaceRoute('/index')
  }
}
