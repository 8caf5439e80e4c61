import type { ReactNode } from 'react'
import type { TabItem } from '#/store/template.ts'
import type { TabBarProps } from './tabBar.ts'

interface TabButtonsProps extends TabBarProps {
  className: string
  /** Draws what a button shows. */
  children: (item: TabItem, isCurrent: boolean, index: number) => ReactNode
}

/** A button for each tab; every kind of bar puts its own look on them. */
export function TabButtons({ items, current, onSelect, className, children }: TabButtonsProps) {
  return items.map((item, index) => {
    const isCurrent = index === current
    return (
      <button
        key={index}
        type="button"
        aria-label={item.text}
        aria-current={isCurrent ? 'page' : undefined}
        className={`tab-button ${className}`}
        onClick={() => onSelect(index)}
      >
        {children(item, isCurrent, index)}
      </button>
    )
  })
}
