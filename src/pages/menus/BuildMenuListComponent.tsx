/*
 * Draws menu entries as full-width rows inside a container that takes the given style, and hands
 * the tapped entry to openCustomerServiceEntry. List and style are both optional: without a list
 * the container is drawn with no rows in it.
 */
import { openCustomerServiceEntry } from '#/actions/links/customerService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconFromConfig } from '#/ui/picture/BuildIconFromUrl.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import type { MenuEntry } from './MenuEntry.ts'

interface MenuRowEntry extends MenuEntry {
  /**
   * Drawn only when subtitleShimmer is set as well.
   */
  subtitle?: string
  /** Shows the subtitle, lit by a shimmer. */
  subtitleShimmer?: boolean
}

interface MenuListProperty {
  list?: MenuRowEntry[]
  style?: ComponentStyle
}

/** Rows with an icon, a name and an arrow. */
export function BuildMenuListComponent({ property: { list, style } }: { property: MenuListProperty }) {
  // Position can serve as the key while MenuRow keeps no state; with state, a changed order would
  // leave it with the wrong entry.
  return (
    <BuildDiyStyledContainer map={style}>
      {list?.map((entry, index) => (
        <MenuRow key={index} entry={entry} />
      ))}
    </BuildDiyStyledContainer>
  )
}

function MenuRow({ entry }: { entry: MenuRowEntry }) {
  // The middle span is there even without a subtitle: it takes the spare width and so holds the
  // arrow at the right edge.
  return (
    <button
      type="button"
      // The browser leaves out rows that are off screen, and with them their shimmer.
      className="flex h-13.75 w-full items-center gap-2 px-2 text-left [content-visibility:auto] active:opacity-60"
      onClick={() => openCustomerServiceEntry(entry)}
    >
      <IconFromConfig item={entry} width={18} height={18} />
      <span className="truncate">{entry.title}</span>
      <span className="flex min-w-0 flex-1 justify-end text-muted">
        {entry.subtitleShimmer && (
          <WrapShimmer>
            <span className="block truncate">{entry.subtitle}</span>
          </WrapShimmer>
        )}
      </span>
      <Icon name="chevronRight" size={22} colour="var(--faint)" />
    </button>
  )
}
