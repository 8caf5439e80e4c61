/*
 * Draws the sign-in cycle as a grid of buttons inside a view driven by the summary loader. The
 * days come from a computed list of the state, so a changed summary redraws them. A tap hands back
 * just the index of the day, and the state decides whether that means signing in or telling the
 * reward.
 */
import { observer } from 'mobx-react-lite'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { SignInStripState } from './SignInStripState.ts'
import type { SignInDay } from './signInDays.ts'

/** The days of a sign-in cycle. */
export const SignInStrip = observer(function SignInStrip({ state }: { state: SignInStripState }) {
  return (
    <section className="rounded-xl bg-surface px-2 py-4">
      <h2 className="px-2 font-bold text-base">每日签到</h2>
      <DataListView
        controller={state.summary}
        contentBuilder={() => (
          <ol className="mt-3 grid grid-cols-[repeat(auto-fit,minmax(40px,1fr))]">
            {state.days.map((day, index) => (
              <li key={index}>
                <button
                  type="button"
                  aria-label={`第${index + 1}天${day.isReached ? '，已签到' : day.isToday ? '，签到' : ''}`}
                  className="flex w-full flex-col items-center gap-1 py-1 text-xs active:opacity-60"
                  onClick={() => state.onDayTap(index)}
                >
                  <span className="grid size-10.5 place-items-center">
                    <DayPicture {...day} />
                  </span>
                  {index + 1}天
                </button>
              </li>
            ))}
          </ol>
        )}
      />
    </section>
  )
})

function DayPicture({ isReached, isGift }: SignInDay) {
  // This test comes first, so a reached gift day shows the tick and no longer beats.
  if (isReached) return <AssetPicture name="assets/svg/tick.svg" width={28} colour="#4caf50" />
  const picture = <AssetPicture name={`assets/svg/${isGift ? 'gift' : 'coin'}.svg`} width={38} />
  // Today's place has no picture of its own; it differs in the spoken label and in what a tap
  // does.
  return isGift ? <span className="heartbeat">{picture}</span> : picture
}
