import type { CSSProperties } from 'react'
import type { Colour } from '#/ui/style/colours.ts'
import { Icon, type IconName } from './Icon.tsx'

interface IconPatchProps {
  icon: IconName
  colour?: Colour
  /** Of the patch in the light theme; by default a tint of the icon's colour. */
  background?: Colour
  iconSize?: number
  /** Size and shape of the patch. */
  className?: string
}

/** A coloured icon on a patch of its colour, at the start of a row. In the dark the patch is dark too. */
export function IconPatch({ icon, colour, background, iconSize = 20, className }: IconPatchProps) {
  return (
    <span
      className={`grid shrink-0 place-items-center ${background ? 'bg-(--patch)' : 'bg-current/10'} dark:bg-current/20 ${className}`}
      style={{ color: colour, '--patch': background } as CSSProperties}
    >
      <Icon name={icon} size={iconSize} className="dark:text-[color-mix(in_srgb,currentColor,white_35%)]" />
    </span>
  )
}
