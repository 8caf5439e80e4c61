import { type RefObject, useEffect, useEffectEvent, useReducer } from 'react'
import { serverNow } from '#/lib/serverClock.ts'

const hour = 3_600_000

/**
 * The milliseconds that are left until `end`, at least 0, or Infinity without an `end`. The calling view is drawn
 * again every second, but only while `view` is on screen.
 */
export function useRemainingTime(
  end: Date | undefined,
  view: RefObject<Element | null>,
  onEnd?: () => unknown,
): number {
  const endTime = end?.getTime() ?? Number.POSITIVE_INFINITY
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const finish = useEffectEvent(() => onEnd?.())

  useEffect(() => {
    if (endTime === Number.POSITIVE_INFINITY) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isShown = false
    let isOver = false
    let isClosed = false

    async function tick() {
      const left = endTime - serverNow()
      redraw()
      if (left >= 1000) {
        timer = setTimeout(tick, isShown ? (left % 1000) + 1 : Math.min(left - 999, hour))
        return
      }
      isOver = true
      await finish()
      // By the server's reply it may go on.
      isOver = isClosed || endTime - serverNow() < 1000
      if (!isOver) void tick()
    }

    const observer = new IntersectionObserver((entries) => {
      isShown = entries.at(-1)?.isIntersecting ?? false
      clearTimeout(timer)
      if (!isOver) void tick()
    })
    if (view.current) observer.observe(view.current)
    return () => {
      observer.disconnect()
      clearTimeout(timer)
      isClosed = true
    }
  }, [endTime, view])

  return Math.max(endTime - serverNow(), 0)
}
