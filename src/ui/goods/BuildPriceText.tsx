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
    // One line high: a struck price that does not fit goes to the next one, out of sight. Cut, it would be another price.
    <p
      className={`overflow-hidden font-semibold text-main leading-normal ${className}`}
      style={{ fontSize: signSize, height: 1.5 * Math.max(signSize, priceSize) }}
    >
      <span className="whitespace-nowrap">
        {currencySign}
        <span style={{ fontSize: priceSize }}>{figure} </span>
      </span>
      <wbr />
      {struck && <s className="inline-block whitespace-nowrap font-normal text-muted text-xs">￥{struck}</s>}
    </p>
  )
}
