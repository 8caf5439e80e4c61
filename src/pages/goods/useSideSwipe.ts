import { type PointerEvent, useRef } from 'react'

const shortestSwipe = 60

/** Notices a finger that is drawn across: `step` is 1 to the left, which brings the next page, and -1 to the right. */
export function useSideSwipe(onSwipe: (step: 1 | -1) => void) {
  const start = useRef<{ x: number; y: number }>(null)
  return {
    onPointerDown: ({ clientX: x, clientY: y, isPrimary }: PointerEvent) => {
      start.current = isPrimary ? { x, y } : null
    },
    onPointerUp: ({ clientX, clientY }: PointerEvent) => {
      if (!start.current) return
      const across = clientX - start.current.x
      const down = clientY - start.current.y
      if (Math.abs(across) < Math.max(shortestSwipe, 2 * Math.abs(down))) return
      onSwipe(across < 0 ? 1 : -1)
    },
  }
}
