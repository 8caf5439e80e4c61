import { makeAutoObservable, observableRef, when } from 'mobx'
import { readDailyPopupShown } from '#/actions/links/dailyPopup.ts'
import { showActivityPopupDialog } from '#/actions/links/showActivityPopupDialog.tsx'
import { pause } from '#/lib/timers.ts'
import type { Entry } from '#/navigator/Entry.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { appLog } from '#/net/appLog.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { type ActivityPopup, contentService } from '#/services/ContentService.ts'
import { isPrivacyAgreed } from '#/store/privacyConsent.ts'

const shakeDelay = 3000

/** Fetches a picture of the server ahead and returns whether there is one. */
async function canLoadPicture(address: string): Promise<boolean> {
  const picture = new Image()
  picture.src = absoluteImageUrl(address)
  return picture.decode().then(
    () => true,
    () => false,
  )
}

async function offerUpdate() {
  const { checkAppUpdate } = await import('#/actions/update/checkAppUpdate.tsx')
  await checkAppUpdate()
}

/** What the home tab does beside its page: activities, each on top of the page once a day, one after the other. */
export class HomeTabState {
  activityPopups: ActivityPopup[] = []
  /** By the id of an activity: its popup is on screen or about to be, so its icon is not. */
  hiddenIcons = new Set<number>()
  /** By the id of an activity: how often its icon has been shaken. */
  shakes = new Map<number, number>()
  isTabShown = true
  readonly #closed: AbortSignal
  readonly #entry: Entry
  #loading: AbortController | undefined

  constructor(closed: AbortSignal, entry: Entry) {
    this.#closed = closed
    this.#entry = entry
    makeAutoObservable(this, { activityPopups: observableRef })
  }

  /** Runs again with each pull. */
  start() {
    this.#loading?.abort()
    this.#loading = new AbortController()
    const signal = AbortSignal.any([this.#closed, this.#loading.signal])
    for (const load of [() => this.showActivityPopups(), contentService.fetchAppShare, offerUpdate]) {
      keepTrying<unknown>(load, signal).catch((error) => appLog('home', error))
    }
  }

  get activityIcons() {
    return this.activityPopups.filter(({ id, img }) => img !== 'null' && !this.hiddenIcons.has(id))
  }

  async showActivityPopups() {
    const [popups, privacyAgreed] = await Promise.all([
      contentService.fetchActivityPopups(),
      isPrivacyAgreed(),
    ])
    const shownToday = await Promise.all(popups.map(readDailyPopupShown))
    if (this.#closed.aborted) return
    this.activityPopups = popups
    const pictures = popups.map(({ img }) => canLoadPicture(img))
    popups.forEach((popup, index) => {
      const isWaiting = this.hiddenIcons.has(popup.id)
      // Those before it open first, however long their pictures take.
      const hasPicture = Promise.all(pictures.slice(0, index + 1)).then((loaded) => loaded[index])
      if (privacyAgreed && !shownToday[index] && !isWaiting)
        void this.showActivityPopupAfterDelay(popup, 1000, hasPicture)
      if (popup.isBeat === 1) void this.scheduleShakeToggle(popup)
    })
  }

  async showActivityPopupAfterDelay(popup: ActivityPopup, delay: number, hasPicture?: Promise<unknown>) {
    this.hiddenIcons.add(popup.id)
    const isWanted = delay === 0 || ((await hasPicture) && (await this.hasSettled(delay)))
    if (isWanted) await showActivityPopupDialog(popup)
    this.hiddenIcons.delete(popup.id)
  }

  /** Waits until the home tab has the screen to itself, and a moment longer. */
  private async hasSettled(delay: number): Promise<boolean> {
    while (!this.#closed.aborted) {
      await when(() => this.isInSight, { signal: this.#closed }).catch(() => undefined)
      if ((await pause(this.#closed, delay)) && this.isInSight) return true
    }
    return false
  }

  private get isInSight() {
    return this.isTabShown && navigatorContext.top === this.#entry
  }

  private async scheduleShakeToggle({ id }: ActivityPopup) {
    if (await pause(this.#closed, shakeDelay)) this.shakes.set(id, (this.shakes.get(id) ?? 0) + 1)
  }
}
