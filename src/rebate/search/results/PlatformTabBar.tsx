import { platformLogoAsset } from '#/ui/goods/platformLogo.ts'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'

export interface SearchPlatform {
  name?: string
  /** In place of the platform's own logo. */
  icon?: string
  platform?: string
}

interface PlatformTabBarProps {
  platforms: SearchPlatform[]
  /** The page of results in sight. */
  selected: number
  tabId?: string
  onSelect: (index: number) => void
}

/** The strip of outside platforms over the pages of search results. */
export function PlatformTabBar({ platforms, ...strip }: PlatformTabBarProps) {
  return (
    <div className="mx-3 my-2 shrink-0 rounded-xl bg-surface p-1">
      {/* Higher than the tabs by what the fingers need. */}
      <TabStrip
        {...strip}
        labels={platforms.map((platform, index) => <PlatformLabel key={index} platform={platform} />)}
        className="-my-2 py-2"
        tabClass="finger-sized"
      />
    </div>
  )
}

function PlatformLabel({ platform: { name, icon, platform } }: { platform: SearchPlatform }) {
  const logo = platformLogoAsset(platform)
  return (
    <span className="flex items-center gap-1.5 rounded-lg px-3.5 py-2 text-[13px] text-muted leading-[normal] transition-colors duration-200 in-aria-selected:bg-main in-aria-selected:font-semibold in-aria-selected:text-on-main">
      {(icon || logo) && (
        <span className="grid size-4 place-items-center">
          {icon ? (
            <IconFromConfig item={{ iconUrl: icon }} width={14} height={14} />
          ) : (
            <img src={logo} alt="" className="size-3.5 rounded-full" />
          )}
        </span>
      )}
      {name}
    </span>
  )
}
