/*
 * Shows one price alert as a card in a swipeable row, with buttons to pin, edit and delete. Those
 * changes go through PriceAlertsState, which asks the server and then updates or reloads the
 * lists. Each alert is observable there, so an edit in place redraws this row.
 */
import { observer } from 'mobx-react-lite'
import { formatDecimal } from '#/lib/numbers.ts'
import type { PriceAlert } from '#/services/platforms/PriceAlertApi.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { SwipeRow } from '#/ui/list/SwipeRow.tsx'
import { GoodsRecordCard } from '../GoodsRecordCard.tsx'
import { openMonitoredGoodsDetail } from './openMonitoredGoodsDetail.ts'
import { PriceAlertForm } from './PriceAlertForm.tsx'
import { isReached, type PriceAlertsState } from './PriceAlertsState.ts'

interface MonitoredGoodsRowProps {
  alert: PriceAlert
  state: PriceAlertsState
}

/** Watched goods. A swipe uncovers the buttons that change their alert. */
export const MonitoredGoodsRow = observer(function MonitoredGoodsRow({
  alert,
  state,
}: MonitoredGoodsRowProps) {
  // Prices are in fen and divided by 100 for display: a currentPrice of 1990 shows as 19.9. A
  // missing current price shows as "--", whereas 0 is shown as a price.
  const { alertPrice = 0, currentPrice, priceStatus } = alert
  // Follows the status text of the alert and does not compare the two prices. It drives the green
  // border, the icon and the wording alike, so that they cannot disagree.
  const reached = isReached(alert)

  // The form closes only when editPriceAlertPrice resolves to true. After a failed update it stays
  // open with the typed price, and the user can try again.
  const editPrice = () =>
    showAppDialog(
      <PriceAlertForm
        title="修改监控价"
        hint="请输入监控价格"
        price={alertPrice}
        onConfirm={(price) => state.editPriceAlertPrice(alert, price)}
      />,
      { width: 340, dismissible: true },
    )

  return (
    <div className="overflow-hidden rounded-2xl">
      <SwipeRow
        actions={[
          {
            label: '置顶',
            icon: 'pin',
            className: 'bg-main text-on-main',
            // The row is not moved locally. The state reloads the opened lists after the request,
            // and the new order comes from there.
            onTap: () => state.pinPriceAlert(alert),
          },
          { label: '编辑', icon: 'edit', className: 'bg-raised', onTap: editPrice },
          { label: '删除', icon: 'trash', onTap: () => state.cancelPriceAlert(alert) },
        ]}
      >
        <GoodsRecordCard
          image={alert.goodsImg}
          platform={alert.platform}
          title={alert.goodsTitle}
          shopName={alert.shopName}
          highlighted={reached}
          onTap={() => openMonitoredGoodsDetail(alert)}
          bottomRow={
            <p
              className={`flex items-center gap-1 rounded-lg px-2.5 py-2 text-xs ${reached ? 'bg-[#4caf50] text-white' : 'bg-fill text-muted'}`}
            >
              <Icon name={reached ? 'trendDown' : 'bolt'} size={16} />
              <span className={reached ? 'font-semibold' : ''}>{reached ? '已达标' : '监控中'}</span>
              <span className="ml-auto">监控价: ¥{formatDecimal(alertPrice / 100)}</span>
            </p>
          }
        >
          <p className="flex flex-wrap items-baseline justify-between gap-x-2">
            <strong className={`text-xs ${reached ? 'text-success' : 'text-main'}`}>
              ¥<span className="text-lg">{currentPrice === undefined ? '--' : currentPrice / 100}</span>
            </strong>
            <span className={`text-xs ${reached ? 'font-semibold text-success' : 'text-muted'}`}>
              {priceStatus}
            </span>
          </p>
        </GoodsRecordCard>
      </SwipeRow>
    </div>
  )
})
