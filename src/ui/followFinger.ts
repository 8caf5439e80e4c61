import { listenForTouches } from './listenForTouches.ts'

interface Drag {
  /** Whether a touch that begins here may become this drag. */
  accepts(target: Element, x: number): boolean
  move(distance: number): void
  /** The finger has left; `speed` is in pixels per millisecond. */
  end(distance: number, speed: number): void
}

/** How far a finger moves before it is clear where it is going. */
const slop = 8

/**
 * Follows a finger that moves right or down over an element. One that sets off in another direction
 * is left to what lies below it. Returns a function that stops listening.
 */
export function followFinger(element: HTMLElement, direction: 'right' | 'down', drag: Drag): () => void {
  const listeners = new AbortController()
  /** The touch that may become the drag. */
  let start: Touch | undefined
  /** The newest place of the drag, once it is one. */
  let last: { distance: number; time: number; speed: number } | undefined

  const begin = (event: TouchEvent) => {
    const [touch, ...others] = event.touches
    // A finger whose page has closed under it reports no end: the next one starts afresh.
    if (others.length === 0) last = undefined
    if (last || !touch) return
    start = others.length === 0 && drag.accepts(event.target as Element, touch.clientX) ? touch : undefined
  }

  const move = (event: TouchEvent) => {
    const touch = [...event.touches].find(({ identifier }) => identifier === start?.identifier)
    if (!start || !touch) return
    const right = touch.clientX - start.clientX
    const down = touch.clientY - start.clientY
    const [along, across] = direction === 'right' ? [right, down] : [down, right]
    if (!last && Math.hypot(along, across) < slop) return
    if (!last && (along <= Math.abs(across) || !event.cancelable)) {
      start = undefined
      return
    }
    event.preventDefault()
    event.stopPropagation()
    const distance = Math.max(along, 0)
    const time = event.timeStamp
    last = { distance, time, speed: last ? (distance - last.distance) / Math.max(time - last.time, 1) : 0 }
    drag.move(distance)
  }

  const end = (event: TouchEvent) => {
    if (event.touches.length > 0) return
    const isResting = last && event.timeStamp - last.time > 100
    if (last) drag.end(last.distance, isResting ? 0 : last.speed)
    start = undefined
    last = undefined
  }

  listenForTouches(
    element,
    { signal: listeners.signal, passive: false },
    { touchstart: begin, touchmove: move, touchend: end, touchcancel: end },
  )
  return () => listeners.abort()
}
