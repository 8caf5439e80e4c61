/*
 * Shows the order form for goods paid with points: the delivery address, the goods, and a bar with
 * the price and the submit button. The goods come with the route's arguments, so the address is
 * the one thing loaded here. A tap on the address lets the user choose another, which then goes
 * before the default one. Submitting is left to the state, which closes the page once the order is
 * placed.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { PlaceButton } from '../address/PlaceButton.tsx'
import { CreateOrderPageState } from './CreateOrderPageState.ts'

/** The order for goods that are paid with points. */
export const CreateOrderPage = observer(function CreateOrderPage({
  args,
}: {
  args: ArgumentsOf<'/createOrder'>
}) {
  const close = useClose()
  // The state calls close with true after a successful order; a failed or refused one leaves the
  // page open for another try.
  const state = usePageState(() => new CreateOrderPageState(args, close))
  const { defaultAddress } = state
  // An order does not depend on this retry: when the default address failed to load, the hint asks
  // the user to tap and choose one.
  useRetryLoading(defaultAddress)
  // The price is a number of points, shown as what goes off the balance: 200 reads -200. The state
  // compares the same price with the points spent to tell whether an earlier try went through.
  const { price, storeName, image } = args
  return (
    <PageFrame
      topBar={<BuildAppBar title="填写订单" />}
      backgroundColor="linear-gradient(var(--glow), var(--page) 280px)"
      bottomBar={
        <BottomBar className="gap-6">
          <span className="font-semibold text-base">
            积分<span className="ml-1 text-xl">-{price}</span>
          </span>
          <div className="min-w-0 flex-1">
            <AppButton
              label="提交订单"
              spends
              fontSize={16}
              height={45}
              cornerRadius={24}
              onTap={() => state.submitPointsOrder()}
            />
          </div>
        </BottomBar>
      }
    >
      <div className="h-full space-y-2 overflow-y-auto p-3">
        <PlaceButton
          place={state.address}
          hint={state.missingAddress.hint}
          onTap={() => state.choosePointsOrderAddress()}
        />
        <section className="rounded-xl bg-surface p-4">
          <h2 className="wrap-anywhere mb-2 line-clamp-2 font-semibold text-base text-text/75">
            {storeName}
          </h2>
          <NetworkImageView address={image} height={312} className="block rounded-xl" />
        </section>
      </div>
    </PageFrame>
  )
})
