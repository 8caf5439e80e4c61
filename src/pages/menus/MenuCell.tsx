/*
 * Draws one menu entry as a button with an icon, an optional name and an optional badge in the
 * corner. A badge handed in by the caller wins; otherwise EntryBadge reads the entry's own, and
 * BadgeBubble gives its shape to that one and to those callers build themselves.
 */
import type { ReactNode } from 'react'
import { openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { type Colour, readRgbHexColor } from '#/ui/style/colours.ts'
import type { MenuEntry } from './MenuEntry.ts'

interface MenuCellProps {
  entry: MenuEntry
  iconSize: number
  titleColour?: Colour
  /**
   * The name is then not drawn but becomes the aria-label, so that screen readers still have it.
   */
  iconOnly?: boolean
  /** In place of the entry's own badge. */
  badge?: ReactNode
}

/** An icon over its name. The whole cell takes the tap. */
export function MenuCell({ entry, iconSize, titleColour, iconOnly, badge }: MenuCellProps) {
  const { title } = entry
  // The name shrinks on narrow screens: at a letter scale of 1, 3.8vw is less than 11px below a
  // width of about 289px. Without titleColour the muted class colour holds.
  return (
    <button
      type="button"
      aria-label={iconOnly ? title : undefined}
      className="relative flex min-w-0 flex-col items-center justify-center overflow-hidden active:opacity-60"
      onClick={() => openDiyLinkWithLogin(entry)}
    >
      <BuildIconFromUrl item={entry} width={iconSize} height={iconSize} />
      {!iconOnly && title && (
        <span
          className="max-w-full overflow-hidden whitespace-nowrap text-[min(11px,3.8vw/var(--letter-scale,1))] text-muted"
          style={{ color: titleColour }}
        >
          {title}
        </span>
      )}
      {badge ?? <EntryBadge badge={entry.badge} />}
    </button>
  )
}

function EntryBadge({ badge }: Pick<MenuEntry, 'badge'>) {
  // A badge needs show to be set; text alone does not bring it up.
  if (!badge?.show) return null
  const colours = { color: readRgbHexColor(badge.textColor), background: readRgbHexColor(badge.bgColor) }
  return (
    <BadgeBubble className="text-[9px]" style={colours}>
      {badge.text}
    </BadgeBubble>
  )
}

interface BadgeBubbleProps {
  className: string
  style?: { color: Colour; background: Colour }
  children: ReactNode
}

/** Lies over the upper right corner of its cell. */
export function BadgeBubble({ className, style, children }: BadgeBubbleProps) {
  // Placed against the nearest positioned ancestor, so a cell that holds it must be relative, as
  // the button of MenuCell is.
  return (
    <span
      className={`absolute top-0.5 right-0.5 max-w-full truncate rounded-lg rounded-bl-[1px] border-[0.5px] border-line px-0.5 py-px leading-[1.15] ${className}`}
      style={style}
    >
      {children}
    </span>
  )
}
