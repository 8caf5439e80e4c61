/*
 * Shows how a payment has ended and offers the ways on from there. The page state holds the stage,
 * the order and any failure; the stage picks a title and mark from a fixed table, while a failure
 * takes the place of that verdict and offers a retry. The row of buttons below observes the same
 * state by itself, so it can change after the verdict is already on screen.
 */
import { observer } from 'mobx-react-lite'
import type { PaymentStage } from '#/actions/payment/paymentStage.ts'
import { showIndexTab } from '#/actions/showIndexTab.ts'
import { yuanText } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { MallPayResultPageState } from './MallPayResultPageState.ts'

/**
 * One object serves the three stages without a result, so moving between them changes nothing in
 * the verdict.
 */
const waiting = { title: '正在查询支付结果...', mark: <Spinner size={48} /> }
/**
 * What both bad endings share. Each spreads it and adds a title of its own.
 */
const failed = {
  className: 'text-danger',
  mark: <Icon name="errorCircle" size={72} colour="var(--danger)" />,
}

/**
 * The Record type demands an entry for each PaymentStage, so a new stage doesn't compile until it
 * has a title and a mark here.
 */
const verdicts: Record<PaymentStage, { title: string; mark: React.ReactNode; className?: string }> = {
  opened: waiting,
  handedOver: waiting,
  checking: waiting,
  paid: { title: '支付成功', mark: <Icon name="checkCircle" size={72} colour="#4CAF50" /> },
  refused: { title: '支付失败', ...failed },
  closed: { title: '该订单已关闭', ...failed },
}

/** The result of a payment, and the next steps. */
export const MallPayResultPage = observer(function MallPayResultPage(props: {
  args: ArgumentsOf<'/mallPayResultPage'>
}) {
  // The state receives the `closed` signal, with which it stops asking once the page is gone.
  const state = usePageState((closed) => new MallPayResultPageState(props.args, closed))
  const { stage, order, failure } = state
  const { title, mark, className } = verdicts[stage]
  // The amount and the order number depend on the stage alone, not on the verdict block above
  // them. A paid order with price 0 shows no amount, and one without a number leaves out that
  // line.
  return (
    <PageFrame topBar={<BuildAppBar title="支付结果" />}>
      <div className="flex h-full flex-col items-center overflow-y-auto px-4 pt-16 pb-[calc(var(--inset-bottom)+16px)] text-center">
        {failure ? (
          <StateNotice message={failure} onRetry={() => void state.lookUp()} />
        ) : (
          <div role="status" className="flex flex-col items-center gap-4">
            <div className="grid h-18 place-items-center">{mark}</div>
            <h2 className={`font-semibold text-xl ${className ?? ''}`}>{title}</h2>
          </div>
        )}
        {stage === 'paid' && order.price > 0 && (
          <p className="mt-3 font-bold text-[28px] tabular-nums">{yuanText(order.price)}</p>
        )}
        {stage === 'paid' && order.orderNo && (
          <p className="wrap-anywhere mt-2 max-w-full text-[13px] text-muted">订单号：{order.orderNo}</p>
        )}
        <NextSteps state={state} />
      </div>
    </PageFrame>
  )
})

/**
 * An observer of its own, because `isCombination` may turn true only after the payment is known;
 * the page above doesn't read it and needn't render again for it.
 */
const NextSteps = observer(function NextSteps({ state }: { state: MallPayResultPageState }) {
  const replace = useReplace()
  const { stage, canPayAgain, isCombination, args } = state
  const { payOrderId, orderType } = args
  const isRecharge = orderType === 'recharge'
  // Not the same as `canPayAgain`: with `payOrderId` 0 and stage 'refused' this is true, yet there
  // is no order to pay again. It only decides whether the button to the orders is outlined or
  // filled.
  const hasFailed = stage === 'refused' || stage === 'closed'
  const measures = 'min-w-0 text-[15px]!'
  return (
    <div className="mt-10 flex w-full gap-4">
      {canPayAgain && (
        <Button
          size="wide"
          className={measures}
          onClick={() => replace('/mallCashierPage', { payOrderId, orderType, isCombination })}
        >
          重新支付
        </Button>
      )}
      <Button size="wide" look="outlined" className={measures} onClick={() => showIndexTab()}>
        返回首页
      </Button>
      <Button
        size="wide"
        look={hasFailed ? 'outlined' : 'filled'}
        className={measures}
        onClick={() => replace(isRecharge ? '/mallRechargeLogPage' : '/mallOrderListPage')}
      >
        查看订单
      </Button>
      {stage === 'paid' && isCombination && (
        <Button
          size="wide"
          look="outlined"
          className={measures}
          onClick={() => replace('/mallMyGrouponPage')}
        >
          我的拼团
        </Button>
      )}
    </div>
  )
})
