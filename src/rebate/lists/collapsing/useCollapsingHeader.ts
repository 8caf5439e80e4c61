import { type UIEvent, useLayoutEffect, useRef } from 'react'
import type { useTabPager } from '#/ui/tabs/useTabPager.ts'

/** Whether CSS can move the header; otherwise a script does, a moment behind the finger. */
const browserMovesHeader = CSS.supports('timeline-scope', 'none')

/**
 * A header that lies over tab pages and goes up with the one in sight. The others are kept in line with
 * that one, so that the header stands still when they come into sight.
 */
export function useCollapsingHeader({ selected, opened, pagerProps }: ReturnType<typeof useTabPager>) {
  const root = useRef<HTMLDivElement>(null)
  const header = useRef<HTMLDivElement>(null)
  const height = useRef(0)
  const leader = useRef(0)

  useLayoutEffect(() => {
    const watch = new ResizeObserver(([entry]) => {
      height.current = entry?.borderBoxSize[0]?.blockSize ?? 0
      root.current?.style.setProperty('--collapsing-height', `${height.current}px`)
    })
    if (header.current) watch.observe(header.current)
    return () => watch.disconnect()
  }, [])

  const lineUp = () => {
    const pages = [...(pagerProps.ref.current?.children ?? [])]
    const scrollers = pages.map((page) => page.querySelector('[data-scroller]'))
    const collapsed = Math.min(scrollers[leader.current]?.scrollTop ?? 0, height.current)
    for (const [index, scroller] of scrollers.entries()) {
      if (!scroller || index === leader.current) continue
      const keepsPlace = collapsed === height.current && scroller.scrollTop > collapsed
      if (!keepsPlace) scroller.scrollTop = collapsed
    }
  }

  useLayoutEffect(() => {
    lineUp()
    leader.current = selected
  }, [selected, opened])

  const onScrollCapture = ({ target }: UIEvent) => {
    if (target === pagerProps.ref.current) lineUp()
    else if (!browserMovesHeader && target instanceof Element && target.matches('[data-scroller]')) {
      const collapsed = Math.min(target.scrollTop, height.current)
      root.current?.style.setProperty('--collapsed', `${collapsed}px`)
    }
  }

  return { root, header, onScrollCapture }
}
