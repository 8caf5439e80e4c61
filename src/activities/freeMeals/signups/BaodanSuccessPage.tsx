/*
 * Shows a fresh or still open sign-up with its shop, the steps to order and a way to cancel. The
 * shop's details come from the route's arguments and stay as they are, while
 * BaodanSuccessPageState follows the status and drives the buttons. A status not yet loaded counts
 * as open, so the cancel button is there from the start and goes once the server reports another
 * status.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Button } from '#/ui/form/Button.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MealPicture } from '../MealPicture.tsx'
import { needsReview } from '../mealTexts.ts'
import { ShopActions } from '../ShopActions.tsx'
import { BaodanSuccessPageState } from './BaodanSuccessPageState.ts'
import { CashBackTags } from './CashBackTags.tsx'
import { OrderSteps } from './OrderSteps.tsx'

/** What to do after signing up for a meal, and how long there is for it. */
export const BaodanSuccessPage = observer(function BaodanSuccessPage({
  args,
}: {
  /**
   * A row of the task list passes its whole sign-up here, so the page can draw the shop before any
   * request is answered.
   */
  args: ArgumentsOf<'/baodanSuccessPage'>
}) {
  const close = useClose()
  // The state gets close as well, because a successful cancel closes the page with true. The task
  // row compares the result with exactly that to learn of the cancellation.
  const state = usePageState((closed) => new BaodanSuccessPageState(args, closed, close))
  // An empty planActivityType counts as needing a review, so in doubt the text at the bottom asks
  // for one.
  const { poiName, poiPicture, planActivityType } = args
  return (
    <PageFrame
      topBar={<BuildAppBar title="抢单成功" />}
      bottomBar={
        state.isOpen && (
          <BottomBar className="">
            <Button size="wide" look="outlined" onClick={state.cancel}>
              取消报名
            </Button>
          </BottomBar>
        )
      }
    >
      <PullRefreshWrapper>
        <div className="space-y-3 px-3 pt-1 pb-5">
          <section className="rounded-2xl bg-surface p-3">
            <div className="flex justify-between gap-3">
              <h1 className="truncate font-semibold text-lg">{poiName}</h1>
              <MealPicture address={poiPicture} />
            </div>
            <CashBackTags signup={args} />
            <ShopActions
              shopName={poiName}
              labels={['复制店名', '领取外卖红包', '进店下单']}
              onOpen={state.openOrder}
            />
          </section>
          <OrderSteps state={state} />
          <p className="rounded-2xl bg-surface p-3 text-success">
            {needsReview(planActivityType)
              ? '订单完成后，需完成用餐评价，评价后返现到账'
              : '订单完成后，无需评价，确认收货返现到账'}
          </p>
        </div>
      </PullRefreshWrapper>
    </PageFrame>
  )
})
