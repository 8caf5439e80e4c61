/*
 * Builds two rows of buttons that lead to the lists of orders and coupons. Each row is made once,
 * when the module loads, from a fixed list of shortcuts; the server's property adds only the
 * style. Each tap goes through the login gate.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'

interface Shortcut {
  icon: IconName
  /**
   * Serves as the React key too, so it must be unique within its row.
   */
  label: string
  open: () => unknown
}

/**
 * Returns the handler instead of navigating: `orders(1)` in the list below runs at load, and the
 * page opens only on the tap.
 */
const orders = (tabIndex: number) => () => pushRouteRequiringLogin('/mallOrderListPage', { tabIndex })
const coupons = (tabIndex: number) => () => pushRouteRequiringLogin('/mallCouponListPage', { tabIndex })

/**
 * `shortcutRow` may be declared further down because function declarations are hoisted; `orders`
 * and `coupons` are constants and must stay above.
 */
export const MallOrderShortcuts = shortcutRow([
  { icon: 'creditCard', label: '待付款', open: orders(1) },
  { icon: 'truck', label: '待收货', open: orders(3) },
  { icon: 'speechBubble', label: '待评价', open: orders(4) },
  { icon: 'wrench', label: '售后单', open: () => pushRouteRequiringLogin('/mallAfterSaleListPage') },
  { icon: 'list', label: '全部订单', open: orders(0) },
])

export const MallCouponShortcuts = shortcutRow([
  { icon: 'ticket', label: '已领取', open: coupons(1) },
  { icon: 'checkCircle', label: '已使用', open: coupons(2) },
  { icon: 'closeCircle', label: '已失效', open: coupons(3) },
  { icon: 'ticketFilled', label: '领券中心', open: coupons(0) },
])

/** Makes the component that shows these. */
function shortcutRow(shortcuts: Shortcut[]) {
  return function ShortcutRow({ property }: { property: { style?: ComponentStyle } }) {
    return (
      <BuildDiyStyledContainer map={property.style}>
        <div className="flex justify-between px-4">
          {shortcuts.map(({ icon, label, open }) => (
            <button
              key={label}
              type="button"
              className="finger-sized flex flex-col items-center gap-1.5 text-[11px] active:opacity-60"
              onClick={open}
            >
              <Icon name={icon} />
              {label}
            </button>
          ))}
        </div>
      </BuildDiyStyledContainer>
    )
  }
}
