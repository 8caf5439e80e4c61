import { isPhoneNumber } from '#/lib/masks.ts'
import type { DigitGroups } from './groupedDigits.ts'

const fullLength = 11

/** The rule for every phone number that a user types. */
export function isWholePhoneNumber(digits: string): boolean {
  return digits.length === fullLength && isPhoneNumber(digits)
}

/** 13812345678 → 138 1234 5678 */
export function groupPhoneNumber(digits: string): string {
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ')
}

export const phoneNumberGroups: DigitGroups = {
  length: fullLength,
  group: groupPhoneNumber,
  /** Takes off the code of the country. */
  shorten: (digits) => digits.replace(/^(00)?86(?=1)/, ''),
}
