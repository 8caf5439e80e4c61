/*
 * Splits card digits into groups of four and cuts off what exceeds nineteen. An empty string has
 * no match, hence the fallback to empty text.
 */
import type { DigitGroups } from '#/ui/form/groupedDigits.ts'

const longest = 19

/** 6217000010012345678 → 6217 0000 1001 2345 678 */
function formatCardNumberGroups(digits: string): string {
  return digits.match(/.{1,4}/g)?.join(' ') ?? ''
}

export const cardNumberGroups: DigitGroups = {
  length: longest,
  group: formatCardNumberGroups,
  shorten: (digits) => digits.slice(0, longest),
}

/** Bank card numbers have one of these two lengths. */
export function isWholeCardNumber(digits: string): boolean {
  return digits.length === 16 || digits.length === longest
}
