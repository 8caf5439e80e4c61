import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { navigatorContext, pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { asksForLogin, failureText } from '#/net/RequestFailure.ts'
import { type SignInSummary, signInApi } from '#/services/account/SignInApi.ts'
import { type UserTask, userTaskApi } from '#/services/account/UserTaskApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { notifyUserRefresh } from '#/store/notifiers.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OwnPoints } from '../points/OwnPoints.ts'
import { openUserTaskTarget } from './openUserTaskTarget.ts'
import { showPointsReward } from './showPointsReward.tsx'
import { type SignInDay, signInDays } from './signInDays.ts'

export class UserTaskPageState {
  readonly points = new OwnPoints()
  readonly summary = new LoadedValue(loadSummary)
  readonly tasks = new LoadedValue(userTaskApi.fetchUserTaskPage)
  private readonly rewards = new LoadedValue(signInApi.fetchSignInConfigList)

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  get days(): SignInDay[] {
    return this.summary.value ? signInDays(this.summary.value) : []
  }

  /** The page opens, or is seen on another day. */
  start() {
    const { value } = this.summary
    if (value) this.summary.value = { ...value, todaySignIn: false }
    void this.signInUnasked()
    void this.reload()
  }

  reload() {
    this.points.refresh().catch(() => {})
    void this.rewards.refresh()
    return Promise.all([this.summary.refresh(), this.tasks.refresh()])
  }

  /** Who opens the page signs in with that. On a second visit the server refuses, which is nothing to tell. */
  private async signInUnasked() {
    if (!(await getAccessToken())) return
    const { top } = navigatorContext
    const signIn = await signInApi.createSignInRecord().catch(() => undefined)
    if (signIn) this.countToday(signIn.point, navigatorContext.top === top)
  }

  async signIn() {
    const signIn = await askServer(signInApi.createSignInRecord)
    if (signIn) this.countToday(signIn.point)
    // Without a reply, or on another phone, the user may have signed in all the same.
    else void this.summary.refresh()
  }

  private countToday(point: number, isSeen = true) {
    const { value } = this.summary
    if (value && !value.todaySignIn) {
      this.summary.value = { ...value, todaySignIn: true, continuousDay: value.continuousDay + 1 }
    }
    notifyUserRefresh()
    if (isSeen) showPointsReward(point)
  }

  onDayTap(index: number) {
    return ensureLoggedIn(() => {
      if (this.days[index]?.isToday) return this.signIn()
      const reward = this.rewards.value?.[index]
      if (reward) showToast(`连续签到${reward.day}天，可获得${reward.point}${appGlobals.pointsAlias}`)
    })
  }

  runUserTaskAction(task: UserTask) {
    return ensureLoggedIn(async () => {
      if (task.completedStatus?.status === 1) await this.claim(task)
      else if (task.type === 1) await this.signIn()
      else if (await openUserTaskTarget(task.type)) await this.reload()
    })
  }

  private async claim({ id, point }: UserTask) {
    const isClaimed = await askServer(() => userTaskApi.claimUserTask(id))
    if (isClaimed) {
      this.tasks.value = this.tasks.value?.map((task) =>
        task.id === id ? { ...task, completedStatus: { status: 2 } } : task,
      )
      showPointsReward(point)
    }
    notifyUserRefresh()
  }

  openTaskRedPacketList() {
    return ensureLoggedIn(async () => {
      await pushNamedRoute('/userTaskHbListPage')
      await this.reload()
    })
  }
}

const openDays: SignInSummary = { continuousDay: 0, todaySignIn: false }

/** A guest sees a cycle that has not begun. */
async function loadSummary(): Promise<SignInSummary> {
  try {
    return await signInApi.fetchSignInSummary()
  } catch (error) {
    if (asksForLogin(failureText(error))) return openDays
    throw error
  }
}
