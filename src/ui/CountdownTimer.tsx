import { type RefObject, useEffect, useEffectEvent, useReducer, useRef } from 'react'
import { formatCountdown } from '#/lib/countdown.ts'

const hour = 3_600_000

interface CountdownTimerProps {
  end: Date
  /** Runs once, when the time is up. */
  onEnd?: () => void
}

/** The flash round that runs now, named after its hour in China, and the time that is left of it. */
export function CountdownTimer({ end, onEnd }: CountdownTimerProps) {
  const badge = useRef<HTMLSpanElement>(null)
  const remaining = useRemainingTime(end, badge, onEnd)
  return (
    <span
      ref={badge}
      className="block truncate rounded-lg px-1.5 text-[11px] text-main leading-[26px] tabular-nums"
    >
      {new Date(Date.now() + 8 * hour).getUTCHours()}点场
      <span className="ml-1">{formatCountdown(remaining)}</span>
    </span>
  )
}

/**
 * The milliseconds that are left until `end`, at least 0, or Infinity without an `end`. The calling view is drawn
 * again every second, but only while `view` is on screen.
 */
export function useRemainingTime(
  end: Date | undefined,
  view: RefObject<Element | null>,
  onEnd?: () => void,
): number {
  const endTime = end?.getTime() ?? Number.POSITIVE_INFINITY
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const finish = useEffectEvent(() => onEnd?.())

  useEffect(() => {
    if (endTime === Number.POSITIVE_INFINITY) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isShown = false
    let isOver = false

    function tick() {
      const left = endTime - Date.now()
      redraw()
      if (left >= 1000) {
        timer = setTimeout(tick, isShown ? (left % 1000) + 1 : Math.min(left - 999, hour))
        return
      }
      isOver = true
      finish()
    }

    const observer = new IntersectionObserver((entries) => {
      isShown = entries.at(-1)?.isIntersecting ?? false
      clearTimeout(timer)
      if (!isOver) tick()
    })
    if (view.current) observer.observe(view.current)
    return () => {
      observer.disconnect()
      clearTimeout(timer)
    }
  }, [endTime, view])

  return Math.max(endTime - Date.now(), 0)
}
