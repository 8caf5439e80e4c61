import { groupedDigits } from './groupedDigits.ts'
import { LineField } from './LineField.tsx'
import { phoneNumberGroups } from './phoneNumber.ts'
import { useFocusWhenOpened } from './useFocusWhenOpened.ts'

interface PhoneNumberFieldProps {
  /** The number without blanks. */
  digits: string
  hint: string
  onChange: (digits: string) => void
  onSubmit?: () => void
}

/** Asks for the phone number that a page is about. */
export function PhoneNumberField({ digits, hint, onChange, onSubmit }: PhoneNumberFieldProps) {
  return (
    <LineField
      {...groupedDigits(phoneNumberGroups, digits, onChange)}
      ref={useFocusWhenOpened()}
      hint={hint}
      autoComplete="tel"
      onSubmit={onSubmit}
    />
  )
}
