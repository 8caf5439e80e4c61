/*
 * Lets the user sign in for the day and shows the month's calendar and the list of earlier
 * sign-ins. Everything comes from one `SignInPageState`, which lives as long as the page; the
 * parts below only draw it. Reloads come through the frame, and a new day through `useNewDay`.
 * Being an observer, the page redraws when the state changes.
 */
import { observer } from 'mobx-react-lite'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { formatDayInWords } from '#/lib/times.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { SignInRecord } from '#/services/activities/SignInApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { PointsPageFrame } from '../points/PointsPageFrame.tsx'
import { PointsWithIcon } from '../points/PointsWithIcon.tsx'
import { SignInCalendar } from './SignInCalendar.tsx'
import { SignInPageState } from './SignInPageState.ts'

/** Points for whoever looks in every day, and the month's days on which the user did. */
export const SignInPage = observer(function SignInPage() {
  // The state gets the page's `closed` signal, by which its work can end with the page.
  const state = usePageState((closed) => new SignInPageState(closed))
  // `signedDays` and `continuousDay` may be undefined; the calendar then draws no marks and "--"
  // for the count. If today is the 10th and the signed days are the 8th and 10th, those two are
  // blue and the 1st to 7th and the 9th orange.
  const { points, records, today, signedDays, continuousDay, hasSigned } = state
  // `start`, `reload` and `signInNow` are handed over as bare functions, so they must work without
  // being called on `state`. When `today` changes, the calendar's key changes too. This mounts it
  // afresh, which it needs because it copies `today` into its own state only once and would
  // otherwise keep the old day selected.
  useNewDay(state.start)
  return (
    <PointsPageFrame title="积分签到" onReload={state.reload}>
      <section className="flex items-center justify-between gap-3 rounded-xl bg-surface p-4">
        <PointsWithIcon points={points} />
        <button
          type="button"
          className="finger-sized min-w-0 truncate rounded-full border border-line px-3 py-1.5 active:bg-fill"
          onClick={() => pushRouteRequiringLogin('/integralList')}
        >
          {appGlobals.pointsAlias}明细
        </button>
      </section>
      <SignInCalendar
        key={today.toDateString()}
        today={today}
        signedDays={signedDays}
        continuousDay={continuousDay}
      />
      <AppButton label="立即签到" enabled={!hasSigned} onTap={state.signInNow} />
      <section className="rounded-xl bg-surface p-4">
        <h2 className="font-semibold text-base">签到记录</h2>
        <DataListView
          controller={records}
          emptyView={null}
          contentBuilder={(signIns) => (
            <ul>
              {signIns.map((record, index) => (
                <SignInRecordRow key={index} {...record} />
              ))}
            </ul>
          )}
        />
      </section>
    </PointsPageFrame>
  )
})

/**
 * Takes the fields of a record directly as props, since the list spreads each record into its row.
 * The rows hold no state, so their index is enough of a key.
 */
function SignInRecordRow({ createTime, point }: SignInRecord) {
  return (
    <li className="flex gap-2 pt-4">
      <span className="mt-1 size-2.5 shrink-0 rounded-full bg-[#1376ee]" />
      <div>
        <p className="flex items-center gap-2">
          {formatDayInWords(createTime)}
          <span className="rounded bg-[#ff8a21] px-1 py-px text-[10px] text-white">奖励</span>
        </p>
        <p className="mt-1 text-muted">+{point}积分</p>
      </div>
    </li>
  )
}
