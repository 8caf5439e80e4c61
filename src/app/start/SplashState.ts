import { SplashScreen } from '@capacitor/splash-screen'
import { makeAutoObservable } from 'mobx'
import { forgetRequestedAddress } from '#/navigator/address.ts'
import { replaceRoute } from '#/navigator/stack.ts'
import { pause } from '#/navigator/usePageState.ts'
import { initAppData } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isPrivacyAgreed, loadBasicMode } from '#/store/privacyConsent.ts'

/** Loads the start data and passes the user through the privacy consent. */
export class SplashState {
  secondsLeft = 1
  private agreed = false
  private privacyDialogShown = false
  private isReplaced = false
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, { closed: false })
  }

  get ringShown() {
    return this.agreed && appGlobals.hasMainTemplate
  }

  get sloganShown() {
    return this.privacyDialogShown || (this.agreed && !appGlobals.hasMainTemplate)
  }

  start() {
    requestAnimationFrame(() => void SplashScreen.hide())
    void this.runStartSequence()
  }

  private async runStartSequence() {
    await initAppData()
    const [agreed, basicMode] = await Promise.all([isPrivacyAgreed(), loadBasicMode()])
    if (this.closed.aborted) return
    this.agreed = agreed
    if (agreed) await this.startSplashCountdown()
    else if (basicMode) this.replaceWithBasicHome()
    else await this.showPrivacyDialog()
  }

  private async startSplashCountdown() {
    if (!(await pause(this.closed, 500))) return
    this.secondsLeft = 0
    if (await pause(this.closed, 500)) this.replaceWithIndexPage()
  }

  private replaceWithBasicHome() {
    forgetRequestedAddress()
    replaceRoute('/basicHome')
  }

  /** The ring may run out while this page makes room after a tap. */
  replaceWithIndexPage() {
    if (this.isReplaced) return
    this.isReplaced = true
    replaceRoute('/index')
  }

  private async showPrivacyDialog() {
    this.privacyDialogShown = true
    const { askForPrivacyConsent } = await import('./askForPrivacyConsent.tsx')
    if (await askForPrivacyConsent()) this.replaceWithIndexPage()
  }
}
