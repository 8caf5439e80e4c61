/*
 * Holds the tab bar and the chosen tab of the main page, and starts the work that depends on them.
 * The start step publishes hooks in the shared store, then waits for a readable template,
 * publishes the tabs, opens a requested address and lastly checks the clipboard. The page's abort
 * signal ends the waiting and removes the tab hook.
 */
import { makeAutoObservable, observableRef, when } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { onResume } from '#/bridge/onResume.ts'
import { pause } from '#/lib/timers.ts'
import { openRequestedAddress } from '#/navigator/address.ts'
import { appLog } from '#/net/appLog.ts'
import { initAppData } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { ClipboardCheck } from './ClipboardCheck.ts'
import { readTabBar } from './tabBar.ts'

export class IndexPageState {
  /** As the template stood when the page opened: a newer one does not change the running bar. */
  tabBar = readTabBar(appGlobals.template)
  currentTab = 0
  readonly #closed: AbortSignal
  #clipboardCheck: ClipboardCheck | undefined

  constructor(closed: AbortSignal) {
    this.#closed = closed
    // The bar is tracked by reference: replacing it redraws, changing something inside it does
    // not.
    makeAutoObservable(this, { tabBar: observableRef })
  }

  start() {
    const selectTab = (index: number) => this.selectTab(index)
    appGlobals.tabSwitchHook = selectTab
    appGlobals.loginGate = ensureLoggedIn
    onResume(this.#closed, () => this.checkClipboardAtIndex())
    this.#closed.addEventListener('abort', () => {
      // A page opened later may have put its own hook here, so only this page's function is
      // removed.
      if (appGlobals.tabSwitchHook === selectTab) appGlobals.tabSwitchHook = undefined
    })
    this.initIndexTabs().catch((error) => appLog('index', error))
    // Once the first tab is drawn.
    requestIdleCallback(async () => (await import('./initOutsideSdks.ts')).initOutsideSdks(), {
      timeout: 3000,
    })
  }

  selectTab(index: number) {
    this.currentTab = index
  }

  private async initIndexTabs() {
    if (!appGlobals.hasStartData) void initAppData()
    await when(() => readTabBar(appGlobals.template) !== undefined, { signal: this.#closed })
    // A bar read at construction stays; only a page that opened without one takes it from the
    // template now.
    this.tabBar ??= readTabBar(appGlobals.template)
    appGlobals.tabs = this.tabBar?.items ?? []
    void openRequestedAddress()
    if (await pause(this.#closed, 600)) await this.checkClipboardAtIndex()
  }

  private async checkClipboardAtIndex() {
    const { ClipboardCheck } = await import('./ClipboardCheck.ts')
    // One instance serves the first check and each resume, so a declined text is not offered again
    // straight away.
    this.#clipboardCheck ??= new ClipboardCheck(this.#closed)
    this.#clipboardCheck.run().catch((error) => appLog('clipboard', error))
  }
}
