/*
 * Checks that an address counts as a result only when it begins with a configured address, that an
 * empty one matches nothing, and that the longer decides where both match, as in the last two
 * rows.
 */
import { expect, test } from 'vitest'
import { paymentEnd } from './paymentEnd.ts'

const paid = 'https://pay.example.com/result'
const failed = 'https://pay.example.com/error'

test.each([
  [`${paid}?order=1`, paid, failed, 'paid'],
  [`${failed}?order=1`, paid, failed, 'refused'],
  ['https://pay.example.com/cashier', paid, failed, undefined],
  [`https://example.com/?next=${paid}`, paid, failed, undefined],
  [paid, '', '', undefined],
  [failed, '', failed, 'refused'],
  [`${paid}/failed`, paid, `${paid}/failed`, 'refused'],
  [`${failed}/none`, `${failed}/none`, failed, 'paid'],
])('%s with "%s" and "%s": %s', (address, yeePaySuccUrl, yeePayFailUrl, end) => {
  expect(paymentEnd(address, { yeePaySuccUrl, yeePayFailUrl })).toBe(end)
})
