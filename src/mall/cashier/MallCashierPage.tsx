import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { formatCentsAsYuan } from '#/net/format.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MallCashierPageState } from './MallCashierPageState.ts'
import { PayChannelRow } from './PayChannelRow.tsx'
import { PayCountdown } from './PayCountdown.tsx'

/** Has the user pay for an order of the mall or for money in the wallet. */
export const MallCashierPage = observer(function MallCashierPage(props: {
  args: ArgumentsOf<'/mallCashierPage'>
}) {
  const replace = useReplace()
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

const card = 'rounded-2xl bg-surface shadow-[0_4px_16px_var(--shadow)]'

const AmountCard = observer(function AmountCard({ state }: PartProps) {
  const { order, obstacle } = state.bill.value ?? {}
  const refusal = state.isExpired ? '支付已过期' : obstacle
  return (
    <section className={`${card} px-4 py-6 text-center`}>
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
  const walletText = `余额: ¥${balance === undefined ? '--' : formatCentsAsYuan(balance)}`
  return (
    <section className={`${card} mt-4 overflow-hidden`}>
      <h2 className="px-4 pt-4 pb-1 font-semibold">选择支付方式</h2>
      {state.bill.value?.codes.length ? (
        <div role="radiogroup" aria-label="选择支付方式" className="divide-y divide-line">
          {state.channels.map((channel) => (
            <PayChannelRow
              key={channel.code}
              channel={channel}
              subtitle={channel.code === 'wallet' ? walletText : channel.subtitle}
              isChosen={channel === state.channel}
              onTap={() => state.choose(channel)}
            />
          ))}
        </div>
      ) : (
        <p className="px-4 py-8 text-center text-muted">暂无可用支付方式</p>
      )}
    </section>
  )
})

const PayButton = observer(function PayButton({ state }: PartProps) {
  const { payment, isExpired, bill } = state
  const isPaying = payment.isUnderWay
  const label = isPaying ? '支付中...' : isExpired ? '已过期' : '立即支付'
  return (
    <BottomSafeButton
      label={label}
      enabled={!isPaying && !isExpired && bill.value?.codes.length !== 0}
      onTap={() => void state.startPayment()}
    />
  )
})
