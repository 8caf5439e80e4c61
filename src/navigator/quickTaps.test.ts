/*
 * Sends hand-made taps through beginTap and isMisplaced to see which of them a button hears after
 * the stack has changed.
 */
import type { MouseEvent, PointerEvent } from 'react'
import { expect, test, vi } from 'vitest'
import { beginTap, isMisplaced } from './quickTaps.ts'
import { navigatorContext } from './stack.ts'

const buttonThat = (spends: boolean) => {
  const button = {
    matches: () => spends,
    // Without a label around it, buttonAt falls back to the button itself.
    closest: (selector: string) => (selector === 'label' ? null : button),
  }
  return button
}

/** Whether a button hears a tap. */
function hears(button: ReturnType<typeof buttonThat>) {
  const tap = { target: button, clientX: 0, clientY: 0, pointerId: 1, preventDefault: () => {} }
  beginTap({ ...tap, timeStamp: performance.now() } as unknown as PointerEvent)
  return !isMisplaced({ ...tap, nativeEvent: tap } as unknown as MouseEvent)
}

vi.useFakeTimers()

test.each([
  ['what spends does not hear a tap 300 ms after a page has come', true, 300, false],
  ['but it does after 600 ms', true, 600, true],
  ['anything else hears both', false, 300, true],
])('%s, however long ago the last tap was', (_, spends, age, isHeard) => {
  const button = buttonThat(spends)
  vi.stubGlobal('document', { querySelectorAll: () => [button] })
  vi.advanceTimersByTime(2000)
  hears(button)
  // This pause exceeds 500 ms, so the last tap begins a new row that lists the button. What spends
  // then depends on the age of the change: 300 is below 500, 600 is not.
  vi.advanceTimersByTime(2000)
  navigatorContext.noteChange()
  vi.advanceTimersByTime(age)
  expect(hears(button)).toBe(isHeard)
})
