import type { Yuan } from '#/lib/money.ts'
import { listPriceText } from './goodsTexts.ts'

interface ListPriceProps {
  price: Yuan | string | undefined
  listPrice: Yuan | string | undefined
  sign?: string
}

/** The price before the coupon, struck through; nothing when it is the same. */
export function ListPrice({ price, listPrice, sign = '￥' }: ListPriceProps) {
  const text = listPriceText(price, listPrice)
  return (
    text && (
      <s className="whitespace-nowrap text-muted text-xs">
        {sign}
        {text}
      </s>
    )
  )
}
