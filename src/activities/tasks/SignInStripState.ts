/*
 * Keeps the summary of the present cycle and the list of rewards, and derives the days from the
 * summary. A sign-in starts by itself in beginDay or from a tap through onDayTap and signIn. When
 * the server accepts it, both ways pass through countToday, which edits the local summary so that
 * the days recompute without another load.
 */
import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isLoginMissing, isRefusal } from '#/net/RequestFailure.ts'
import { type SignInSummary, signInApi } from '#/services/activities/SignInApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { showPointsReward } from './showPointsReward.tsx'
import { type SignInDay, signInDays } from './signInDays.ts'

/** The present cycle of daily sign-ins. */
export class SignInStripState {
  readonly summary = new LoadedValue(loadSummary)
  readonly #rewards = new LoadedValue(signInApi.fetchSignInConfigList)

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  get days(): SignInDay[] {
    return this.summary.value ? signInDays(this.summary.value) : []
  }

  reload() {
    // Not awaited: the result of reload tells about the summary alone.
    void this.#rewards.refresh()
    return this.summary.refresh()
  }

  /** Opening the page signs the user in. On a second visit the server refuses, which shows no message. */
  async beginDay() {
    const { value } = this.summary
    // A summary left from yesterday still says todaySignIn, and countToday would then skip the new
    // day. Clearing it first lets 3 days become 4.
    if (value) this.summary.value = { ...value, todaySignIn: false }
    if (!(await getAccessToken())) return
    const { top } = navigatorContext
    try {
      const { point } = await signInApi.createSignInRecord()
      this.countToday()
      if (navigatorContext.top === top) showPointsReward(point)
    } catch (error) {
      // A refusal ends here without a notification. Other failures go on to notify, since the
      // sign-in may have reached the server.
      if (isRefusal(error)) return
    }
    userRefreshNotifier.notify()
  }

  async signIn() {
    const signIn = await askServer(signInApi.createSignInRecord)
    if (signIn) {
      this.countToday()
      showPointsReward(signIn.point)
    }
    // Without a reply, or on another phone, the user may have signed in all the same.
    userRefreshNotifier.notify()
  }

  private countToday() {
    const { value } = this.summary
    // The check on todaySignIn keeps one day from being counted twice; without a loaded summary
    // there is nothing to count on.
    if (value && !value.todaySignIn) {
      this.summary.value = { ...value, todaySignIn: true, continuousDay: value.continuousDay + 1 }
    }
  }

  onDayTap(index: number) {
    return ensureLoggedIn(() => {
      if (this.days[index]?.isToday) return this.signIn()
      // Rewards are matched by position, so index 2 reads the third entry. Until the list has
      // loaded, a tap shows nothing.
      const reward = this.#rewards.value?.[index]
      if (reward) showToast(`连续签到${reward.day}天，可获得${reward.point}${appGlobals.pointsAlias}`)
    })
  }
}

const openDays: SignInSummary = { continuousDay: 0, todaySignIn: false }

/** A guest sees a cycle that has not begun. */
async function loadSummary(): Promise<SignInSummary> {
  try {
    return await signInApi.fetchSignInSummary()
  } catch (error) {
    if (isLoginMissing(error)) return openDays
    // Other failures must stay failures, or they would look like a cycle with no days reached.
    throw error
  }
}
