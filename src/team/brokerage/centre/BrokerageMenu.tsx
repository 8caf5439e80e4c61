/*
 * Draws a grid of shortcuts from one constant table, and a tap pushes the route of its entry.
 */
import type { RouteName } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'

/**
 * The order here is the order on screen. Titles also serve as React keys, so two entries must not
 * share one. `RouteName` and `IconName` let the type check reject a name that they do not contain.
 */
const entries: { title: string; icon: IconName; route: RouteName }[] = [
  { title: '我的团队', icon: 'people', route: '/mallBrokerageTeamPage' },
  { title: '佣金明细', icon: 'wallet', route: '/mallBrokerageWalletPage' },
  { title: '分销订单', icon: 'orderForm', route: '/mallBrokerageOrderPage' },
  { title: '推广商品', icon: 'store', route: '/mallBrokerageGoodsPage' },
  { title: '推广排行', icon: 'trophy', route: '/mallBrokeragePromoterPage' },
  { title: '佣金排行', icon: 'coin', route: '/mallBrokerageRankingPage' },
  { title: '申请提现', icon: 'dollar', route: '/cashPage' },
]

/**
 * Seven entries in four columns make a row of four and a row of three.
 */
export function BrokerageMenu() {
  return (
    <nav className="grid grid-cols-4 gap-y-1 rounded-2xl bg-surface py-3">
      {entries.map(({ title, icon, route }) => (
        <button
          key={title}
          type="button"
          className="flex flex-col items-center gap-1.5 py-1.5 text-xs active:opacity-60"
          onClick={() => pushNamedRoute(route)}
        >
          <IconPatch icon={icon} colour="var(--main)" iconSize={22} className="size-11 rounded-full" />
          {title}
        </button>
      ))}
    </nav>
  )
}
