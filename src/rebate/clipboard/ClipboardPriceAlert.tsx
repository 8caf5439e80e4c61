/*
 * A small button that shows whether the price of the goods is being watched and opens the alert on
 * a tap. As an observer it can change its label while the dialog is open.
 */
import { observer } from 'mobx-react-lite'
import { useClose } from '#/navigator/useEntry.ts'
import type { PricedGoods } from '#/rebate/prices/alerts/PriceAlertDialog.tsx'
import { usePriceAlert } from '#/rebate/prices/alerts/usePriceAlert.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import './swingingBell.css'

/** Leads from the goods that were found to the alert for their price. */
export const ClipboardPriceAlert = observer(function ClipboardPriceAlert({ goods }: { goods: PricedGoods }) {
  const { isWatched, open } = usePriceAlert(goods)
  const close = useClose()
  return (
    <button
      type="button"
      className={`finger-sized flex items-center gap-0.5 rounded px-1.5 py-1 font-semibold text-[11px] active:opacity-60 ${isWatched ? 'bg-success/10 text-success' : 'bg-main/10 text-main'}`}
      onClick={() => {
        // Only for watched goods does the dialog go away, and it does so before open runs.
        if (isWatched) close()
        void open()
      }}
    >
      <Icon name={isWatched ? 'bellRinging' : 'bellOutline'} size={14} className="swinging-bell shrink-0" />
      {isWatched ? '已监控' : '降价提醒'}
    </button>
  )
})
