import { useEffect, useRef } from 'react'
import { currentCity } from '#/store/currentCity.ts'
import { platformLogoAsset } from '#/ui/goods/platformLogo.ts'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'

export interface SearchPlatform {
  name?: string
  /** In place of the platform's own logo. */
  icon?: string
  platform?: string
}

interface DiySearchTabBarProps {
  platforms: SearchPlatform[]
  /** The page of results in sight. */
  selected: number
  onSelect: (index: number) => void
  /** Shops near the user were asked for, and there is no city yet. */
  onCityNeeded: () => void
}

/** The strip of outside platforms over the pages of search results. */
export function DiySearchTabBar({ platforms, selected, onSelect, onCityNeeded }: DiySearchTabBarProps) {
  const strip = useRef<HTMLDivElement>(null)
  useEffect(() => scrollPlatformStripTo(strip.current, selected), [selected])

  const select = (index: number) => {
    if (platforms[index]?.platform === 'mt' && !currentCity()) onCityNeeded()
    else onSelect(index)
  }

  return (
    <div className="mx-3 my-2 shrink-0 rounded-xl bg-surface p-1">
      {/* Higher than the tabs by what the fingers need. */}
      <div
        ref={strip}
        role="tablist"
        className="relative -my-2 flex overflow-x-auto overscroll-x-contain py-2"
      >
        {platforms.map((platform, index) => (
          <PlatformTab
            key={index}
            platform={platform}
            isSelected={index === selected}
            onTap={() => select(index)}
          />
        ))}
      </div>
    </div>
  )
}

/** Brings a tab to the middle of the strip, or as near as the strip allows. */
function scrollPlatformStripTo(strip: HTMLElement | null, index: number) {
  const tab = strip?.children[index]
  if (!strip || !(tab instanceof HTMLElement)) return
  const left = tab.offsetLeft + tab.offsetWidth / 2 - strip.clientWidth / 2
  strip.scrollTo({ left, behavior: 'smooth' })
}

interface PlatformTabProps {
  platform: SearchPlatform
  isSelected: boolean
  onTap: () => void
}

function PlatformTab({ platform: { name, icon, platform }, isSelected, onTap }: PlatformTabProps) {
  const logo = platformLogoAsset(platform)
  return (
    <button
      type="button"
      role="tab"
      aria-selected={isSelected}
      className={`finger-sized flex shrink-0 items-center gap-1.5 rounded-lg px-3.5 py-2 text-[13px] leading-[normal] transition-colors duration-200 ${isSelected ? 'bg-main font-semibold text-on-main' : 'text-muted'}`}
      onClick={onTap}
    >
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
    </button>
  )
}
