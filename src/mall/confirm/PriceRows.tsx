/*
 * Lists the amounts that lead to the sum to pay, taken from the settlement that the pricing holds.
 * The goods and delivery rows are fixed, while the discount rows come from a table of labels and
 * price keys, filtered by amount. A tap on the activity discount opens a sheet that explains it
 * line by line.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/net/format.ts'
import type { MallOrderPrice } from '#/services/mall/MallOrder.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { showActivityDiscountSheet } from './ActivityDiscountSheet.tsx'
import type { OrderPricing } from './OrderPricing.ts'
import { pieceCount } from './orderLines.ts'

/** What is taken off, as far as there is something. */
const discounts: [label: string, key: keyof MallOrderPrice][] = [
  ['优惠券', 'couponPrice'],
  ['活动优惠', 'discountPrice'],
  ['积分抵扣', 'pointPrice'],
  ['会员优惠', 'vipPrice'],
]

/** What the sum is made of. */
export const PriceRows = observer(function PriceRows({ pricing }: { pricing: OrderPricing }) {
  // A failure means that the present choices have no price. Any settlement still held then belongs
  // to earlier choices, so its amounts must not appear.
  const price = pricing.settlement.value?.price
  if (!price || pricing.failure) return null
  // A discount of 0 gets no row, and the minus sign is put before the formatted text because the
  // server's amounts are positive. The activity row alone gets `onTap`, with the lines and the
  // whole discount that the sheet has to divide among them.
  return (
    <dl className="shrink-0 space-y-3 rounded-xl bg-surface p-4">
      <Row label="商品金额" amount={yuanText(price.totalPrice)} />
      <Row label="运费" amount={yuanText(price.deliveryPrice)} />
      {discounts
        .filter(([, key]) => price[key] > 0)
        .map(([label, key]) => (
          <Row
            key={key}
            label={label}
            amount={`-${yuanText(price[key])}`}
            isOff
            onTap={
              key === 'discountPrice'
                ? () => showActivityDiscountSheet(pricing.lines, price.discountPrice)
                : undefined
            }
          />
        ))}
      <div className="flex flex-wrap items-baseline justify-end gap-x-2 border-line border-t pt-3">
        <dt className="text-muted">共{pieceCount(pricing.lines)}件</dt>
        <dd>
          合计：<strong className="font-semibold text-base">{yuanText(price.payPrice)}</strong>
        </dd>
      </div>
    </dl>
  )
})

interface RowProps {
  label: string
  amount: string
  /**
   * Colours the amount as a deduction; the minus sign has to be in `amount` already.
   */
  isOff?: boolean
  /**
   * Turns the amount into a button with an arrow. Without it the amount is plain text.
   */
  onTap?: () => void
}

function Row({ label, amount, isOff, onTap }: RowProps) {
  // The button contains just the amount, so its `aria-label` repeats the label for screen readers.
  return (
    <div className="flex items-center justify-between">
      <dt className="text-muted">{label}</dt>
      <dd className={isOff ? 'text-success' : ''}>
        {onTap ? (
          <button
            type="button"
            aria-label={`${label} ${amount}`}
            className="finger-sized flex items-center active:opacity-60"
            onClick={onTap}
          >
            {amount}
            <Icon name="chevronRight" size={16} />
          </button>
        ) : (
          amount
        )}
      </dd>
    </div>
  )
}
