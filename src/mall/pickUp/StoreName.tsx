/*
 * Shows a store's name between an icon and a badge for open or closed; a long name wraps while the
 * badge keeps its width.
 */
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

interface StoreNameProps {
  store: Partial<PickUpStore>
  /** Classes for the name. */
  className: string
}

/** The name of a store, and whether it is open. */
export function StoreName({ store: { name, status }, className }: StoreNameProps) {
  // Only 1 counts as open. The store may be partial, and a missing status reads 已关闭 like any other
  // number.
  const [state, colours] = status === 1 ? ['营业中', 'bg-success/10 text-success'] : ['已关闭', 'bg-fill']
  return (
    <span className="flex items-center gap-1.5 text-text">
      <Icon name="store" size={20} colour="var(--main)" />
      <strong className={`wrap-anywhere min-w-0 font-semibold ${className}`}>{name}</strong>
      <span className={`shrink-0 rounded-sm px-1.5 text-[11px] leading-4.5 ${colours}`}>{state}</span>
    </span>
  )
}
