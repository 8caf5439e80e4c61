import type { ReactNode } from 'react'
import type { Yuan } from '#/lib/money.ts'
import { priceText, shortPriceText } from './goodsTexts.ts'
import { ListPrice } from './ListPrice.tsx'

interface BuildPriceTextProps {
  /** A text that is no number is shown as it is. */
  price: Yuan | string | undefined
  /** The price before the coupon; it is struck through when it differs. */
  listPrice?: Yuan | string
  currencySign?: string
  listPriceSign?: string
  signSize?: number | string
  priceSize?: number | string
  /** Without zeros at its end: 19.9 in place of 19.90. */
  short?: boolean
  className?: string
  /** At the end of the line, such as a rebate; where that is too short, below it. */
  children?: ReactNode
}

/** The price of goods everywhere but on the pages of the mall. It is never cut; the list price shows whole or not at all. */
export function BuildPriceText(props: BuildPriceTextProps) {
  const { price, listPrice, currencySign = '￥', signSize = 12, priceSize = 16, className = '' } = props
  const figure = props.short ? shortPriceText(price) : priceText(price)
  return (
    <div className={`flex flex-wrap items-baseline justify-between gap-x-1 ${className}`}>
      {figure && (
        <>
          <span className="whitespace-nowrap font-semibold text-main" style={{ fontSize: signSize }}>
            {currencySign}
            <span style={{ fontSize: priceSize }}>{figure} </span>
          </span>
          {/* What does not fit goes to the next line, out of sight. */}
          <span className="flex h-4 min-w-0 flex-1 flex-wrap overflow-clip leading-4 before:content-['\200b'] empty:hidden">
            <ListPrice price={price} listPrice={listPrice} sign={props.listPriceSign} />
          </span>
        </>
      )}
      {props.children}
    </div>
  )
}
