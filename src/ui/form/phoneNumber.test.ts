/*
 * Pins down how an edit in a grouped phone number changes its text and caret, and which numbers
 * count as whole. Each editing case gives the text before, what the browser made of it and what
 * has to come out; `read` turns the "|" of the last two into a caret position.
 */
import { expect, test } from 'vitest'
import { editGroupedDigits } from './groupedDigits.ts'
import { isWholePhoneNumber, phoneNumberGroups } from './phoneNumber.ts'

/** The caret is a "|". */
function read(marked: string) {
  // Nothing is removed before the "|", so its index in the marked text is also the caret's place
  // in the text without it.
  return { text: marked.replace('|', ''), caret: marked.indexOf('|') }
}

// Carets are counted in digits, then placed in the regrouped text. In "typing before a blank",
// "1389| 1234 5" has nine digits, five of them behind the caret, so it goes after the fourth: "138
// 9|123 45".
test.each([
  ['typing the fourth digit', '138', '1381|', '138 1|'],
  ['typing the eighth', '138 1234', '138 12345|', '138 1234 5|'],
  ['typing in the middle', '138 234', '138 1|234', '138 1|234'],
  ['typing before a blank', '138 1234 5', '1389| 1234 5', '138 9|123 45'],
  ['typing a twelfth', '138 1234 5678', '138 1239|4 5678', '138 123|4 5678'],
  ['deleting in the middle', '138 1234 5678', '138 1|34 5678', '138 1|345 678'],
  ['deleting the fourth', '138 1', '138 |', '138|'],
  ['deleting a blank', '138 1234 5678', '138|1234 5678', '13|1 2345 678'],
  ['deleting all', '138 1234', '|', '|'],
  ['pasting with the code of the country', '', '+86 138-1234-5678|', '138 1234 5678|'],
  ['pasting the same in another form', '', '0086 13812345678|', '138 1234 5678|'],
  ['pasting behind what stands there', '138', '13812345678|', '138 1234 5678|'],
  ['pasting too much', '', '138123456789|', '138 1234 56789|'],
  ['mending what is too long', '138 1234 56789', '138 1234 5678|', '138 1234 5678|'],
  ['typing a letter', '138', '138a|', '138|'],
])('%s', (_, before, edited, after) => {
  expect(editGroupedDigits(phoneNumberGroups, before, read(edited))).toEqual(read(after))
})

// Only the blank has gone, so the text alone can't tell which key was used. The flag makes it the
// fourth digit that goes, where backspace takes the third.
test('the other delete key takes the digit behind a blank', () => {
  expect(editGroupedDigits(phoneNumberGroups, '138 1234 5678', read('138|1234 5678'), true)).toEqual(
    read('138| 2345 678'),
  )
})

// The last number has eleven digits, so its length passes and the check of its digits has to
// refuse it.
test.each([
  ['13812345678', true],
  ['1381234567', false],
  ['138123456789', false],
  ['12812345678', false],
])('%s is a whole number: %j', (digits, isWhole) => {
  expect(isWholePhoneNumber(digits)).toBe(isWhole)
})
