import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface LeaderHeadingProps {
  icon: IconName
  title: string
  /** Stands at the end of the line. */
  children?: ReactNode
}

export function LeaderHeading({ icon, title, children }: LeaderHeadingProps) {
  return (
    <h2 className="flex items-center gap-2 font-medium text-base">
      <Icon name={icon} size={20} colour="var(--main)" />
      <span className="grow">{title}</span>
      {children}
    </h2>
  )
}
