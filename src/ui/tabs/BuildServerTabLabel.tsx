import { IconFromConfig, type IconItem } from '#/ui/picture/BuildIconFromUrl.tsx'
import { type Colour, darkModeTextColor, fade } from '#/ui/style/colours.ts'

/** A tab as the server describes it. */
export interface ServerTabItem extends IconItem {
  title?: string
  /** A small badge below the title. */
  desc?: string
  descColor?: string
}

/** The label of a server's tab: icon and title, and a badge where it has one. */
export function BuildServerTabLabel({ item, selected }: { item: ServerTabItem; selected: boolean }) {
  const { title = '', desc } = item
  return (
    <div className="inline-flex flex-col items-center justify-center">
      <div className="flex items-center gap-0.5">
        <IconFromConfig item={item} width={16} height={16} />
        <span className={`truncate font-medium text-sm ${selected ? 'text-main' : ''}`}>{title}</span>
      </div>
      {desc && (
        <span
          className="mt-0.5 truncate rounded-lg px-1.5 py-px text-[11px]"
          style={{
            color: badgeColour(item, selected),
            background: selected ? fade('var(--main)', 31 / 255) : undefined,
          }}
        >
          {desc}
        </span>
      )}
    </div>
  )
}

function badgeColour({ descColor = '' }: ServerTabItem, selected: boolean): Colour {
  if (selected) return 'var(--main)'
  return (descColor.startsWith('#') && darkModeTextColor(descColor, 'var(--muted)')) || 'var(--muted)'
}
