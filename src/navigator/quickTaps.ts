import type { MouseEvent, PointerEvent } from 'react'
import { navigatorContext } from './stack.ts'

/** Taps that follow each other faster than this, at about the same place, are meant for the same thing. */
const longestPause = 300
const widestGap = 24

/** The newest tap, and how the stack stood when the first of its row began. */
let newest = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, changes: 0 }

export function beginTap(event: PointerEvent) {
  const { timeStamp: time, clientX: x, clientY: y } = event
  const isRepeated = time - newest.time < longestPause && Math.hypot(x - newest.x, y - newest.y) < widestGap
  newest = { time, x, y, changes: isRepeated ? newest.changes : navigatorContext.changes }
  // What lies there now does not take the focus either.
  if (newest.changes !== navigatorContext.changes) event.preventDefault()
}

/** Whether a tap was meant for what lay there when the first of a quick row began. Keys and screen readers tap once. */
export function isOutdated({ detail, timeStamp }: MouseEvent): boolean {
  const isQuick = detail > 0 && timeStamp - newest.time < longestPause
  return isQuick && newest.changes !== navigatorContext.changes
}
