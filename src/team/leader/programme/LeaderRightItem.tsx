/*
 * Draws one right as an icon in a circle with a title and a subtitle of at most two lines.
 */
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

/**
 * The lists that use this type take title as the React key, so it must be unique within a list.
 */
export interface LeaderRight {
  icon: IconName
  title: string
  subtitle: string
}

/** Something that users of the programme get. */
export function LeaderRightItem({ icon, title, subtitle }: LeaderRight) {
  return (
    <li className="min-w-0 text-center">
      <span className="mx-auto grid size-11 place-items-center rounded-full bg-main/15 text-main">
        <Icon name={icon} size={22} />
      </span>
      <h3 className="mt-2 text-balance text-[min(12px,3.3vw)]">{title}</h3>
      <p className="mt-1 line-clamp-2 text-balance text-[10px] text-muted">{subtitle}</p>
    </li>
  )
}
