import { shownText } from '#/net/format.ts'
import { listPriceText } from '#/ui/goods/goodsTexts.ts'

interface PlainPriceProps {
  price: number | string | undefined
  /** The price before the coupon; it is struck through when it differs. */
  listPrice?: number | string
  /** Of the currency sign. */
  signSize?: number
}

/** A price as the server tells it, without decimals of ours. */
export function PlainPrice({ price, listPrice, signSize = 12 }: PlainPriceProps) {
  const figure = shownText(price)
  if (!figure) return null
  const struck = listPriceText(price, listPrice)
  return (
    <p className="h-6 overflow-hidden font-semibold text-base text-main">
      <span style={{ fontSize: signSize }}>¥</span>
      {figure}
      {struck && <s className="ml-1 inline-block font-normal text-muted text-xs">￥{struck}</s>}
    </p>
  )
}
