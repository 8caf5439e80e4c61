import { makeAutoObservable, observableRef } from 'mobx'
import { readDailyPopupShown } from '#/actions/links/dailyPopup.ts'
import { showActivityPopupDialog } from '#/actions/links/showActivityPopupDialog.tsx'
import { checkAppUpdate } from '#/actions/update/checkAppUpdate.tsx'
import { pause } from '#/navigator/usePageState.ts'
import { type ActivityPopup, contentService } from '#/services/ContentService.ts'
import { isPrivacyAgreed } from '#/store/privacyConsent.ts'

const shakeDelay = 3000

/** What the home tab does beside its page: activities, each on top of the page once a day. */
export class HomeTabState {
  activityPopups: ActivityPopup[] = []
  /** By the id of an activity: its popup is on screen or about to be, so its icon is not. */
  hiddenIcons = new Set<number>()
  /** By the id of an activity: how often its icon has been shaken. */
  shakes = new Map<number, number>()
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, { activityPopups: observableRef, closed: false })
  }

  start() {
    void this.showActivityPopups()
    void contentService.fetchAppShare()
    void checkAppUpdate()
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
    if (this.closed.aborted) return
    this.activityPopups = popups
    popups.forEach((popup, index) => {
      const isWaiting = this.hiddenIcons.has(popup.id)
      if (privacyAgreed && !shownToday[index] && !isWaiting) void this.showActivityPopupAfterDelay(popup)
      if (popup.isBeat === 1) void this.scheduleShakeToggle(popup)
    })
  }

  async showActivityPopupAfterDelay(popup: ActivityPopup, delay = 1000) {
    this.hiddenIcons.add(popup.id)
    if (delay === 0 || (await pause(this.closed, delay))) await showActivityPopupDialog(popup)
    this.hiddenIcons.delete(popup.id)
  }

  private async scheduleShakeToggle({ id }: ActivityPopup) {
    if (await pause(this.closed, shakeDelay)) this.shakes.set(id, (this.shakes.get(id) ?? 0) + 1)
  }
}
