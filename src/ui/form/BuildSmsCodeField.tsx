import { useState } from 'react'
import { useFocusWhenOpened } from './useFocusWhenOpened.ts'

interface SmsCodeFieldProps {
  /** How many digits the code has. */
  length: 4 | 6
  /** Runs each time the last digit has been entered. `empty` lets the user enter the code again. */
  onComplete: (code: string, empty: () => void) => void
}

/** A cell for each digit of a code that came by text message; the phone may fill them in. */
export function BuildSmsCodeField({ length, onComplete }: SmsCodeFieldProps) {
  const [code, setCode] = useState('')

  function edit(text: string) {
    const typed = text.replace(/\D/g, '')
    // What is typed after a whole code begins the next one.
    const isNext = code.length === length && typed.length > length
    const digits = typed.slice(isNext ? length : 0).slice(0, length)
    setCode(digits)
    if (digits.length === length && digits !== code)
      onComplete(digits, () => setCode((present) => (present === digits ? '' : present)))
  }

  return (
    <div className="group relative flex gap-3">
      {Array.from({ length }, (_, place) => (
        <span
          key={place}
          data-next={place === code.length || undefined}
          className="grid h-15 max-w-16 flex-1 place-items-center rounded-lg border border-line bg-surface font-medium text-2xl transition-colors duration-180 group-focus-within:data-next:border-main"
        >
          {place < code.length ? (
            <span className="transition duration-180 starting:scale-50 starting:opacity-0">
              {code[place]}
            </span>
          ) : (
            <span className="hidden h-6 w-0.5 animate-pulse bg-main group-focus-within:in-data-next:block" />
          )}
        </span>
      ))}
      <input
        ref={useFocusWhenOpened()}
        aria-label="验证码"
        inputMode="numeric"
        autoComplete="one-time-code"
        value={code}
        className="absolute inset-0 opacity-0"
        onChange={(event) => edit(event.target.value)}
        // The digits are not where the cells are: a tap always means the end.
        onSelect={({ currentTarget: field }) => field.setSelectionRange(length, length)}
      />
    </div>
  )
}
