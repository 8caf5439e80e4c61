import { pushNamedRoute } from '#/navigator/stack.ts'
import { card } from '../card.tsx'
import { SummaryCard } from './SummaryCard.tsx'
import { signInResult } from './summaries.ts'

/** Whether the user has signed in today. */
export const signInCard = card(signInResult, ({ signedToday, continuousDay, totalDay, point }) => (
  <SummaryCard
    icon={signedToday ? 'checkDisc' : 'calendar'}
    title={signedToday ? '签到成功' : '今日签到'}
    colours={signedToday ? 'from-[#ff9800] to-[#ff5722]' : 'from-[#4caf50] to-[#2e7d32]'}
    figures={[['连续签到', continuousDay], ['累计签到', totalDay], point > 0 && ['获得积分', `+${point}`]]}
    onTap={() => pushNamedRoute('/signInPage')}
  />
))
