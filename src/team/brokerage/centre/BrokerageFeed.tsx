/*
 * Shows commission movements as a card on top of a load that the caller owns. The component
 * observes the load's status, so the card appears by itself once records arrive. `DataListView`
 * gets the same load as its controller and hands the records to the row builder.
 */
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { formatDay } from '#/lib/times.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BrokerageRecord } from '#/services/team/brokerageRecords.ts'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'

/** The latest movements of the user's commission; no card where there are none. */
export const BrokerageFeed = observer(function BrokerageFeed({
  feed,
}: {
  feed: LoadedValue<BrokerageRecord[]>
}) {
  // Loading also draws nothing, so no card appears only to vanish when the reply is empty. A
  // failed load passes this line and reaches `DataListView` inside the card.
  if (feed.status === 'empty' || feed.status === 'loading') return null
  return (
    <section className="rounded-2xl bg-surface p-4">
      <h3 className="font-semibold text-base">实时动态</h3>
      <DataListView
        controller={feed}
        contentBuilder={(records) => (
          <ul className="mt-1 max-h-[300px] overflow-y-auto">
            {records.map((record, index) => (
              <FeedRow key={index} record={record} />
            ))}
          </ul>
        )}
      />
    </section>
  )
})

/**
 * `price` is in fen and goes to the formatter with its sign, below 0 for a payout.
 */
function FeedRow({ record: { title, price, createTime } }: { record: BrokerageRecord }) {
  return (
    <li className="flex items-center gap-3 py-2">
      <IconPatch icon="bellOutline" colour="var(--main)" iconSize={16} className="size-8 rounded-full" />
      <div className="min-w-0 flex-1">
        <p className="flex justify-between gap-3">
          <span className="truncate">{title}</span>
          <span className="shrink-0">{formatCentsAsYuan(price)} 元</span>
        </p>
        <p className="text-muted text-xs">{formatDay(createTime)}</p>
      </div>
    </li>
  )
}
