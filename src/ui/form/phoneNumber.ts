import { isPhoneNumber } from '#/net/format.ts'

const fullLength = 11

/** More than eleven digits are no number. */
export function isWholePhoneNumber(digits: string): boolean {
  return digits.length === fullLength && isPhoneNumber(digits)
}

/** 13812345678 → 138 1234 5678 */
export function groupPhoneNumber(digits: string): string {
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ')
}

/** A text in the field, and where the caret stands in it. */
interface Edited {
  text: string
  caret: number
}

/**
 * What a grouped number becomes when the user has typed, pasted or deleted something in it. `edited` is what
 * the browser has made of that.
 */
export function editPhoneNumber(before: string, edited: Edited, deletesForward = false): Edited {
  const had = digitsOf(before)
  const all = digitsOf(edited.text)
  const digits = all.length > fullLength ? all.replace(/^(00)?86(?=1)/, '') : all
  const place = digits.length - digitsOf(edited.text.slice(edited.caret)).length

  // A full number takes no more; one that was pasted too long stays in sight, to be mended.
  if (had.length >= fullLength && digits.length === had.length + 1) return grouped(had, place - 1)

  // Only a blank has gone: the key meant the digit beside it.
  if (digits === had && edited.text.length === before.length - 1) {
    const meant = deletesForward ? place : place - 1
    return grouped(digits.slice(0, meant) + digits.slice(meant + 1), meant)
  }
  return grouped(digits, place)
}

function digitsOf(text: string) {
  return text.replace(/\D/g, '')
}

/** With the caret after so many digits. */
function grouped(digits: string, place: number): Edited {
  return { text: groupPhoneNumber(digits), caret: groupPhoneNumber(digits.slice(0, place)).length }
}
