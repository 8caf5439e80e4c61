import type { MouseEvent, PointerEvent, SyntheticEvent } from 'react'
import { navigatorContext } from './stack.ts'

/** Taps this soon after the first, at about the same place, are meant for the same thing. */
const longestRepeat = 280
const widestGap = 24
/** Taps make one row, wherever they land, until there is a pause as long as this between them. */
const shortestPause = 500

/** The first of the newest taps at one place, and how the stack stood then. */
let first = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, changes: 0 }
/**
 * How the stack stood when the newest row began, and what spent or ordered by then. Only that listens to the row, until a
 * page or dialog comes or goes: nobody has looked at anything else. For a moment after that nothing does, since a reply
 * may have brought it just before the tap.
 */
let row = { changes: 0, spending: [] as Element[] }
/** When the last two taps have begun. */
let [lastTap, tapBefore] = [Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY]
let isDragging = false
/** The finger that went down last, and the button that it was meant for. */
let newest: { finger: number; button: Element | null } = { finger: Number.NaN, button: null }

export function beginTap(event: PointerEvent) {
  const { timeStamp: time, clientX: x, clientY: y } = event
  const { changes, changedAt } = navigatorContext
  const isRepeated = time - first.time < longestRepeat && Math.hypot(x - first.x, y - first.y) < widestGap
  if (!isRepeated) first = { time, x, y, changes }
  const isNewRow = time - lastTap >= shortestPause
  if (isNewRow) row = { changes, spending: [...document.querySelectorAll('[data-spends]')] }
  tapBefore = lastTap
  lastTap = time
  isDragging = false
  const button = buttonAt(event)
  const isNew = performance.now() - changedAt < shortestPause
  const isUnseen =
    button?.matches('[data-spends]') && (isNew || row.changes !== changes || !row.spending.includes(button))
  const isOutdated = isUnseen || first.changes !== changes
  newest = { finger: event.pointerId, button: isOutdated ? null : button }
  // What lies there now does not take the focus either.
  if (isOutdated) event.preventDefault()
}

export function beginDrag() {
  isDragging = true
}

/** A finger that scrolls has tapped nothing. One that only slips on a button has. */
export function noteScroll() {
  if (isDragging) lastTap = tapBefore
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
