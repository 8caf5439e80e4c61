import type { MouseEvent, PointerEvent, SyntheticEvent } from 'react'
import { navigatorContext } from './stack.ts'

/** Taps this soon after the first of their row, at about the same place, are meant for the same thing. */
const longestRow = 300
const widestGap = 24

/** The first tap of the newest row, and how the stack stood when it began. */
let first = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, changes: 0 }
/** The finger that went down last, and the button that it was meant for. */
let newest: { finger: number; button: Element | null } = { finger: Number.NaN, button: null }

export function beginTap(event: PointerEvent) {
  const { timeStamp: time, clientX: x, clientY: y } = event
  const isRepeated = time - first.time < longestRow && Math.hypot(x - first.x, y - first.y) < widestGap
  if (!isRepeated) first = { time, x, y, changes: navigatorContext.changes }
  const isOutdated = first.changes !== navigatorContext.changes
  newest = { finger: event.pointerId, button: isOutdated ? null : buttonAt(event) }
  // What lies there now does not take the focus either.
  if (isOutdated) event.preventDefault()
}

/**
 * Whether a tap ends on another button than it was meant for, since the page has changed under the finger. A button
 * that comes to do something else therefore needs another `key`. Keys and screen readers tap without a finger.
 */
export function isMisplaced(event: MouseEvent): boolean {
  const button = buttonAt(event)
  const { pointerId } = event.nativeEvent as globalThis.PointerEvent
  return button !== null && pointerId === newest.finger && button !== newest.button
}

/** A label passes its taps on to what it names. */
const buttonAt = ({ target }: SyntheticEvent) =>
  (target as Element).closest('label') ?? (target as Element).closest('button:enabled, a, [role=button]')
