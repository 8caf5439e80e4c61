import { listPriceText, priceText } from './goodsTexts.ts'

interface BuildPriceTextProps {
  /** In yuan; a text that is no number is shown as it is. */
  price: number | string | undefined
  /** The price before the coupon; it is struck through when it differs. */
  listPrice?: number | string
  currencySign?: string
  signSize?: number
  priceSize?: number
  className?: string
}

export function BuildPriceText(props: BuildPriceTextProps) {
  const { price, listPrice, currencySign = '￥', signSize = 12, priceSize = 16, className = '' } = props
  const figure = priceText(price)
  const struck = listPriceText(price, listPrice)
  if (!figure) return null
  return (
    <p className={`truncate font-semibold text-main ${className}`} style={{ fontSize: signSize }}>
      {currencySign}
      <span style={{ fontSize: priceSize }}>{figure} </span>
      {struck && <s className="font-normal text-muted text-xs">￥{struck}</s>}
    </p>
  )
}
