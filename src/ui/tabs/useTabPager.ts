import { useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react'
import { showTab } from './showTab.ts'

/**
 * Keeps a strip of tabs and a row of pages in step. The browser itself scrolls the pages, so they follow
 * the finger whatever the script is doing; the strip follows the pages.
 */
export function useTabPager(initialIndex: number) {
  const tabId = useId()
  const strip = useRef<HTMLDivElement>(null)
  const pager = useRef<HTMLDivElement>(null)
  const [selected, setSelected] = useState(initialIndex)
  const [opened, setOpened] = useState<ReadonlySet<number>>(() => new Set([initialIndex]))
  /** A tapped tab on its way into sight; the pages that it passes stay closed. */
  const glidingTo = useRef<number>(null)

  const open = (...indices: number[]) => {
    if (indices.some((index) => !opened.has(index))) setOpened(new Set([...opened, ...indices]))
  }

  const followPages = () => {
    const position = pagePosition(pager.current)
    if (position === undefined) return
    showTab(strip.current, position)
    if (glidingTo.current !== null) return
    setSelected(Math.round(position))
    open(Math.floor(position), Math.ceil(position))
  }

  const stopGliding = () => {
    glidingTo.current = null
  }

  const scrollTo = (index: number, behavior: ScrollBehavior) => {
    const width = pager.current?.clientWidth ?? 0
    pager.current?.scrollTo({ left: index * width, behavior })
  }

  const select = (index: number, behavior: ScrollBehavior = 'smooth') => {
    if (index === selected) return
    const isSwiped = glidingTo.current === null && !isAtRest(pagePosition(pager.current))
    glidingTo.current = index
    setSelected(index)
    open(index)
    if (isSwiped) return
    // Only the last step to a distant page is a glide: the whole way would take a second.
    if (Math.abs(index - selected) > 1) scrollTo(index - Math.sign(index - selected), 'instant')
    scrollTo(index, behavior)
  }

  /** The end of a swipe cannot be cut short: a tab that was tapped meanwhile has its turn now. */
  const arrive = () => {
    const target = glidingTo.current
    if (target !== null && Math.round(pagePosition(pager.current) ?? target) !== target)
      scrollTo(target, 'smooth')
    else stopGliding()
  }

  const fitWidth = useEffectEvent(() => {
    const element = pager.current
    if (element && glidingTo.current === null) element.scrollLeft = selected * element.clientWidth
    showTab(strip.current, selected)
  })

  // Pages that are hidden for a while lose their scroll place; in covered ones nothing can be measured.
  useLayoutEffect(() => {
    const observers = [new ResizeObserver(fitWidth), new IntersectionObserver(fitWidth)]
    for (const observer of observers) if (pager.current) observer.observe(pager.current)
    return () => {
      for (const observer of observers) observer.disconnect()
    }
  }, [])

  // Other tabs may have come, or the label may have changed its width.
  useLayoutEffect(() => showTab(strip.current, pagePosition(pager.current) ?? selected))

  return {
    selected,
    opened,
    select,
    tabId,
    stripProps: { ref: strip, tabId, selected, onSelect: select },
    pagerProps: { ref: pager, onScroll: followPages, onScrollEnd: arrive, onPointerDown: stopGliding },
  }
}

/** Which page is in sight: 1.5 is half-way between the second and the third. */
function pagePosition(pager: HTMLElement | null) {
  return pager?.clientWidth ? pager.scrollLeft / pager.clientWidth : undefined
}

/** Screens may round a place by a part of a pixel. */
function isAtRest(position = 0) {
  return Math.abs(position - Math.round(position)) < 0.005
}
