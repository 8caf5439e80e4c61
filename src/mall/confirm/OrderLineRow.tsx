import { yuanText } from '#/net/format.ts'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { unitPrice } from './orderLines.ts'

export function OrderLineRow({ line }: { line: OrderLine }) {
  const { picUrl = '', spuName, skuText, count } = line
  const { now, former } = unitPrice(line)
  return (
    <article aria-label={spuName} className="flex gap-3 p-3">
      <NetworkImageView address={picUrl} width={80} height={80} className="shrink-0 rounded-lg" />
      <div className="flex min-w-0 flex-1 flex-col">
        <h2 className="wrap-anywhere line-clamp-2">{spuName}</h2>
        {skuText && <p className="mt-1 truncate text-muted text-xs">{skuText}</p>}
        <p className="mt-auto flex flex-wrap items-baseline gap-x-1.5 pt-1.5">
          <span className="font-semibold text-[15px] text-main">{yuanText(now)}</span>
          {former !== undefined && <s className="text-muted text-xs">{yuanText(former)}</s>}
          <span className="ml-auto text-muted">x{count}</span>
        </p>
      </div>
    </article>
  )
}
