import { useRef } from 'react'
import { formatCountdown } from '#/lib/countdown.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { useRemainingTime } from '#/ui/useRemainingTime.ts'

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
      className="flex h-[calc(26px*var(--letter-scale,1))] flex-wrap-reverse content-end justify-end gap-x-1 overflow-clip pr-1.5 text-[11px] text-main leading-[26px] tabular-nums"
    >
      {/* Without room for both, the time takes the first line, and this goes below it, out of sight. */}
      <span>{new Date(serverNow() + 8 * hour).getUTCHours()}点场</span>
      <span>{formatCountdown(remaining)}</span>
    </span>
  )
}
