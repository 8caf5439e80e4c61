import type { ReactNode } from 'react'
import { TabContent } from '#/navigator/tabPlace.tsx'
import type { useTabPager } from './useTabPager.ts'

interface TabPagesProps {
  pager: ReturnType<typeof useTabPager>
  /** A page is mounted when it first comes into sight, and stays. */
  pages: ReactNode[]
}

/** Pages side by side, to swipe. They fill the rest of their column. */
export function TabPages({ pager, pages }: TabPagesProps) {
  return (
    <div
      {...pager.pagerProps}
      className="flex min-h-0 flex-1 snap-x snap-mandatory scroll-x overflow-y-hidden"
    >
      {pages.map((page, index) => (
        <div
          key={index}
          role="tabpanel"
          aria-labelledby={`${pager.tabId}${index}`}
          inert={index !== pager.selected}
          className="h-full w-full shrink-0 snap-start snap-always overflow-hidden"
        >
          {pager.opened.has(index) && <TabContent isShown={index === pager.selected}>{page}</TabContent>}
        </div>
      ))}
    </div>
  )
}
