/** A part of a text. */
interface Part {
  text: string
  kind: 'phone' | 'number' | 'words'
}

/** Mobile numbers, and others with their area code. A longer run of digits is the number of something else. */
const number = /((?<!\d)(?:\d{3,4}[- ]?\d{7,8}|\d{11})(?!\d))|(\d+)/

/** Splits the text of a parcel's stop, so that numbers can be marked and phones called. */
export function numbersIn(text: string): Part[] {
  const parts: Part[] = []
  const pieces = text.split(number)
  for (let index = 0; index < pieces.length; index += 3) {
    const [words, phone, digits] = pieces.slice(index, index + 3)
    if (words) parts.push({ text: words, kind: 'words' })
    if (phone) parts.push({ text: phone, kind: 'phone' })
    if (digits) parts.push({ text: digits, kind: 'number' })
  }
  return parts
}
