import type { CSSProperties, ReactNode } from 'react'
import type { Colour } from '#/ui/style/colours.ts'
import { TabPages } from './TabPages.tsx'
import { TabStrip } from './TabStrip.tsx'
import { useTabPager } from './useTabPager.ts'

export interface TabPagesProps {
  tabTitles: ReactNode[]
  /** One for each title; a page is mounted when it first comes into sight, and stays. */
  pages: ReactNode[]
  initialIndex?: number
  selectedLabelColour?: Colour
  unselectedLabelColour?: Colour
  indicatorColour?: Colour
  labelFontSize?: number
  /** The tabs share the width as long as every name fits. */
  spread?: boolean
  indicatorThickness?: number
  /** Room around the strip of tabs, as in CSS. */
  stripPadding?: CSSProperties['padding']
  className?: string
}

/** Text tabs over pages to swipe. Give it another `key` when the set of tabs changes. */
export function TabPagesView({
  tabTitles,
  pages,
  initialIndex = 0,
  selectedLabelColour = 'var(--main)',
  unselectedLabelColour = 'var(--muted)',
  indicatorColour = selectedLabelColour,
  labelFontSize = 14,
  indicatorThickness = 2,
  stripPadding,
  spread,
  className = 'px-2',
}: TabPagesProps) {
  const pager = useTabPager(initialIndex)
  const colours = { color: unselectedLabelColour, '--chosen': selectedLabelColour } as CSSProperties
  return (
    <div className={`flex h-full min-h-0 w-full flex-col ${className}`}>
      <div className="shrink-0" style={{ padding: stripPadding }}>
        <TabStrip
          {...pager.stripProps}
          spread={spread}
          labels={tabTitles.map((title, index) => (
            <span key={index} className="relative inline-block">
              {title}
            </span>
          ))}
          indicator={{ color: indicatorColour, height: indicatorThickness }}
          className="h-10"
          style={{ ...colours, fontSize: labelFontSize }}
          tabClass="px-3 transition-colors duration-200 aria-selected:font-semibold aria-selected:text-(color:--chosen)"
        />
      </div>
      <TabPages pager={pager} pages={pages} />
    </div>
  )
}
