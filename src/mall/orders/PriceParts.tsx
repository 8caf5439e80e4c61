/*
 * Lists the parts of an order's price as rows of label and amount: goods and delivery first, then
 * the discounts, then rows that the caller adds. PriceParts picks the rows and OrderPricePart
 * draws each, also for callers that need one more row of the same kind. The amounts are shown as
 * they come in; nothing is added up here.
 */
import type { ReactNode } from 'react'
import { yuanText } from '#/lib/money.ts'
import type { MallOrderPrice } from '#/services/mall/MallOrder.ts'
import { Icon } from '#/ui/icons/Icon.tsx'

/** The discounts, which are left out where they are 0. */
const savings: [key: keyof MallOrderPrice, label: string][] = [
  ['couponPrice', '优惠券'],
  ['discountPrice', '活动优惠'],
  ['pointPrice', '积分抵扣'],
  ['vipPrice', '会员优惠'],
]

interface PricePartsProps {
  price: MallOrderPrice
  /** Opens the details of the discount by activities. */
  onDiscountTap?: () => void
  /** More rows. */
  children?: ReactNode
}

/** How the price of an order comes about. */
export function PriceParts({ price, onDiscountTap, children }: PricePartsProps) {
  // Goods and delivery show even at 0, while a discount needs an amount above 0. Discounts arrive
  // as positive numbers and get their minus sign here. The children land inside the dl, so they
  // should be rows made of dt and dd, as OrderPricePart makes them.
  return (
    <dl className="space-y-2.5">
      <OrderPricePart label="商品金额" text={yuanText(price.totalPrice)} />
      <OrderPricePart label="运费" text={yuanText(price.deliveryPrice)} />
      {savings
        .filter(([key]) => price[key] > 0)
        .map(([key, label]) => (
          <OrderPricePart
            key={key}
            label={label}
            text={`-${yuanText(price[key])}`}
            className="text-success"
            onTap={key === 'discountPrice' ? onDiscountTap : undefined}
          />
        ))}
      {children}
    </dl>
  )
}

interface PricePartProps {
  label: string
  text: string
  className?: string
  onTap?: () => void
}

/**
 * Without onTap the amount is plain text; with it the amount becomes a button with an arrow.
 */
export function OrderPricePart({ label, text, className, onTap }: PricePartProps) {
  // The row is relative so that the button's after layer can stretch over its full width and a
  // little above and below; a tap on the label thus counts too. The button must not be positioned
  // itself, or the layer would shrink to it. Its aria-label repeats the label, which stands
  // outside the button.
  return (
    <div className="relative flex justify-between gap-3">
      <dt className="text-muted">{label}</dt>
      <dd className={className}>
        {onTap ? (
          <button
            type="button"
            aria-label={`${label} ${text}`}
            className="-mr-1 flex items-center after:absolute after:inset-x-0 after:-inset-y-2.5 active:opacity-60"
            onClick={onTap}
          >
            {text}
            <Icon name="chevronRight" size={16} />
          </button>
        ) : (
          text
        )}
      </dd>
    </div>
  )
}
