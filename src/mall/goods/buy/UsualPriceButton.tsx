/*
 * A button that leaves the activity: it pushes the goods page with the id alone, so that page gets
 * no mode and sells at the usual price.
 */
import { type Fen, yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'

/** Opens the goods outside the activity, at their usual price. */
export function UsualPriceButton({ id, price }: { id: number; price: Fen }) {
  return (
    <button
      type="button"
      className="h-11 min-w-0 flex-1 rounded-l-full bg-main/8 text-main active:opacity-70"
      onClick={() => pushNamedRoute('/mallGoodsDetailPage', { id })}
    >
      {price > 0 && <s className="block truncate text-[10px]">{yuanText(price)}</s>}
      <span className="font-medium text-xs">原价购买</span>
    </button>
  )
}
