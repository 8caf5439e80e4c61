import type { ChangeEvent } from 'react'
import { LineField } from './LineField.tsx'
import { editPhoneNumber, groupPhoneNumber } from './phoneNumber.ts'
import { useFocusWhenOpened } from './useFocusWhenOpened.ts'

interface PhoneNumberFieldProps {
  /** The number without blanks. */
  digits: string
  hint: string
  onChange: (digits: string) => void
  onSubmit?: () => void
}

/** Shows the number in groups of three, four and four digits while it is written. */
export function PhoneNumberField({ digits, hint, onChange, onSubmit }: PhoneNumberFieldProps) {
  const shown = groupPhoneNumber(digits)

  function edit({ target: field, nativeEvent }: ChangeEvent<HTMLInputElement>) {
    const edited = { text: field.value, caret: field.selectionStart ?? field.value.length }
    const deletesForward = (nativeEvent as InputEvent).inputType === 'deleteContentForward'
    const { text, caret } = editPhoneNumber(shown, edited, deletesForward)
    // React leaves the caret alone in a field that holds the right text already.
    field.value = text
    field.setSelectionRange(caret, caret)
    onChange(text.replaceAll(' ', ''))
  }

  return (
    <LineField
      ref={useFocusWhenOpened()}
      value={shown}
      hint={hint}
      inputMode="numeric"
      autoComplete="tel"
      onChange={(_, event) => (event ? edit(event) : onChange(''))}
      onSubmit={onSubmit}
    />
  )
}
