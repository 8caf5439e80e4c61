import { startOfLastCharacter } from './emojiText.ts'

/** Writes into a field that need not have the focus. What doesn't fit is left out. */
export function insertAtCursor(field: HTMLTextAreaElement, text: string) {
  const { selectionStart, selectionEnd, value, maxLength } = field
  if (value.length - (selectionEnd - selectionStart) + text.length > maxLength) return
  field.setRangeText(text, selectionStart, selectionEnd, 'end')
  if (field.selectionEnd === field.value.length) field.scrollTop = field.scrollHeight
}

export function deleteBeforeCursor(field: HTMLTextAreaElement) {
  const { selectionStart, selectionEnd, value } = field
  const isChosen = selectionStart < selectionEnd
  const from = isChosen ? selectionStart : startOfLastCharacter(value.slice(0, selectionStart))
  field.setRangeText('', from, selectionEnd, 'end')
}
