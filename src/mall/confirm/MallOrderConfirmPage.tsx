import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { OrderItemPrice } from '../orders/OrderItemPrice.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import { BuildPriceRows } from './BuildPriceRows.tsx'
import { ConfirmBar } from './ConfirmBar.tsx'
import { CouponRow } from './CouponRow.tsx'
import { DeliveryChoice } from './DeliveryChoice.tsx'
import { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'
import { PointsCard } from './PointsCard.tsx'
import { RemarkField } from './RemarkField.tsx'

/** An order before it is placed: delivery, goods, coupon, points and price. */
export function MallOrderConfirmPage({ args }: { args: ArgumentsOf<'/mallOrderConfirmPage'> }) {
  const replace = useReplace()
  const state = usePageState((closed) => new MallOrderConfirmPageState(args, closed, replace))
  const { pricing } = state
  const { settlement } = pricing
  return (
    <PageFrame topBar={<BuildAppBar title="确认订单" />} bottomBar={<ConfirmBar state={state} />}>
      <DataListView
        controller={settlement}
        loadingCentred
        errorView={<OrderWithoutPrice state={state} />}
        contentBuilder={() => (
          <SettingsList>
            <DeliveryChoice state={state} />
            <SettingsSection>
              {pricing.lines.map((line) => (
                <OrderLineRow key={line.skuId} line={line} />
              ))}
            </SettingsSection>
            <RemarkField state={state} />
            <PointsCard state={state} />
            <CouponRow pricing={pricing} />
            <BuildPriceRows pricing={pricing} />
          </SettingsList>
        )}
      />
    </PageFrame>
  )
}

/** Shown when the server has no price for the order: another delivery or address may help. */
const OrderWithoutPrice = observer(function OrderWithoutPrice({
  state,
}: {
  state: MallOrderConfirmPageState
}) {
  const { pricing } = state
  return (
    <div className="size-full">
      <SettingsList>
        <DeliveryChoice state={state} />
        {pricing.failure ? (
          <EmptyStateView message={pricing.failure} onTap={() => pricing.choose({})} />
        ) : (
          <div className="p-4">
            <LoadingOverlay radius={12} />
          </div>
        )}
      </SettingsList>
    </div>
  )
})

function OrderLineRow({ line }: { line: OrderLine }) {
  const { spuName = '', picUrl = '', skuText, price = 0, payPrice = 0, count } = line
  return (
    <article aria-label={spuName} className="flex gap-2.5 p-3.5">
      <OrderedGoods goods={{ spuName, picUrl, skuText }} size={70} tall>
        <OrderItemPrice item={{ price, payPrice, count }} className="font-semibold text-[15px] text-main!" />
      </OrderedGoods>
    </article>
  )
}
