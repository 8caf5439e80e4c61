import { type ReactNode, useEffect, useRef } from 'react'

interface ShakeWidgetProps {
  /** Each time this number goes up, the content wobbles once. */
  shakes: number
  children: ReactNode
}

/** Draws the eye to something small. */
export function ShakeWidget({ shakes, children }: ShakeWidgetProps) {
  const content = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (shakes === 0 || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    content.current?.animate({ rotate: ['0rad', '0.2rad', '0rad', '-0.2rad', '0rad'] }, 200)
  }, [shakes])
  return <div ref={content}>{children}</div>
}
