import type { ComponentProperty } from '#/store/template.ts'

export interface DiySearchBarProps {
  property: ComponentProperty
  /** An arrow before the field closes the page. */
  showBack?: boolean
  /** The city before the field; without it there is none. */
  city?: string
  /** The user has been to the list of cities and chosen one. */
  onCityChosen?: () => void
  /** Words that the field suggests in turn. */
  hotWords?: string[]
  /** What the field shows at first. */
  keyword?: string
  /** The page searches in place; without it a tap opens the search page. */
  onSearch?: (keyword: string) => void
}

/** The search bar in the header of a server page. */
export function DiySearchBar(_props: DiySearchBarProps) {
  return null
}
