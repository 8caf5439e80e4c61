import { observer } from 'mobx-react-lite'
import type { FlashRound } from '#/services/platforms/flashRounds.ts'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import type { DdqListPageState } from './DdqListPageState.ts'

const statusTexts = ['已开抢', '疯抢中', '即将开始']

/** The rounds of the day, each with its hour. */
export const DdqRounds = observer(function DdqRounds({ state }: { state: DdqListPageState }) {
  const { rounds, currentDdqTime } = state
  return (
    <TabStrip
      labels={rounds.map((round, index) => <RoundLabel key={index} round={round} />)}
      selected={rounds.findIndex(({ ddqTime }) => ddqTime === currentDdqTime)}
      onSelect={(index) => rounds[index] && state.selectDdqRound(rounds[index])}
      tabClass="h-14 w-[75px]"
    />
  )
})

function RoundLabel({ round: { ddqTime, status } }: { round: FlashRound }) {
  return (
    <span className="flex flex-col items-center gap-0.5">
      <b className="text-base in-aria-selected:text-main">{timeOfDay(String(ddqTime))}</b>
      <span className="rounded-full px-1.5 py-px text-muted text-xs in-aria-selected:bg-main in-aria-selected:text-on-main">
        {statusTexts[status ?? 0]}
      </span>
    </span>
  )
}

/** 2024-05-01 20:30:00 → 20:30 */
function timeOfDay(dateTime: string): string {
  return /\d+:\d+/.exec(dateTime)?.[0] ?? dateTime
}
