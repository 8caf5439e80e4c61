/*
 * Draws the cashier from one page state that its parts share and observe, so choosing another
 * channel changes the total, the price per period and the pay button together. The pay bar appears
 * once the coupon is ready, because the amount depends on it. A tap there passes the login gate
 * and reaches the state, which follows the payment and calls back to close the page.
 */
import { observer } from 'mobx-react-lite'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { PayChannelCard } from '#/actions/payment/PayChannelCard.tsx'
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { closeWithAllAbove } from '#/navigator/stack.ts'
import { useEntry } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { openAgreement } from '#/ui/page/openAgreement.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { Amount } from './Amount.tsx'
import { CashierPageState } from './CashierPageState.ts'
import { ChangeCard } from './ChangeCard.tsx'
import { membershipText, periodPrice } from './membershipText.ts'
import { PayChannelRow } from './PayChannelRow.tsx'

/** Has the user pay for a membership, and closes with true once that is done. */
export const CashierPage = observer(function CashierPage({ args }: { args: ArgumentsOf<'/cashierPage'> }) {
  const entry = useEntry()
  // The callback closes this entry together with whatever lies above it, such as a dialog that is
  // still open. The value true is the result for the page that opened the cashier.
  const state = usePageState(
    (closed) => new CashierPageState(args, closed, () => closeWithAllAbove(entry, true)),
  )
  const { coupon } = state
  // Who is back from another app on a payment page of Alipay's still pays there.
  useReturnIntoSight(() => state.comeBack())
  return (
    <PageFrame
      topBar={<BuildAppBar title="收银台" />}
      bottomButton={coupon.status === 'ready' && <PayBar state={state} />}
    >
      <DataListView
        controller={coupon}
        loadingCentred
        contentBuilder={() => (
          <div className="h-full overflow-y-auto px-4 py-3">
            <Amount fen={state.amount} className="my-5 text-center text-4xl" />
            <Order state={state} />
            <Channels state={state} />
            <PeriodPrice state={state} />
          </div>
        )}
      />
    </PageFrame>
  )
})

interface PartProps {
  state: CashierPageState
}

/**
 * The total is the price less the discount of the chosen channel. With a price of 9900 fen and a
 * coupon of 1000, it is 8900 for a channel that allows the coupon and 9900 for one that doesn't.
 */
const Order = observer(function Order({ state }: PartProps) {
  return (
    <section className="divide-y divide-line rounded-2xl bg-surface px-4 shadow-[0_4px_16px_var(--shadow)]">
      <div className="py-3">
        <h2 className="font-semibold">订单详情</h2>
        <p className="mt-1.5 line-clamp-4 break-words text-muted">{membershipText(state.args)}</p>
      </div>
      <p className="flex justify-between gap-4 py-3">
        合计金额
        <span className="font-medium tabular-nums">￥{formatCentsAsYuan(state.amount)}</span>
      </p>
    </section>
  )
})

/**
 * The channels come filtered by the operator's switches. The row for changing the card depends on
 * the bank card channel being offered, not on its being chosen.
 */
const Channels = observer(function Channels({ state }: PartProps) {
  const { channels } = state
  return (
    <PayChannelCard
      rows={channels.map((channel) => <PayChannelRow key={channel.way} state={state} channel={channel} />)}
    >
      {channels.some(({ way }) => way === 'bankBind') && <ChangeCard state={state} />}
    </PayChannelCard>
  )
})

/**
 * The amount after the discount goes into the calculation, so both texts change with the channel.
 */
const PeriodPrice = observer(function PeriodPrice({ state }: PartProps) {
  const [period, share] = periodPrice(state.args, state.amount)
  return (
    <p className="mt-4 flex flex-wrap justify-center gap-x-2 text-muted text-sm tabular-nums">
      <span>{period}</span>
      <span className="text-main">￥{formatCentsAsYuan(state.amount)}</span>
      <span>{share}</span>
    </p>
  )
})

/**
 * The button is off while a payment is under way, and when the bank card channel is chosen but no
 * card is known. The state checks this again on confirming, since logging in comes between the tap
 * and the payment.
 */
const PayBar = observer(function PayBar({ state }: PartProps) {
  return (
    <div>
      <p className="pt-2 text-center text-muted text-xs">
        支付前请阅读
        <button
          type="button"
          className="finger-sized text-main underline active:opacity-60"
          onClick={() => openAgreement('vipUrl', () => '开店协议')}
        >
          《开店协议》
        </button>
      </p>
      <BottomSafeButton
        label={state.payment.isUnderWay ? '支付中...' : '确认支付'}
        icon="wallet"
        spends
        enabled={state.canPay}
        onTap={() => void ensureLoggedIn(() => state.confirmCashierPayment())}
      />
    </div>
  )
})
