import { type CSSProperties, type ReactNode, useId } from 'react'
import type { Colour } from '#/ui/style/colours.ts'
import { TabPages } from './TabPages.tsx'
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
  className = 'px-2',
}: TabPagesProps) {
  const id = useId()
  const pager = useTabPager(initialIndex)
  const { selected, select, stripProps } = pager
  return (
    <div className={`flex h-full min-h-0 w-full flex-col ${className}`}>
      <div className="shrink-0" style={{ padding: stripPadding }}>
        <div {...stripProps} role="tablist" className="relative flex h-10 overflow-x-auto">
          {tabTitles.map((title, index) => (
            <button
              key={index}
              type="button"
              role="tab"
              id={`${id}tab${index}`}
              aria-selected={index === selected}
              className="shrink-0 px-4 transition-colors duration-200 aria-selected:font-semibold"
              style={{
                fontSize: labelFontSize,
                color: index === selected ? selectedLabelColour : unselectedLabelColour,
              }}
              onClick={() => select(index)}
            >
              <span className="relative inline-block">{title}</span>
            </button>
          ))}
          <span
            className="absolute bottom-1.5 left-0 rounded-full"
            style={{ height: indicatorThickness, background: indicatorColour }}
          />
        </div>
      </div>
      <TabPages pager={pager} pages={pages} tabId={`${id}tab`} />
    </div>
  )
}
