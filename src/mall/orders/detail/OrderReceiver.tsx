/*
 * Shows who receives an order: name and mobile number on a line that wraps when it gets too
 * narrow, and the address below it. Region and street are joined without a separator, so any space
 * between them has to come from the data.
 */
import type { MallOrderAddress } from '#/services/mall/MallOrder.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

export function OrderReceiver({ address }: { address: MallOrderAddress }) {
  const { name, mobile, areaName, detailAddress } = address
  return (
    <section aria-label="收货人" className="flex gap-2.5 rounded-xl bg-surface p-3.5">
      <Icon name="location" size={20} colour="var(--main)" className="mt-px shrink-0" />
      <div className="min-w-0 flex-1">
        <p className="flex flex-wrap items-baseline gap-x-2">
          <strong className="wrap-anywhere font-semibold text-[15px]">{name}</strong>
          <span className="text-[13px] text-muted">{mobile}</span>
        </p>
        <p className="wrap-anywhere mt-1 text-[13px] text-muted leading-normal">{areaName + detailAddress}</p>
      </div>
    </section>
  )
}
