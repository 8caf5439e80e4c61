import { startOfLastCharacter } from './emojiText.ts'

/** Writes into a field that need not have the focus. What doesn't fit is left out. */
export function insertAtCursor(field: HTMLTextAreaElement, text: string) {
  const { selectionStart, selectionEnd, value, maxLength } = field
  if (value.length - (selectionEnd - selectionStart) + text.length > maxLength) return
  replace(field, text, selectionStart)
  if (field.selectionEnd === field.value.length) field.scrollTop = field.scrollHeight
}

export function deleteBeforeCursor(field: HTMLTextAreaElement) {
  const { selectionStart, selectionEnd, value } = field
  const isChosen = selectionStart < selectionEnd
  const from = isChosen ? selectionStart : startOfLastCharacter(value.slice(0, selectionStart))
  replace(field, '', from)
}

/** Writes over what lies between there and the end of the selection. */
function replace(field: HTMLTextAreaElement, text: string, from: number) {
  field.setRangeText(text, from, field.selectionEnd, 'end')
  const cursor = field.selectionEnd
  // A tap beside the field ends with the cursor at its start.
  setTimeout(() => field.setSelectionRange(cursor, cursor))
}
