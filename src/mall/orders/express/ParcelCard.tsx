/*
 * Shows the pictures of an order's items in a strip beside the number and name of its carrier. The
 * strip is as wide as one picture, 80 pixels, so one shows at a time and scrolling snaps to the
 * next. Number and carrier each disappear when empty.
 */
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

/** What is in a parcel, and who brings it. Several pictures can be swiped through. */
export function ParcelCard({ order }: { order: MallOrder }) {
  const { items, logisticsNo, logisticsName } = order
  return (
    <section aria-label="包裹" className="mb-3 flex gap-3 rounded-xl bg-surface p-3.5">
      <div className="flex size-20 shrink-0 snap-x snap-mandatory scroll-x rounded-lg">
        {items.map(({ id, picUrl, spuName }) => (
          <NetworkImageView
            key={id}
            address={picUrl}
            alt={spuName}
            width={80}
            height={80}
            className="shrink-0 snap-start"
          />
        ))}
      </div>
      <div className="wrap-anywhere min-w-0 flex-1 self-center leading-normal">
        {logisticsNo && <p>快递单号：{logisticsNo}</p>}
        {logisticsName && <p className="mt-1 text-[13px] text-muted">快递公司：{logisticsName}</p>}
      </div>
    </section>
  )
}
