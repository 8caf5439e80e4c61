/*
 * Lists the user's top-ups page by page, a card for each. A card shows the amount paid, any bonus,
 * and the facts of the payment as labelled rows.
 */
import { yuanText } from '#/lib/money.ts'
import { formatMallDateTime } from '#/lib/times.ts'
import { type WalletRecharge, walletService } from '#/services/mall/WalletService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** What the user has paid into the wallet. */
export function MallRechargeLogPage() {
  // `usePagedList` is a hook although it stands inside the markup, so it has to run on each render
  // and must not move behind a condition.
  return (
    <PageFrame topBar={<BuildAppBar title="充值记录" />}>
      <RefreshList
        controller={usePagedList(walletService.fetchWalletRechargePage)}
        padding="10px 12px 0"
        emptyText="暂无充值记录"
        itemBuilder={(_, recharge) => <RechargeCard recharge={recharge} />}
      />
    </PageFrame>
  )
}

/**
 * The one `refundStatus` that marks a card as refunded. Any other value shows as paid.
 */
const refunded = 10

function RechargeCard({ recharge }: { recharge: WalletRecharge }) {
  const { payPrice, bonusPrice, refundStatus, payTime } = recharge
  // Decides both the wording and the colour, and the colour is used for the status and the amount
  // alike, so the two can't disagree.
  const isRefunded = refundStatus === refunded
  const colour = isRefunded ? 'text-danger' : 'text-success'
  // The rows appear in the order written here, since `Object.entries` keeps the order of such text
  // keys. Each label is also the React key of its row, so it must be unique. A label that is a
  // whole number would jump to the front.
  const facts = {
    支付状态: <span className={colour}>{isRefunded ? '已退款' : '已支付'}</span>,
    充值渠道: recharge.payChannelName,
    充值单号: recharge.payOrderChannelOrderNo,
    充值时间: formatMallDateTime(payTime),
  }
  return (
    <article className="mb-2.5 rounded-xl bg-surface px-4 text-xs">
      <header className="flex items-baseline justify-between gap-3 border-line border-b py-3">
        <h2 className="shrink-0 text-sm">充值金额</h2>
        <p className={`text-right ${colour}`}>
          <strong className="font-semibold text-sm">{yuanText(payPrice)}</strong>
          {bonusPrice > 0 && `（赠送${yuanText(bonusPrice)}）`}
        </p>
      </header>
      <dl className="space-y-2 py-3">
        {Object.entries(facts).map(([label, fact]) => (
          <div key={label} className="flex flex-wrap gap-x-2">
            <dt className="shrink-0 text-muted">{label}</dt>
            <dd className="wrap-anywhere ml-auto text-right">{fact}</dd>
          </div>
        ))}
      </dl>
    </article>
  )
}
