import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { tapProps } from '#/ui/TapArea.tsx'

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
      <h2 className="flex items-center gap-2 font-medium text-base">
        <Icon name={icon} size={20} colour="var(--main)" />
        <span className="grow">{title}</span>
        {onTap && <Icon name="chevronRight" size={18} colour="var(--faint)" />}
      </h2>
      {children}
    </section>
  )
}
