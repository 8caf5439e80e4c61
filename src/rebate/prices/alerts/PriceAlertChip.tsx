import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { PricedGoods } from './PriceAlertDialog.tsx'
import { usePriceAlert } from './usePriceAlert.ts'

/** Floats over a page of goods and leads to the alert for their price. */
export const PriceAlertChip = observer(function PriceAlertChip({ goods }: { goods: PricedGoods }) {
  const { isKnown, isWatched, open } = usePriceAlert(goods)
  if (!isKnown) return null
  return (
    <button
      type="button"
      className={`finger-sized absolute right-3 bottom-5 flex items-center gap-1 rounded-full px-3 py-2 text-xs shadow-lg active:brightness-90 ${isWatched ? 'bg-[#4caf50] text-white' : 'bg-main text-on-main'}`}
      onClick={open}
    >
      <Icon name={isWatched ? 'bellRinging' : 'bellOutline'} size={16} />
      {isWatched ? '已监控' : '降价提醒'}
    </button>
  )
})
