/*
 * Joins the user's points, the sign-in strip and the daily tasks into one state for the page.
 * start begins the sign-in and loads everything; later actions either change the local list, as a
 * claim does, or reload once the user is back from another page. Tapped actions pass through the
 * login gate first.
 */
import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { taskStatus, type UserTask, userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { OwnPoints } from '../points/OwnPoints.ts'
import { openUserTaskTarget } from './openUserTaskTarget.ts'
import { SignInStripState } from './SignInStripState.ts'
import { showPointsReward } from './showPointsReward.tsx'

export class UserTaskPageState {
  readonly points: OwnPoints
  readonly strip = new SignInStripState()
  readonly tasks = new LoadedValue(userTaskApi.fetchUserTaskPage)

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /** The page opens, or is seen on another day. */
  start() {
    // beginDay runs up to its first await before reload is called, so yesterday's mark is cleared
    // before the new summary is requested.
    void this.strip.beginDay()
    void this.reload()
    // What was done yesterday can be done again.
    void this.tasks.reloadAfter(this.tasks.value)
  }

  async reload() {
    void this.points.refresh()
    // Both loads run side by side, and one false makes the whole reload false. The points are
    // neither awaited nor counted.
    const haveCome = await Promise.all([this.strip.reload(), this.tasks.refresh()])
    return !haveCome.includes(false)
  }

  runUserTaskAction(task: UserTask) {
    return ensureLoggedIn(async () => {
      // The status is tested before the type, so a finished task of type 1 is claimed instead of
      // signing in again.
      if (task.completedStatus?.status === taskStatus.done) await this.claim(task)
      else if (task.type === 1) await this.strip.signIn()
      else if (await openUserTaskTarget(task.type)) await this.reload()
    })
  }

  private async claim({ id, point }: UserTask) {
    const isClaimed = await askServer(() => userTaskApi.claimUserTask(id))
    if (isClaimed) {
      // Only the task with this id is replaced by a copy; its row then falls to the disabled look
      // without a reload.
      this.tasks.value = this.tasks.value?.map((task) =>
        task.id === id ? { ...task, completedStatus: { status: taskStatus.claimed } } : task,
      )
      showPointsReward(point)
    }
    // Without a reply the points may have been claimed all the same.
    userRefreshNotifier.notify()
  }

  openTaskRedPacketList() {
    return ensureLoggedIn(async () => {
      await pushNamedRoute('/userTaskHbListPage')
      await this.reload()
    })
  }
}
