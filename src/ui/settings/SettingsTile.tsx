import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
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
      {icon && <IconPatch icon={icon} colour={colour} className="size-9 rounded-[10px]" />}
      <span className="truncate">{title}</span>
      <span className="min-w-0 flex-1 truncate text-right text-muted *:ml-auto">{value}</span>
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
}
