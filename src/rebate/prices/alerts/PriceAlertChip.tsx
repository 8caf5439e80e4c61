/*
 * Shows a small button that tells whether goods have a price alert, and opens that alert or the
 * dialog to set one. usePriceAlert does the work.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { PricedGoods } from './PriceAlertDialog.tsx'
import { usePriceAlert } from './usePriceAlert.ts'

/** Leads from goods to the alert for their price. */
export const PriceAlertChip = observer(function PriceAlertChip({
  goods,
  className = '',
}: {
  goods: PricedGoods
  className?: string
}) {
  const { isKnown, isWatched, open } = usePriceAlert(goods)
  // Nothing is drawn while the check is loading. After a failed check the button appears as not
  // watched, and a tap asks again.
  if (!isKnown) return null
  return (
    <button
      type="button"
      className={`finger-sized flex shrink-0 items-center gap-1 rounded-full px-2.5 py-1 text-xs active:brightness-90 ${className} ${isWatched ? 'bg-[#4caf50] text-white' : 'bg-main text-on-main'}`}
      onClick={open}
    >
      <Icon name={isWatched ? 'bellRinging' : 'bellOutline'} size={16} />
      {isWatched ? '已监控' : '降价提醒'}
    </button>
  )
})
