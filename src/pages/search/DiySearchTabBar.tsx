export interface SearchPlatform {
  name?: string
  icon?: string
  platform?: string
}

export interface DiySearchTabBarProps {
  platforms: SearchPlatform[]
  /** The page of results in sight. */
  selected: number
  onSelect: (index: number) => void
  /** Shops near the user were asked for, and there is no city yet. */
  onCityNeeded: () => void
}

/** The strip of outside platforms over the pages of search results. */
export function DiySearchTabBar(_props: DiySearchTabBarProps) {
  return null
}
