import type { ChangeEvent } from 'react'

/** A number that is shown in groups while it is written. */
export interface DigitGroups {
  /** A number of so many digits takes no more. */
  length: number
  group(digits: string): string
  /** Takes off what a pasted number has too many of, such as the code of the country. */
  shorten(digits: string): string
}

/** A text in the field, and where the caret stands in it. */
interface Edited {
  text: string
  caret: number
}

/** What an input shows the number with: `<LineField {...groupedDigits(phoneNumberGroups, mobile, setMobile)} />`. */
export function groupedDigits(groups: DigitGroups, digits: string, onChange: (digits: string) => void) {
  const shown = groups.group(digits)

  function edit({ target: field, nativeEvent }: ChangeEvent<HTMLInputElement>) {
    const edited = { text: field.value, caret: field.selectionStart ?? field.value.length }
    const deletesForward = (nativeEvent as InputEvent).inputType === 'deleteContentForward'
    const { text, caret } = editGroupedDigits(groups, shown, edited, deletesForward)
    // React leaves the caret alone in a field that holds the right text already.
    field.value = text
    field.setSelectionRange(caret, caret)
    onChange(digitsOf(text))
  }

  return {
    value: shown,
    inputMode: 'numeric' as const,
    onChange: (_: string, event?: ChangeEvent<HTMLInputElement>) => (event ? edit(event) : onChange('')),
  }
}

/**
 * What a grouped number becomes when the user has typed, pasted or deleted something in it. `edited` is what
 * the browser has made of that.
 */
export function editGroupedDigits(
  groups: DigitGroups,
  before: string,
  edited: Edited,
  deletesForward = false,
): Edited {
  const had = digitsOf(before)
  const all = digitsOf(edited.text)
  const digits = all.length > groups.length ? groups.shorten(all) : all
  const place = Math.max(digits.length - digitsOf(edited.text.slice(edited.caret)).length, 0)
  /** The number in groups, with the caret after so many digits. */
  const grouped = (number: string, caret: number) => ({
    text: groups.group(number),
    caret: groups.group(number.slice(0, caret)).length,
  })

  // A full number takes no more; one that was pasted too long stays in sight, to be mended.
  if (had.length >= groups.length && all.length === had.length + 1) return grouped(had, place - 1)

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
