import type { ReactNode } from 'react'
import type { useTabPager } from './useTabPager.ts'

interface SwipePagesProps {
  pager: ReturnType<typeof useTabPager>
  /** Of the page in sight. */
  height: number | string
  pages: ReactNode[]
}

/** Parts of a component side by side, to swipe. All are there from the start, so that no picture appears late. */
export function SwipePages({ pager, height, pages }: SwipePagesProps) {
  return (
    <div
      {...pager.pagerProps}
      className="flex snap-x snap-mandatory scroll-x overflow-y-hidden transition-[height] duration-150 ease-out"
      style={{ height }}
    >
      {pages.map((page, index) => (
        <div
          key={index}
          inert={index !== pager.selected}
          className="h-full w-full shrink-0 snap-start snap-always overflow-clip"
        >
          {page}
        </div>
      ))}
    </div>
  )
}
