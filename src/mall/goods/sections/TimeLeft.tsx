import { useRef } from 'react'
import { formatTimeLeft } from '#/lib/countdown.ts'
import { useRemainingTime } from '#/ui/useRemainingTime.ts'

interface TimeLeftProps {
  end: Date
  /** Stands before the time. */
  label?: string
  /** Stands there once the time is up. */
  overText: string
  onEnd: () => unknown
  className?: string
}

/** The time until an end, second by second, such as 01:02:03. */
export function TimeLeft({ end, label = '', overText, onEnd, className = '' }: TimeLeftProps) {
  const view = useRef<HTMLSpanElement>(null)
  const remaining = useRemainingTime(end, view, onEnd)
  return (
    <span ref={view} className={`shrink-0 text-xs tabular-nums ${className}`}>
      {remaining < 1000 ? overText : label + formatTimeLeft(remaining)}
    </span>
  )
}
