import type { MouseEvent, PointerEvent, SyntheticEvent } from 'react'
import { navigatorContext } from './stack.ts'

/** Taps at about the same place are meant for the same thing until there is a pause as long as this between them. */
const shortestPause = 500
const widestGap = 24
/** On the arrow back a row ends this soon after its first tap: whoever taps on goes back page by page. */
const longestRowBack = 300

/** The newest row: when it began, its last tap, and how the stack stood at its beginning. */
let row = { begun: 0, time: Number.NEGATIVE_INFINITY, x: 0, y: 0, changes: 0 }
/** The finger that went down last, and the button that it was meant for. */
let newest: { finger: number; button: Element | null } = { finger: Number.NaN, button: null }

export function beginTap(event: PointerEvent) {
  const { timeStamp: time, clientX: x, clientY: y } = event
  const button = buttonAt(event)
  const isBack = button?.ariaLabel === '返回'
  const goesOn = isBack ? time - row.begun < longestRowBack : time - row.time < shortestPause
  const isRepeated = goesOn && Math.hypot(x - row.x, y - row.y) < widestGap
  const { begun, changes } = isRepeated ? row : { begun: time, changes: navigatorContext.changes }
  row = { begun, time, x, y, changes }
  const isOutdated = changes !== navigatorContext.changes
  newest = { finger: event.pointerId, button: isOutdated ? null : button }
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
