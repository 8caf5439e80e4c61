/*
 * Shows the day's rounds as tabs and hands a tap on one to the page state, which then loads that
 * round's goods.
 */
import { observer } from 'mobx-react-lite'
import { RoundTabs } from '#/ui/tabs/RoundTabs.tsx'
import type { DdqListPageState } from './DdqListPageState.ts'

/**
 * The status of a round is the index: 2 gives the text for a round to come. A missing status
 * counts as 0, and one beyond the list leaves the tab without a text.
 */
const statusTexts = ['已开抢', '疯抢中', '即将开始']

export const DdqRounds = observer(function DdqRounds({ state }: { state: DdqListPageState }) {
  const { rounds, currentDdqTime } = state
  return (
    <RoundTabs
      rounds={rounds.map(({ ddqTime, status }) => ({
        time: String(ddqTime),
        status: statusTexts[status ?? 0] ?? '',
      }))}
      selected={rounds.findIndex(({ ddqTime }) => ddqTime === currentDdqTime)}
      onSelect={(index) => rounds[index] && state.selectDdqRound(rounds[index])}
    />
  )
})
