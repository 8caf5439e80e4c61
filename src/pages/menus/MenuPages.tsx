import type { ReactNode } from 'react'
import type { useTabPager } from '#/ui/tabs/useTabPager.ts'

interface MenuPagesProps {
  pager: ReturnType<typeof useTabPager>
  /** Of the page in sight. */
  height: number
  pages: ReactNode[]
}

/** Menu grids side by side, to swipe. All are there from the start, so that no icon appears late. */
export function MenuPages({ pager, height, pages }: MenuPagesProps) {
  return (
    <div
      {...pager.pagerProps}
      className="flex snap-x snap-mandatory overflow-x-auto overflow-y-hidden overscroll-x-contain transition-[height] duration-150 ease-out"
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
