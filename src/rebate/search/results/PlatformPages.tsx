/*
 * Keeps the strip of tabs, the pages and the search on the same platform. The pager holds the
 * selected index; from it comes the platform code that an effect reports to `search.show`. Each
 * page then draws what `search.foundOn` gives for its own code.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import type { FoundGoods, PlatformSearch } from './PlatformSearch.ts'
import { PlatformTabBar, type SearchPlatform } from './PlatformTabBar.tsx'

interface PlatformPagesProps {
  search: PlatformSearch
  platforms: SearchPlatform[]
  pageBuilder: (platform: string, goods: FoundGoods) => ReactNode
  /** Returns whether a platform whose tab was tapped can be shown. */
  mayShow?: (platform: string) => boolean | Promise<boolean>
}

/** Search results: a page of goods for each platform, to swipe or to choose from the strip above. */
export function PlatformPages({ search, platforms, pageBuilder, mayShow = () => true }: PlatformPagesProps) {
  const pager = useTabPager(0)
  // A platform without a code becomes '' and keeps its place, so that indexes match the tabs.
  const codes = platforms.map(({ platform = '' }) => platform)
  const shown = codes[pager.selected] ?? ''
  useEffect(() => search.show(shown), [search, shown])

  // Handles taps in the strip, the one place where `mayShow` is asked. Its answer may take a
  // while; until it is true the old tab stays selected.
  const select = async (index: number) => {
    if (index !== pager.selected && (await mayShow(codes[index] ?? ''))) pager.select(index, 'instant')
  }

  return (
    <>
      <PlatformTabBar platforms={platforms} selected={pager.selected} tabId={pager.tabId} onSelect={select} />
      <TabPages
        pager={pager}
        pages={codes.map((platform) => (
          <PlatformPage search={search} platform={platform} pageBuilder={pageBuilder} />
        ))}
      />
    </>
  )
}

interface PlatformPageProps extends Pick<PlatformPagesProps, 'search' | 'pageBuilder'> {
  platform: string
}

/**
 * `pageBuilder` runs inside this observer, so what it reads from `goods` redraws this page alone.
 */
const PlatformPage = observer(function PlatformPage({ search, platform, pageBuilder }: PlatformPageProps) {
  return pageBuilder(platform, search.foundOn(platform))
})
