import { observer } from 'mobx-react-lite'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { TimeLeft } from './TimeLeft.tsx'

/** How long the activity still runs; nothing when it has no end. */
export const ActivityTimeLeft = observer(function ActivityTimeLeft({ sale }: { sale: GoodsSale }) {
  const { endTime, isClosed } = sale.activity.value ?? {}
  if (isClosed) return <span className="text-xs">活动已结束</span>
  if (!endTime) return null
  return <TimeLeft end={endTime} label="距结束 " overText="活动已结束" onEnd={() => sale.endActivity()} />
})
