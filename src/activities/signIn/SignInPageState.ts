import { isSameDay, isSameMonth } from 'date-fns'
import { makeAutoObservable } from 'mobx'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { isLoginMissing } from '#/net/RequestFailure.ts'
import { type SignInSummary, signInApi } from '#/services/activities/SignInApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { OwnPoints } from '../points/OwnPoints.ts'

export class SignInPageState {
  today = new Date(serverNow())
  readonly points: OwnPoints
  /** The summary loads with them, also after a tap on "点击重试". */
  readonly records = new LoadedValue(() => {
    void this.summary.refresh()
    return signInApi.fetchSignInRecordPage()
  })
  private readonly summary: LoadedValue<SignInSummary>
  /** The user has signed in on this page today; the summary may not have loaded. */
  private hasSignedHere = false

  constructor(closed: AbortSignal) {
    this.points = new OwnPoints(closed)
    this.summary = new LoadedValue(keepTryingNewest(signInApi.fetchSignInSummary, closed))
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /** The page opens, or is seen on another day. */
  start() {
    this.today = new Date(serverNow())
    this.hasSignedHere = false
    const { value } = this.summary
    if (value) this.summary.value = { ...value, todaySignIn: false }
    void this.reload()
  }

  reload() {
    void this.points.refresh()
    return this.records.refresh()
  }

  /** The days of this month. Undefined until they are known, and for whoever has never signed in. */
  get signedDays(): Date[] | undefined {
    const days = this.records.value?.map(({ createTime }) => createTime)
    return days?.length ? days.filter((day) => isSameMonth(day, this.today)) : undefined
  }

  get hasSigned(): boolean {
    const isMarked = this.signedDays?.some((day) => isSameDay(day, this.today)) ?? false
    return this.summary.value?.todaySignIn ?? (this.hasSignedHere || isMarked)
  }

  /** Undefined until it is known; a guest has 0. */
  get continuousDay(): number | undefined {
    const { value, failure } = this.summary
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
    if (this.hasSigned) return
    const { records, summary } = this
    if (records.value) records.value = [{ createTime: new Date(serverNow()), point }, ...records.value]
    const { value } = summary
    if (value) summary.value = { ...value, continuousDay: value.continuousDay + 1, todaySignIn: true }
  }
}
