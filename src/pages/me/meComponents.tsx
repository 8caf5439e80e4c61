/*
 * Maps the component names of the server's layout to what the user's own page draws for them. The
 * shared views are spread first, so an entry here replaces a shared one of the same name and the
 * rest stay as they are.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { table } from '#/lib/table.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { componentViews } from '../components.tsx'
import { AppCarousel } from '../media/AppCarousel.tsx'
import { MenuSwiperComponent } from '../menus/MenuSwiperComponent.tsx'
import { BuildCommissionCard } from './BuildCommissionCard.tsx'
import { BuildNotificationPrompt } from './BuildNotificationPrompt.tsx'
import { BuildUserCard } from './BuildUserCard.tsx'
import { MallCouponShortcuts, MallOrderShortcuts } from './mallShortcuts.tsx'
import { UserWalletCard } from './UserWalletCard.tsx'
import { useUserData } from './useUserData.ts'

/** What the operator can put on the user's own page: the components of all pages, and some of its own. */
export const meComponentViews: typeof componentViews = table({
  ...componentViews,
  AppCarousel: ChosenPictures,
  AppMenuSwiper: observer(MenuWithOrders),
  AppNotification: BuildNotificationPrompt,
  AppUserCard: BuildUserCard,
  AppUserWallet: BuildCommissionCard,
  UserCoupon: MallCouponShortcuts,
  UserOrder: MallOrderShortcuts,
  UserWallet: UserWalletCard,
})

/** The server's present banners stand on other pages. */
function ChosenPictures({ property }: ComponentProps<typeof AppCarousel>) {
  // Only an explicit false passes: with `autoData` missing, `AppCarousel` would turn to the
  // server's feeds, so nothing is drawn.
  return property.autoData === false && <AppCarousel property={property} />
}

/**
 * Wrapped in `observer` in the table above, since `useUserData` reads the current user and
 * `userLoads` while rendering.
 */
function MenuWithOrders({ property }: ComponentProps<typeof MenuSwiperComponent>) {
  const hasUnlockOrder = useUserData(earningsService.fetchHasUnlockOrder)
  return <MenuSwiperComponent property={property} hasUnlockOrder={hasUnlockOrder} />
}
