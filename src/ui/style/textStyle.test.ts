/*
 * Checks how short text style lists are completed and which CSS they end in. The table compares
 * each short list with its full form in the order code, bold, size, colour; the last test follows
 * lists through `textBlockStyle`.
 */
import { expect, test } from 'vitest'
import { normaliseTextStyleList, textBlockStyle } from './textStyle.ts'

test.each([
  [[], [2, false, 14]],
  [['#f00'], [2, false, 14, '#f00']],
  [
    ['#f00', 16],
    [2, false, 16, '#f00'],
  ],
  [
    ['#f00', 16, true],
    [2, true, 16, '#f00'],
  ],
  [[21], [21, false, 14]],
  [
    [12, '#f00'],
    [12, false, 14, '#f00'],
  ],
  [
    [12, true],
    [12, true, 14],
  ],
  [
    [12, true, 18],
    [12, true, 18],
  ],
])('the text style %j is short for %j', (list, full) => expect(normaliseTextStyleList(list)).toEqual(full))

test('the code picks the colour, the list size and weight', () => {
  const small = { fontSize: 14, fontWeight: 400, lineHeight: 1.3 }
  expect(textBlockStyle([21])).toEqual({ ...small, color: 'var(--muted)' })
  // A code that is a string is not looked up, so `'2'` gets its colour from the fallback to
  // running text.
  expect(textBlockStyle(['2'])).toEqual({ ...small, color: 'var(--text)' })
  expect(textBlockStyle([21, true, 18, '#f00'], { h: 1.5 })).toEqual({
    fontSize: 18,
    fontWeight: 600,
    lineHeight: 1.5,
    color: '#f00',
  })
})
