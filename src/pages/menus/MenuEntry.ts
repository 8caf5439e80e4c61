import type { LinkItem } from '#/actions/links/openDiyLink.ts'
import type { IconItem } from '#/ui/picture/BuildIconFromUrl.tsx'

/** One icon with its name in a menu. */
export interface MenuEntry extends LinkItem, IconItem {
  title?: string
  titleColor?: string
  badge?: MenuBadge
}

/** A word in the corner of an entry, such as "爆". */
interface MenuBadge {
  show?: boolean
  text?: string
  textColor?: string
  bgColor?: string
}
