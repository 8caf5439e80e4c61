import type { CSSProperties, Ref } from 'react'
import type { Colour } from '#/ui/style/colours.ts'

interface InputFieldProps {
  value: string
  hint: string
  /** Names the field to screen readers where the hint does not. */
  label?: string
  onChange: (text: string) => void
  onSubmit?: (text: string) => void
  onTap?: () => void
  /** Room around the field, as in CSS. */
  padding?: CSSProperties['padding']
  height?: number
  textColour?: Colour
  /** Shows a dot for each character. */
  obscured?: boolean
  inputMode?: 'text' | 'numeric' | 'decimal' | 'tel' | 'search'
  ref?: Ref<HTMLInputElement>
}

export function BuildInputField({ value, hint, onChange, onSubmit, ...props }: InputFieldProps) {
  return (
    <div className="min-w-0 flex-1" style={{ padding: props.padding, height: props.height }}>
      <input
        ref={props.ref}
        type={props.obscured ? 'password' : 'text'}
        inputMode={props.inputMode}
        aria-label={props.label ?? hint}
        placeholder={hint}
        value={value}
        className="size-full rounded bg-transparent leading-normal caret-main outline-none placeholder:text-muted"
        style={{ color: props.textColour }}
        onChange={(event) => onChange(event.target.value)}
        onClick={props.onTap}
        onKeyDown={(event) => {
          // Enter also picks a word in a Chinese keyboard.
          if (event.key === 'Enter' && !event.nativeEvent.isComposing) onSubmit?.(event.currentTarget.value)
        }}
      />
    </div>
  )
}
