import { type ReactNode, useEffect, useRef } from 'react'

interface ShakeWidgetProps {
  /** Each time this number goes up, the content wobbles once. */
  shakes: number
  /** How far it turns to either side, in radians. */
  intensity?: number
  children: ReactNode
}

/** Draws the eye to something small. */
export function ShakeWidget({ shakes, intensity = 0.2, children }: ShakeWidgetProps) {
  const content = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (shakes === 0 || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    const turns = [0, intensity, 0, -intensity, 0].map((turn) => `${turn}rad`)
    content.current?.animate({ rotate: turns }, 200)
  }, [shakes, intensity])
  return <div ref={content}>{children}</div>
}
