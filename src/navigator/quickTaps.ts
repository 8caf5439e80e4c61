import type { MouseEvent, PointerEvent, SyntheticEvent } from 'react'
import { navigatorContext } from './stack.ts'

/**
 * Taps near each other, or along the button that the first of them has hit, are meant for the same thing until there is
 * a pause as long as this between them.
 */
const shortestPause = 500
const widestGap = 24
/** On the arrow back a row ends this soon after its first tap: whoever taps on goes back page by page. */
const longestRowBack = 300

/** On what and where a row begins, and how the stack stands then. */
const beginRow = (begun: number, button: Element | null) => ({
  begun,
  button,
  place: button?.getBoundingClientRect(),
  changes: navigatorContext.changes,
})

/** The newest row, with its last tap. */
let row = { ...beginRow(0, null), time: Number.NEGATIVE_INFINITY, x: 0, y: 0 }
/** The finger that went down last, and the button that it was meant for. */
let newest: { finger: number; button: Element | null } = { finger: Number.NaN, button: null }

export function beginTap(event: PointerEvent) {
  const { timeStamp: time, clientX: x, clientY: y } = event
  const button = buttonAt(event)
  const isBack = button?.ariaLabel === '返回'
  const goesOn = isBack ? time - row.begun < longestRowBack : time - row.time < shortestPause
  const isNear = Math.hypot(x - row.x, y - row.y) < widestGap || isAlong(row.place, x, y)
  row = { ...(goesOn && isNear ? row : beginRow(time, button)), time, x, y }
  const isOutdated = row.changes !== navigatorContext.changes || row.button?.isConnected === false
  newest = { finger: event.pointerId, button: isOutdated ? null : button }
  // What lies there now does not take the focus either.
  if (isOutdated) event.preventDefault()
}

/** The finger scrolls. That a list then drops what lay under it says nothing about the next tap. */
export function beginScroll() {
  row.button = null
}

/** Of what is tall, such as the ground beside a dialog, only the middle counts. */
const isAlong = (place: DOMRect | undefined, x: number, y: number) =>
  place !== undefined &&
  x > place.left &&
  x < place.right &&
  Math.abs(y - place.top - place.height / 2) < widestGap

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
