import { isSameMonth } from 'date-fns'
import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isLoginMissing } from '#/net/RequestFailure.ts'
import { signInApi } from '#/services/activities/SignInApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OwnPoints } from '../points/OwnPoints.ts'

export class SignInPageState {
  today = new Date(serverNow())
  readonly points: OwnPoints
  /** The newest records, how many days in a row the user has signed in, and whether they have today. */
  readonly signIns = new LoadedValue(async () => {
    const [records, { continuousDay, todaySignIn }] = await Promise.all([
      signInApi.fetchSignInRecordPage(),
      signInApi.fetchSignInSummary(),
    ])
    return { records, continuousDay, todaySignIn }
  })
  /** The user has signed in on this page today; the records may not have loaded. */
  private hasSignedHere = false

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /** The page opens, or is seen on another day. */
  start() {
    this.today = new Date(serverNow())
    this.hasSignedHere = false
    const { value } = this.signIns
    if (value) this.signIns.value = { ...value, todaySignIn: false }
    void this.reload()
  }

  reload() {
    void this.points.refresh()
    return this.signIns.refresh()
  }

  /** The days of this month. Undefined until they are known, and for whoever has never signed in. */
  get signedDays(): Date[] | undefined {
    const days = this.signIns.value?.records.map(({ createTime }) => createTime)
    return days?.length ? days.filter((day) => isSameMonth(day, this.today)) : undefined
  }

  get hasSigned(): boolean {
    return this.signIns.value?.todaySignIn ?? this.hasSignedHere
  }

  /** Undefined until it is known; a guest has 0. */
  get continuousDay(): number | undefined {
    const { value, failure } = this.signIns
    return value?.continuousDay ?? (isLoginMissing(failure) ? 0 : undefined)
  }

  async signInNow() {
    await ensureLoggedIn(async () => {
      const signIn = await askServer(signInApi.createSignInRecord)
      if (signIn) {
        if (signIn.msg) showToast(signIn.msg)
        this.countToday(signIn.point)
        this.hasSignedHere = true
      }
      // Without a reply, or on another phone, the user may have signed in all the same.
      userRefreshNotifier.notify()
    })
  }

  private countToday(point: number) {
    const { value } = this.signIns
    if (!value || this.hasSigned) return
    const records = [{ createTime: new Date(serverNow()), point }, ...value.records]
    this.signIns.value = { records, continuousDay: value.continuousDay + 1, todaySignIn: true }
  }
}
