/*
 * Shows the platforms of the chosen level as a vertical strip of tabs that can be folded away.
 * Everything it shows comes from the page state: a tap on a tab chooses the platform there, and
 * the round-cornered button toggles `sidePanelOpen`. The title over the orders reacts to the same
 * flag and shows only while the panel is closed.
 */
import { observer } from 'mobx-react-lite'
import type { OrderPlatform } from '#/services/account/RebateOrderApi.ts'
import { PlatformBadge } from '#/ui/goods/PlatformBadge.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'
import type { RebateOrderListPageState } from './RebateOrderListPageState.ts'

/** The platforms beside the list of orders. The button over its edge makes room for the orders. */
export const PlatformPanel = observer(function PlatformPanel({ state }: { state: RebateOrderListPageState }) {
  // `chosen` is an element of `platforms.value` itself, the first one if no key matches, so the
  // tabs can compare by identity.
  const { sidePanelOpen, platforms, platform: chosen } = state
  // Until the platforms have loaded, the panel shows the marks of the previous level.
  useRetryOnConnection(chosen && platforms.failure ? () => platforms.refresh() : undefined)
  // The outer box animates its width while the inner one stays at 27.5, so the tabs are clipped
  // instead of squeezed. `inert` keeps the folded tabs out of reach of the keyboard and screen
  // readers. The button is 7 wide: at 20.5 it ends at the panel's edge of 27.5, and when closed it
  // spans 1 to 8, within the title's left padding of 10.
  return (
    <>
      <div
        inert={!sidePanelOpen}
        className={`shrink-0 overflow-y-auto overflow-x-hidden transition-[width] duration-200 ease-[ease-in-out] ${sidePanelOpen ? 'w-27.5' : 'w-0'}`}
      >
        <div
          role="tablist"
          aria-orientation="vertical"
          className="flex w-27.5 flex-col gap-2 pt-10 pr-1 pb-[calc(var(--inset-bottom)+8px)] pl-2"
        >
          {platforms.value?.map((platform) => (
            <PlatformTab
              key={platform.platform}
              platform={platform}
              isChosen={platform === chosen}
              onChoose={() => state.choosePlatform(platform)}
            />
          ))}
        </div>
      </div>
      <button
        type="button"
        aria-label={sidePanelOpen ? '收起平台' : '展开平台'}
        aria-expanded={sidePanelOpen}
        className={`absolute top-1.5 z-10 grid size-7 place-items-center rounded-lg bg-surface text-muted shadow-sm transition-[left] duration-200 ease-[ease-in-out] active:bg-fill ${sidePanelOpen ? 'left-20.5' : 'left-1'}`}
        onClick={() => state.toggleSidePanel()}
      >
        <Icon name={sidePanelOpen ? 'chevronLeft' : 'chevronRight'} size={16} />
      </button>
    </>
  )
})

interface PlatformTabProps {
  platform: OrderPlatform
  /**
   * Drives both `aria-selected` and, through the `aria-selected:` classes, the look of the tab.
   */
  isChosen: boolean
  onChoose: () => void
}

/**
 * `hasHb` adds a 红包 badge that overlaps the tab's upper right corner. It is positioned absolutely,
 * so it takes no room from the title.
 */
function PlatformTab({ platform: { platform, title, hasHb }, isChosen, onChoose }: PlatformTabProps) {
  return (
    <button
      type="button"
      role="tab"
      aria-selected={isChosen}
      className="relative flex h-11 items-center gap-1.5 rounded-lg bg-surface px-2 text-[13px] outline-[0.5px] outline-line -outline-offset-1 aria-selected:bg-main/10 aria-selected:outline-2 aria-selected:outline-main aria-selected:font-semibold"
      onClick={onChoose}
    >
      <PlatformBadge platform={platform} />
      <span className="truncate">{title}</span>
      {hasHb && (
        <span className="-top-1.5 -right-0.5 absolute rounded-full bg-danger-soft px-1 py-px font-normal text-[8px] text-danger">
          红包
        </span>
      )}
    </button>
  )
}
