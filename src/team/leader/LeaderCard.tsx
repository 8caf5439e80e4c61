import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { tapProps } from '#/ui/TapArea.tsx'
import { LeaderHeading } from './LeaderHeading.tsx'

interface LeaderCardProps {
  icon: IconName
  title: string
  /** Opens the page that the card is about. */
  onTap?: () => unknown
  children?: ReactNode
}

export function LeaderCard({ icon, title, onTap, children }: LeaderCardProps) {
  return (
    <section
      className="rounded-2xl bg-surface p-4 [[role=button]]:active:brightness-125"
      {...tapProps(onTap)}
    >
      <LeaderHeading icon={icon} title={title}>
        {onTap && <Icon name="chevronRight" size={18} colour="var(--faint)" />}
      </LeaderHeading>
      {children}
    </section>
  )
}
