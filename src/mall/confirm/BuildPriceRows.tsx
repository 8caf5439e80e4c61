/*
 * Shows the parts of the price, the number of pieces and the sum to pay. The discounts per article
 * are not taken from the settlement: a tap asks findActivityDiscounts for them and then opens the
 * sheet.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { askServer } from '#/ui/askServer.ts'
import { PriceParts } from '../orders/PriceParts.tsx'
import { showActivityDiscountSheet } from './ActivityDiscountSheet.tsx'
import { findActivityDiscounts } from './activityDiscounts.ts'
import type { OrderPricing } from './OrderPricing.ts'

/** The parts of the price; nothing while the server has no price for the present choices. */
export const BuildPriceRows = observer(function BuildPriceRows({ pricing }: { pricing: OrderPricing }) {
  const { settlement, failure, lines } = pricing
  const price = settlement.value?.price
  // A failure hides the rows even if the settlement still holds a price.
  if (!price || failure) return null
  const showDiscounts = async () => {
    const discounted = await askServer(() => findActivityDiscounts(pricing.request))
    // An empty array passes this test and opens the sheet with its empty text.
    if (discounted) void showActivityDiscountSheet(discounted, price.discountPrice)
  }
  // Pieces, not lines: two lines with counts 2 and 3 make 5.
  const pieces = lines.reduce((sum, { count }) => sum + count, 0)
  return (
    <section aria-label="金额" className="shrink-0 rounded-xl bg-surface p-4">
      <PriceParts price={price} onDiscountTap={showDiscounts} />
      <p className="mt-3 whitespace-pre-wrap border-line border-t pt-3 text-right">
        {`共${pieces}件  合计：`}
        <strong className="text-base">{yuanText(price.payPrice)}</strong>
      </p>
    </section>
  )
})
