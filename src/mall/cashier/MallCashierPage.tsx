/*
 * Draws the cashier: the amount with its countdown, the channels to choose from and the pay
 * button. All parts read one page state, so an expiry that the countdown brings to light also
 * turns off the button. Taps go back to that state, which runs the payment and leaves for the page
 * of the result.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { PayChannelCard } from '#/actions/payment/PayChannelCard.tsx'
import { formatTimeLeft } from '#/lib/countdown.ts'
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { RadioRow } from '#/ui/form/RadioRow.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useRemainingTime } from '#/ui/useRemainingTime.ts'
import { MallCashierPageState } from './MallCashierPageState.ts'

/** Has the user pay for an order of the mall or for money in the wallet. */
export const MallCashierPage = observer(function MallCashierPage(props: {
  args: ArgumentsOf<'/mallCashierPage'>
}) {
  const replace = useReplace()
  // The state gets `replace` because it leaves the page by itself once the payment is settled.
  const state = usePageState((closed) => new MallCashierPageState(props.args, closed, replace))
  return (
    <PageFrame
      topBar={<BuildAppBar title="收银台" />}
      bottomButton={state.bill.status === 'ready' && <PayButton state={state} />}
    >
      <DataListView
        controller={state.bill}
        loadingCentred
        contentBuilder={() => (
          <div className="h-full overflow-y-auto px-4 py-3">
            <AmountCard state={state} />
            <Channels state={state} />
          </div>
        )}
      />
    </PageFrame>
  )
})

interface PartProps {
  state: MallCashierPageState
}

const AmountCard = observer(function AmountCard({ state }: PartProps) {
  // The order is missing when the bill was refused, and the texts below then fall back to their
  // defaults.
  const { order, obstacle } = state.bill.value ?? {}
  // Expiry wins over the obstacle. Either one takes the place of the countdown, which is unmounted
  // and so no longer runs.
  const refusal = state.isExpired ? '支付已过期' : obstacle
  return (
    <section className="rounded-2xl bg-surface px-4 py-6 text-center shadow-[0_4px_16px_var(--shadow)]">
      <p className="line-clamp-2 text-balance text-sm">{order?.subject ?? '商品订单'}</p>
      <p className="my-2 font-bold text-4xl tabular-nums">
        <span className="font-semibold text-xl">¥</span>
        {formatCentsAsYuan(order?.price)}
      </p>
      {refusal && <p className="text-[13px] text-danger">{refusal}</p>}
      {!refusal && order?.expireTime && <PayCountdown end={order.expireTime} onEnd={() => state.expire()} />}
    </section>
  )
})

const Channels = observer(function Channels({ state }: PartProps) {
  const { balance } = state.wallet.value ?? {}
  // The wallet loads apart from the bill, so its balance may still be missing. That shows as '--',
  // while a real balance of 0 is formatted as an amount.
  const walletText = `余额: ¥${balance === undefined ? '--' : formatCentsAsYuan(balance)}`
  return (
    <PayChannelCard
      rows={state.channels.map((channel) => {
        const { code, title, icon, colour } = channel
        const subtitle = code === 'wallet' ? walletText : channel.subtitle
        return (
          <RadioRow
            key={code}
            isChosen={channel === state.channel}
            picture={<Icon name={icon} size={28} colour={colour} />}
            onTap={() => state.choose(channel)}
          >
            {title}
            {subtitle && <span className="mt-0.5 block text-muted text-xs">{subtitle}</span>}
          </RadioRow>
        )
      })}
    />
  )
})

const PayButton = observer(function PayButton({ state }: PartProps) {
  const { payment, isExpired, bill } = state
  const isPaying = payment.isUnderWay
  // Paying comes first: if the time runs out during a payment, the label still says that it is
  // going on.
  const label = isPaying ? '支付中...' : isExpired ? '已过期' : '立即支付'
  // A bill without codes also turns the button off, as happens when the order is refused or no
  // channel is enabled for it.
  return (
    <BottomSafeButton
      label={label}
      spends
      enabled={!isPaying && !isExpired && bill.value?.codes.length !== 0}
      onTap={() => void state.startPayment()}
    />
  )
})

interface PayCountdownProps {
  end: Date
  /**
   * May return a promise, as `expire` does: the end of the countdown only starts a check with the
   * server.
   */
  onEnd: () => unknown
}

/** How long the user can still pay. */
function PayCountdown({ end, onEnd }: PayCountdownProps) {
  const line = useRef<HTMLParagraphElement>(null)
  const remaining = useRemainingTime(end, line, onEnd)
  return (
    <p ref={line} className="text-[13px] text-muted tabular-nums">
      剩余支付时间 {formatTimeLeft(remaining)}
    </p>
  )
}
