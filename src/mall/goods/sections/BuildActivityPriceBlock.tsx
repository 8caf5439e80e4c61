/*
 * Shows a strip with the label of the activity, the price of the specification on show and the
 * time left. The activity drives the list view, which picks between the loading, empty and loaded
 * views; the price itself comes from the choice within the same sale.
 */
import { observer } from 'mobx-react-lite'
import { DataListView } from '#/ui/list/DataListView.tsx'
import type { GoodsActivity } from '../sale/GoodsActivity.ts'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { offerPriceText } from '../sale/offerTexts.ts'
import { ActivityTimeLeft } from './ActivityTimeLeft.tsx'
import { SectionCard } from './SectionCard.tsx'

/** What the goods cost in the activity, and how long. */
export function BuildActivityPriceBlock({ sale }: { sale: GoodsSale }) {
  return (
    <SectionCard className="overflow-hidden">
      <DataListView
        controller={sale.activity}
        loadingView={<div className="h-12" />}
        emptyView={<p className="p-3.5 text-center text-muted">活动不存在或已结束</p>}
        contentBuilder={(activity) => <ActivityPrice sale={sale} activity={activity} />}
      />
    </SectionCard>
  )
}

/**
 * The activity is handed over already loaded, so the strip need not check for null.
 */
interface ActivityPriceProps {
  sale: GoodsSale
  activity: GoodsActivity
}

/**
 * Reads the choice itself and so has to be an observer: the block around it is none and would not
 * follow a change of specification.
 */
const ActivityPrice = observer(function ActivityPrice({ sale, activity }: ActivityPriceProps) {
  // While no offer is shown the price stays empty, but its element still fills the row and keeps
  // the time at the right.
  const { shown } = sale.choice
  return (
    <div className="flex min-h-12 items-center gap-2.5 bg-linear-to-r from-danger/85 to-danger px-3.5 py-2 text-page">
      <span className="shrink-0 rounded-sm bg-page px-1.5 py-0.5 font-bold text-[11px] text-danger">
        {activity.label}
      </span>
      <strong className="min-w-0 flex-1 text-base wrap-anywhere">{shown && offerPriceText(shown)}</strong>
      <ActivityTimeLeft sale={sale} />
    </div>
  )
})
