import { lineIcons, solidIcons } from './iconPaths.ts'

export type IconName = keyof typeof lineIcons | keyof typeof solidIcons

interface IconProps {
  name: IconName
  size?: number
  /** Any colour; without it the icon takes that of the text around it. */
  colour?: string
  className?: string
}

const line = { fill: 'none', strokeWidth: 1.75, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** An icon is never read out: the button around it carries the name. */
export function Icon({ name, size = 24, colour = 'currentColor', className = 'shrink-0' }: IconProps) {
  const paint = name in solidIcons ? { fill: colour } : { ...line, stroke: colour }
  return (
    <svg aria-hidden="true" viewBox="0 0 24 24" width={size} height={size} className={className} {...paint}>
      <path d={{ ...lineIcons, ...solidIcons }[name]} />
    </svg>
  )
}
