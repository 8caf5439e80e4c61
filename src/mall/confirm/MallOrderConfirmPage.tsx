/*
 * Builds the page on which an order is checked before it is placed. MallOrderConfirmPageState
 * holds the remark and the OrderPricing, and the sections observe what they need from them. The
 * content gives way to a loading mark only while the settlement is loading. When it has failed,
 * delivery and goods stay, and the sections below them are exchanged for MissingPrice.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useReplace } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { CrossFade } from '#/ui/list/CrossFade.tsx'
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
import type { OrderPricing } from './OrderPricing.ts'
import { PointsCard } from './PointsCard.tsx'
import { RemarkField } from './RemarkField.tsx'

/** An order before it is placed: delivery, goods, coupon, points and price. */
export const MallOrderConfirmPage = observer(function MallOrderConfirmPage(props: {
  args: ArgumentsOf<'/mallOrderConfirmPage'>
}) {
  // Handed to the state, which uses it to go on to the next page once the order is placed.
  const replace = useReplace()
  const state = usePageState((closed) => new MallOrderConfirmPageState(props.args, closed, replace))
  const { pricing } = state
  const { status } = pricing.settlement
  // A failed settlement is not counted here: the user must still reach the delivery choice, since
  // changing it may bring a price.
  const isLoading = status === 'loading'
  return (
    <PageFrame topBar={<BuildAppBar title="确认订单" />} bottomBar={<ConfirmBar state={state} />}>
      <CrossFade id={isLoading ? 'loading' : 'order'} millis={400} className="h-full">
        {isLoading ? (
          <LoadingOverlay radius={12} />
        ) : (
          <SettingsList>
            {/* The same with and without a price: the user may be typing here when it comes. */}
            <DeliveryChoice state={state} />
            <SettingsSection>
              {pricing.lines.map((line) => (
                <OrderLineRow key={line.skuId} line={line} />
              ))}
            </SettingsSection>
            {status === 'failed' ? (
              <MissingPrice pricing={pricing} />
            ) : (
              <>
                <RemarkField state={state} />
                <PointsCard state={state} />
                <CouponRow pricing={pricing} />
                <BuildPriceRows pricing={pricing} />
              </>
            )}
          </SettingsList>
        )}
      </CrossFade>
    </PageFrame>
  )
})

/** Shown when the server has no price for the order: another delivery or address may help. */
const MissingPrice = observer(function MissingPrice({ pricing }: { pricing: OrderPricing }) {
  const { failure } = pricing
  // An empty choice changes nothing in the order and only tries for a price again.
  if (failure) return <EmptyStateView message={failure} onTap={() => pricing.choose({})} />
  // The settlement has failed, yet the pricing holds no failure, so there is no message to show
  // and the loading mark fills the place.
  return (
    <div className="p-4">
      <LoadingOverlay radius={12} />
    </div>
  )
})

/**
 * Shows a line with its price once one is known, and with its count alone before that.
 */
function OrderLineRow({ line }: { line: OrderLine }) {
  // Name, picture and price have defaults so that the row can be drawn while a line has little
  // more than its skuId and count.
  const { spuName = '', picUrl = '', skuText, price = 0, payPrice, count } = line
  // A payPrice of 0 is a price too, hence the test against undefined. With price 0 and payPrice 0
  // the price is drawn; with price 0 and no payPrice a count of 2 gives just x2.
  const hasPrice = price > 0 || payPrice !== undefined
  return (
    <article aria-label={spuName} className="flex gap-2.5 p-3.5">
      <OrderedGoods goods={{ spuName, picUrl, skuText }} size={70} tall>
        {hasPrice ? (
          <OrderItemPrice
            item={{ price, payPrice: payPrice ?? 0, count }}
            className="font-semibold text-[15px] text-main!"
          />
        ) : (
          <p className="mt-1 text-right text-muted text-xs">x{count}</p>
        )}
      </OrderedGoods>
    </article>
  )
}
