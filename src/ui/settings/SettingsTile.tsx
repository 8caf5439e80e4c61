import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface SettingsTileProps {
  title: string
  icon?: IconName
  colour?: Colour
  /** What is set now, at the end of the row. */
  value?: ReactNode
  onTap: () => unknown
}

/** A row that opens a page or a question. */
export function SettingsTile({ title, icon, colour, value, onTap }: SettingsTileProps) {
  return (
    <button
      type="button"
      className="flex min-h-[52px] w-full items-center gap-3 px-4 py-2 text-left text-[15px] active:bg-fill"
      onClick={onTap}
    >
      {icon && (
        <span
          className="grid size-9 shrink-0 place-items-center rounded-[10px] bg-current/10 dark:bg-current/20"
          style={{ color: colour }}
        >
          <Icon name={icon} size={20} className="dark:text-[color-mix(in_srgb,currentColor,white_35%)]" />
        </span>
      )}
      <span className="grow truncate">{title}</span>
      <span className="shrink-999 truncate text-muted">{value}</span>
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
}
