import type { ReactNode } from 'react'
import { type Fen, yuanText } from '#/lib/money.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface GoodsRowProps {
  name: string
  picUrl: string
  price: Fen
  /** Width and height of the picture. */
  size?: number
  /** Stands below the price. */
  children?: ReactNode
}

/** Picture, name and price of goods, for lists of coupons, groups and the like. The parent lays them out in a row. */
export function GoodsRow({ name, picUrl, price, size = 80, children }: GoodsRowProps) {
  return (
    <>
      <NetworkImageView address={picUrl} width={size} height={size} className="shrink-0 rounded-lg" />
      <span className="min-w-0 flex-1">
        <span className="line-clamp-2 wrap-anywhere">{name}</span>
        <span className="mt-2 block font-semibold text-[15px] text-main">{yuanText(price)}</span>
        {children}
      </span>
    </>
  )
}
