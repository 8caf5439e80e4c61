/*
 * Shows a summary of the watched goods with up to three of them below, or a hint on how to begin
 * when there are none. `priceAlerts` has done the counting and comparing by the time the view
 * runs, so the view only picks icon, title and colours by `dropped`.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { card } from '../card.tsx'
import { MoreRow } from '../MoreRow.tsx'
import { CardHead } from '../summaries/CardHead.tsx'
import { PriceAlertRow } from './PriceAlertRow.tsx'
import { priceAlerts } from './priceAlerts.ts'

/**
 * Shared by the goods and the last row: a tap on one of the goods opens the same page and doesn't
 * say which it was.
 */
const openPriceAlerts = () => pushNamedRoute('/priceAlertPage', { tabIndex: 1 })

/** What has become of the prices that the user has watched. */
export const priceAlertCard = card(priceAlerts, ({ goods, total, dropped, largestDrop }) => {
  // Goes by the list and not by `total`, so a result with a `total` of 7 but no goods shows the
  // hint too.
  if (goods.length === 0) return <NothingWatched />
  // `total` can exceed the list that was sent: with 3 goods and a `total` of 7 the last row
  // appears and says 7, with 3 and 3 it is left out.
  const shown = goods.slice(0, 3)
  return (
    <section
      className={`w-full rounded-xl bg-linear-to-br ${dropped > 0 ? 'from-[#ff7043] to-[#e64a19]' : 'from-[#43a047] to-[#2e7d32]'}`}
    >
      <div className="p-4">
        <CardHead
          icon={dropped > 0 ? 'trendDown' : 'bellRinging'}
          title={dropped > 0 ? '有商品降价啦' : '降价提醒'}
          figures={[
            ['监控中', total],
            ['已降价', dropped],
            largestDrop > 0 && ['最大降幅', yuanText(largestDrop)],
          ]}
        />
      </div>
      <div className="rounded-b-xl border border-line border-t-0 bg-page px-3 pb-3">
        {shown.map((one, index) => (
          <PriceAlertRow key={index} goods={one} onTap={openPriceAlerts} />
        ))}
        {total > shown.length && <MoreRow text={`查看全部（共 ${total} 件）`} onTap={openPriceAlerts} />}
      </div>
    </section>
  )
})

function NothingWatched() {
  return (
    <div className="flex w-full items-center gap-3 rounded-xl bg-fill p-4">
      <Icon name="bellOff" colour="var(--muted)" />
      <div>
        <p className="font-medium">还没设置降价提醒哦</p>
        <p className="mt-0.5 text-muted text-xs">去商品详情页添加，降价第一时间通知你</p>
      </div>
    </div>
  )
}
