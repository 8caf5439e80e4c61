/*
 * Draws the pick-up desk as two parts: a section to type and look up a code, and below it the
 * order that was found, with the button to confirm it. The page state holds the data. Typed text
 * goes to typeCode, which drops the order once the trimmed code differs, so the lower part
 * vanishes while the user edits. The keyboard's submit and the button start the same lookup, and
 * the state ignores a second one while the first is loading. After a confirmed collection the
 * state empties the code, which also takes the order away.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import type { PickUpOrder } from '#/services/mall/TradeOrderService.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MallPickUpVerifyPageState } from './MallPickUpVerifyPageState.ts'

/**
 * For the staff of a shop: finds an order by the code that the customer shows, and confirms that it was
 * collected.
 */
export const MallPickUpVerifyPage = observer(function MallPickUpVerifyPage() {
  const state = usePageState(() => new MallPickUpVerifyPageState())
  const { isQuerying, failure, query } = state
  // undefined before a lookup, null when the code has no order: both are falsy and keep the order
  // section away.
  const order = query?.value
  return (
    <PageFrame topBar={<BuildAppBar title="自提核销" />}>
      <div className="h-full space-y-3 overflow-y-auto p-3">
        <section className="rounded-xl bg-surface p-4">
          <h2 className="font-semibold text-base">核销码</h2>
          <div className="mt-3 flex h-13 items-center rounded-lg bg-fill text-xl [&_input]:text-center">
            <BuildInputField
              value={state.code}
              hint="请输入核销码"
              autoComplete="off"
              height={52}
              onChange={(text) => state.typeCode(text)}
              onSubmit={() => state.queryPickUpOrder()}
            />
          </div>
          {failure && <p className="mt-2 text-[13px] text-danger">{failure}</p>}
          <div className="mt-4">
            <AppButton
              label={isQuerying ? '查询中...' : '查询核销'}
              enabled={!isQuerying}
              height={44}
              onTap={() => state.queryPickUpOrder()}
            />
          </div>
        </section>
        {order && <FoundOrder order={order} onConfirm={() => state.confirmPickUpOrder(order)} />}
      </div>
    </PageFrame>
  )
})

function FoundOrder({ order, onConfirm }: { order: PickUpOrder; onConfirm: () => void }) {
  // Each key is the label on screen and also the React key of its row, so no two labels may be the
  // same. Spreading a missing store name adds no entry, which leaves that row out. The last row
  // counts the entries of items: two entries read 2 件.
  const facts = {
    订单编号: order.no,
    收货人: order.receiverName,
    手机号: order.receiverMobile,
    ...(order.pickUpStoreName && { 自提门店: order.pickUpStoreName }),
    商品数量: `${order.items.length} 件`,
  }
  return (
    <section className="rounded-xl bg-surface p-4">
      <h2 className="flex items-center gap-1.5 font-semibold text-base">
        <Icon name="checkCircle" size={20} colour="var(--success)" />
        核销信息
      </h2>
      <dl className="my-4 space-y-2.5">
        {Object.entries(facts).map(([label, fact]) => (
          <div key={label} className="flex items-baseline">
            <dt className="w-17.5 shrink-0 text-[13px] text-muted">{label}</dt>
            <dd className="wrap-anywhere min-w-0">{fact}</dd>
          </div>
        ))}
      </dl>
      <AppButton
        label="确认核销"
        fillColour="var(--success)"
        labelColour="var(--page)"
        height={44}
        onTap={onConfirm}
      />
    </section>
  )
}
