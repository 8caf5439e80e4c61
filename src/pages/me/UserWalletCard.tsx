/*
 * Shows the balance, points and coupons of the signed-in user, with a fourth cell that is only a
 * way to the wallet. Balance and coupon count are loaded through `useUserData`, so they follow the
 * user and the page's `userLoads`; the points come straight from `appGlobals`. Every tap passes
 * the login gate with the route of its cell. The card has to stand inside `MePageContext`, or
 * `useMePage` throws.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { couponService, couponStatus } from '#/services/mall/CouponService.ts'
import { walletService } from '#/services/mall/WalletService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useMePage } from './MePageContext.ts'
import { useUserData } from './useUserData.ts'

/** Only how many there are is of interest. */
const fetchUsableCoupons = () => couponService.fetchMyCouponPage({ status: couponStatus.usable, pageSize: 1 })

/** What the user has in the mall. */
export const UserWalletCard = observer(function UserWalletCard(props: {
  property: { style?: ComponentStyle }
}) {
  const { currentUser, pointsAlias } = appGlobals
  const wallet = useUserData(walletService.fetchWallet)
  const coupons = useUserData(fetchUsableCoupons)
  const { isGuest } = useMePage()
  // A guest sees zeros, but only after the server has answered: before that `isGuest` is false and
  // the undefined value becomes dashes.
  const balance = isGuest ? '0.00' : wallet && formatCentsAsYuan(wallet.balance)
  return (
    <BuildDiyStyledContainer map={props.property.style}>
      <div className="flex justify-between gap-1 px-4">
        <WalletCell label="账户余额" route="/mallWalletPage">
          <Amount value={balance} unit="元" />
        </WalletCell>
        <WalletCell label={pointsAlias} route="/mallPointPage">
          <Amount value={isGuest ? 0 : currentUser?.point} unit="个" />
        </WalletCell>
        <WalletCell label="优惠券" route="/mallCouponListPage">
          <Amount value={isGuest ? 0 : coupons && (coupons.total ?? 0)} unit="张" />
        </WalletCell>
        <WalletCell label="我的钱包" route="/mallWalletPage">
          <Icon name="wallet" size={22} colour="var(--main)" />
        </WalletCell>
      </div>
    </BuildDiyStyledContainer>
  )
})

interface WalletCellProps {
  label: string
  route: '/mallWalletPage' | '/mallPointPage' | '/mallCouponListPage'
  children: ReactNode
}

/**
 * The whole cell is one button; `children` sit in a row of fixed height, so that the labels line
 * up under text and icon alike.
 */
function WalletCell({ label, route, children }: WalletCellProps) {
  return (
    <button
      type="button"
      className="flex flex-col items-center gap-2 whitespace-nowrap text-[11px] active:opacity-60"
      onClick={() => pushRouteRequiringLogin(route)}
    >
      <span className="flex h-6 items-center">{children}</span>
      <span className="text-muted">{label}</span>
    </button>
  )
}

/** Dashes stand for an amount that has not come. */
function Amount({ value = '--', unit }: { value?: string | number; unit: string }) {
  // The default steps in for undefined only, so a real 0 is shown as 0.
  return (
    <span>
      <span className="mr-0.75 font-medium text-sm">{value}</span>
      <span className="text-muted text-xs">{unit}</span>
    </span>
  )
}
