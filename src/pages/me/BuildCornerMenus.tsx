/*
 * Draws up to three small buttons for sign-in, customer service and settings, each of which the
 * operator can hide or replace by a menu of their own. CornerButton decides between the two: a
 * menu with content brings its own icon and link, anything else falls back to the built-in icon
 * and action. BuildMenuIcon then picks how to draw the address the operator gave.
 */
import { confirmContactWeChatService } from '#/actions/links/customerService.ts'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { isBlankOrNullText } from '#/lib/texts.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'
import { ThemedSvgIcon } from './ThemedSvgIcon.tsx'

/** What the operator puts in the place of a menu. */
interface CornerMenu extends LinkItem {
  icon?: string
}

export interface CornerMenuProperty {
  showSign?: boolean
  showCustomer?: boolean
  showSetting?: boolean
  signData?: CornerMenu
  customerData?: CornerMenu
  settingData?: CornerMenu
}

/**
 * Shared by the built-in sign-in route and the operator's link in its place, so both open with the
 * same argument.
 */
const withArrow = { showArrowBack: true }

/** Three small links in the upper right corner: the daily sign-in, customer service and the settings. */
export function BuildCornerMenus({ property }: { property: CornerMenuProperty }) {
  // Only undefined falls back to true, so a button vanishes when its setting is explicitly false.
  const { showSign = true, showCustomer = true, showSetting = true } = property
  const { signData, customerData, settingData } = property
  // A customer service menu may have an icon but no url; it then keeps the operator's icon and
  // still starts the usual contact. The built-in settings route is pushed without the login gate
  // that sign-in goes through.
  return (
    <div className="flex h-10 items-center justify-end gap-4.5">
      {showSign && (
        <CornerButton
          label="签到"
          icon="calendar"
          menu={signData}
          onTap={() => pushRouteRequiringLogin('/userTaskPage', withArrow)}
          onMenuTap={(menu) => openDiyLinkWithLogin(menu, { routeArguments: withArrow })}
        />
      )}
      {showCustomer && (
        <CornerButton
          label="客服"
          icon="headset"
          menu={customerData}
          onTap={confirmContactWeChatService}
          onMenuTap={(menu) => (menu.url ? openDiyLinkWithLogin(menu) : confirmContactWeChatService())}
        />
      )}
      {showSetting && (
        <CornerButton
          label="设置"
          icon="gear"
          menu={settingData}
          onTap={() => pushNamedRoute('/settings')}
          onMenuTap={openDiyLinkWithLogin}
        />
      )}
    </div>
  )
}

interface CornerButtonProps {
  label: string
  icon: IconName
  menu: CornerMenu | undefined
  onTap: () => unknown
  onMenuTap: (menu: CornerMenu) => unknown
}

function CornerButton({ label, icon, menu, onTap, onMenuTap }: CornerButtonProps) {
  // An empty object is truthy, so its keys are counted: {} is treated like no menu at all.
  const isSet = menu && Object.keys(menu).length > 0
  return (
    <button
      type="button"
      aria-label={label}
      className="finger-sized active:opacity-60"
      onClick={() => (isSet ? onMenuTap(menu) : onTap())}
    >
      {isSet ? <BuildMenuIcon address={menu.icon} /> : <Icon name={icon} size={20} />}
    </button>
  )
}

function BuildMenuIcon({ address }: { address: string | undefined }) {
  // An empty box of the same size keeps the button in place and tappable when a menu has no icon.
  if (isBlankOrNullText(address)) return <span className="block size-6" />
  // The query is cut off first: "a/b.svg?v=2" is tested as "a/b.svg". The test is case-sensitive.
  const isSvg = address.split('?')[0]?.endsWith('svg')
  const url = absoluteImageUrl(address)
  // Both conditions must hold: an SVG whose resolved address does not start with "http" goes the
  // ordinary way below, which gets the address as it was configured.
  if (isSvg && url.startsWith('http')) return <ThemedSvgIcon address={url} />
  return <IconFromConfig item={{ iconUrl: address }} width={24} height={24} />
}
