/*
 * Shows one free meal and leads the user through signing up for it. The page's state is built once
 * from the route's arguments and shared by the shop card, the requirements and the button at the
 * bottom. Shop and activity stay as they were passed in; only the sign-up is loaded, and it
 * decides what the button says. A tap goes to the state's proceed(), which opens the standing
 * sign-up or starts a new one.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { signupStatus } from '#/services/activities/BaodanService.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { MealPicture } from '../MealPicture.tsx'
import { roundCap, shareText } from '../mealTexts.ts'
import { openFreeMealShop } from '../openFreeMealShop.ts'
import { ReviewTag } from '../ReviewTag.tsx'
import { ShopActions } from '../ShopActions.tsx'
import { BaodanDetailPageState } from './BaodanDetailPageState.ts'
import { FreeMealRequirements } from './FreeMealRequirements.tsx'
import { FreeMealRules } from './FreeMealRules.tsx'

/** A meal of which a shop pays a part back; the user signs up here before they order. */
export function BaodanDetailPage({ args }: { args: ArgumentsOf<'/baodanDetailPage'> }) {
  const state = usePageState(() => new BaodanDetailPageState(args))
  // Without an access token start() loads nothing, and the sign-up stays undefined. proceed() then
  // fetches it after the login, before it asks for a number.
  useReloadWithUser(() => state.start())
  return (
    <PageFrame topBar={<BuildAppBar title="霸王餐详情" />} bottomBar={<NextStep state={state} />}>
      <PullRefreshWrapper>
        <div className="space-y-3 px-3 pt-1 pb-5">
          <ShopCard state={state} />
          <FreeMealRequirements activity={state.activity} />
          <FreeMealRules />
        </div>
      </PullRefreshWrapper>
    </PageFrame>
  )
}

/**
 * Needs no observer, as it reads only the shop and the activity, which are set in the constructor.
 * Anything taken from `signup` here would not follow its changes.
 */
function ShopCard({ state }: { state: BaodanDetailPageState }) {
  const { name, picture, deliveryDistance, actionUrl } = state.shop
  const { planActivityType, userMaxCommission, userRatio } = state.activity
  const badge = 'rounded bg-main/10 px-1 text-main leading-5'
  return (
    <section className="rounded-2xl bg-surface p-3">
      <div className="flex gap-3">
        <div className="min-w-0 flex-1">
          <h1 className="truncate font-medium text-lg">{name}</h1>
          <p className="mt-1 text-muted text-xs">{deliveryDistance}</p>
        </div>
        <MealPicture address={picture} />
      </div>
      <p className="mt-3 flex flex-wrap items-center gap-1.5 text-xs">
        <span className={badge}>返</span>
        按实付的{shareText(userRatio)}%返
        <span className={badge}>最高返{roundCap(userMaxCommission)}</span>
        <ReviewTag planActivityType={planActivityType} />
      </p>
      <ShopActions
        shopName={name}
        labels={['复制店铺名', '领外卖红包', '进店查看']}
        onOpen={() => openFreeMealShop(actionUrl)}
      />
    </section>
  )
}

/** By the state of the sign-up; after an order there is nothing left to do here. */
const steps: Record<number, [label: string, enabled: boolean]> = {
  [signupStatus.open]: ['已报名，前往下单', true],
  [signupStatus.ordered]: ['已下单', false],
  [signupStatus.cancelled]: ['已取消，可重新抢单', true],
  [signupStatus.done]: ['已完成', false],
}

/**
 * Ordered and done have to stay disabled: proceed() checks for a standing sign-up only when none
 * has been loaded, so with either of these it would go on to ask for a number. A cancelled one
 * takes that same path on purpose, to sign up again.
 */
const NextStep = observer(function NextStep({ state }: { state: BaodanDetailPageState }) {
  // The value is undefined before it has loaded and null without a sign-up; both look up -1. A
  // status that has no entry in `steps` gets the same enabled button for signing up.
  const [label, enabled] = steps[state.signup.value?.status ?? -1] ?? ['立即抢单', true]
  return (
    <BottomBar className="">
      <div className="flex-1">
        <AppButton label={label} enabled={enabled} cornerRadius={24} onTap={() => state.proceed()} />
      </div>
    </BottomBar>
  )
})
