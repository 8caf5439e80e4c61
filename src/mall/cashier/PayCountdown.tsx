/*
 * Shows the time left until `end` as a line of text; the hook supplies the remaining time and gets
 * the line's element and `onEnd`.
 */
import { useRef } from 'react'
import { formatTimeLeft } from '#/lib/countdown.ts'
import { useRemainingTime } from '#/ui/CountdownTimer.tsx'

interface PayCountdownProps {
  end: Date
  onEnd: () => void
}

/** How long the user can still pay. */
export function PayCountdown({ end, onEnd }: PayCountdownProps) {
  const line = useRef<HTMLParagraphElement>(null)
  const remaining = useRemainingTime(end, line, onEnd)
  return (
    <p ref={line} className="text-[13px] text-muted tabular-nums">
      剩余支付时间 {formatTimeLeft(remaining)}
    </p>
  )
}
