import { type CSSProperties, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react'
import type { Colour } from '#/ui/style/colours.ts'
import { showTab } from './showTab.ts'

interface TabStripProps {
  /** An element for each tab. */
  labels: ReactNode[]
  selected: number
  onSelect: (index: number) => void
  /** Of a pager, which then moves the strip along with its pages. */
  ref?: RefObject<HTMLDivElement | null>
  /** The tabs carry the ids `${tabId}0`, `${tabId}1` … */
  tabId?: string
  /** The tabs share the width as long as every name fits. */
  spread?: boolean
  /** Of the line under the chosen label; without one there is no line. */
  indicator?: { color?: Colour; height?: number }
  className?: string
  style?: CSSProperties
  tabClass?: string
  /** Stands after the last tab. */
  children?: ReactNode
}

/** A row of tabs. It scrolls where their names need more than its width, and keeps the chosen one in sight. */
export function TabStrip(props: TabStripProps) {
  const { labels, selected, onSelect, ref, indicator, className = '', tabClass = 'px-3' } = props
  const own = useRef<HTMLDivElement>(null)
  const isPaged = ref !== undefined
  useLayoutEffect(() => {
    if (!isPaged) showTab(own.current, selected, 'smooth')
  }, [isPaged, selected])
  return (
    <div
      ref={ref ?? own}
      role="tablist"
      className={`relative flex scroll-x ${className}`}
      style={props.style}
    >
      {labels.map((label, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          id={props.tabId && `${props.tabId}${index}`}
          aria-selected={index === selected}
          className={`relative ${props.spread ? 'min-w-max flex-1' : 'shrink-0'} ${tabClass}`}
          onClick={() => onSelect(index)}
        >
          {label}
        </button>
      ))}
      {props.children}
      {indicator && (
        <span
          data-indicator
          className={`absolute bottom-1.5 left-0 rounded-full ${isPaged ? '' : 'transition-[width,transform] duration-250'}`}
          style={{ height: indicator.height ?? 2, background: indicator.color ?? 'var(--main)' }}
        />
      )}
    </div>
  )
}
