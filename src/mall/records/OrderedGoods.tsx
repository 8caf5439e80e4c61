import type { ReactNode } from 'react'
import type { OrderItem } from '#/services/mall/MallOrder.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface OrderedGoodsProps {
  goods: Pick<OrderItem, 'spuName' | 'picUrl'> & {
    properties?: OrderItem['properties']
    /** What was chosen, where that is known in words. */
    skuText?: string
  }
  /** Width and height of the picture. */
  size?: number
  /** The name may take two lines. */
  tall?: boolean
  /** Stands below the name and what was chosen. */
  children?: ReactNode
}

/** The goods of an order or a return. The parent lays them out in a row. */
export function OrderedGoods({ goods, size = 60, tall, children }: OrderedGoodsProps) {
  const specification = goods.skuText ?? formatSkuProperties(goods.properties ?? [])
  return (
    <>
      <NetworkImageView address={goods.picUrl} width={size} height={size} className="shrink-0 rounded-lg" />
      <div className="min-w-0 flex-1 text-[13px]">
        <h2 className={tall ? 'wrap-anywhere line-clamp-2' : 'truncate'}>{goods.spuName}</h2>
        {specification && <p className="mt-0.5 truncate text-[11px] text-muted">{specification}</p>}
        {children}
      </div>
    </>
  )
}
