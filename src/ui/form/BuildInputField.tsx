import type { ChangeEvent, CSSProperties, Ref } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { Colour } from '#/ui/style/colours.ts'

export interface InputFieldProps {
  value: string
  hint: string
  /** Names the field to screen readers where the hint does not. */
  label?: string
  /** Without an event when the cross has emptied the field. */
  onChange: (text: string, event?: ChangeEvent<HTMLInputElement>) => void
  onSubmit?: (text: string) => void
  onTap?: () => void
  /** Room around the field, as in CSS. */
  padding?: CSSProperties['padding']
  height?: number
  textColour?: Colour
  /** Shows a dot for each character. */
  obscured?: boolean
  /** A cross at the end empties the field. */
  clearable?: boolean
  inputMode?: 'text' | 'numeric' | 'decimal' | 'tel' | 'search'
  maxLength?: number
  /** What the phone may fill in. */
  autoComplete?: string
  ref?: Ref<HTMLInputElement>
}

export function BuildInputField({ value, hint, onChange, onSubmit, ...props }: InputFieldProps) {
  return (
    <div className="flex min-w-0 flex-1" style={{ padding: props.padding, height: props.height }}>
      <input
        ref={props.ref}
        type={props.obscured ? 'password' : 'text'}
        inputMode={props.inputMode}
        maxLength={props.maxLength}
        autoComplete={props.autoComplete}
        aria-label={props.label ?? hint}
        placeholder={hint}
        value={value}
        className="h-full min-w-0 flex-1 rounded bg-transparent leading-normal caret-main outline-none placeholder:text-muted placeholder-shown:text-ellipsis"
        style={{ color: props.textColour }}
        onChange={(event) => onChange(event.target.value, event)}
        onClick={props.onTap}
        onKeyDown={(event) => {
          // Enter also picks a word in a Chinese keyboard.
          if (event.key === 'Enter' && !event.nativeEvent.isComposing) onSubmit?.(event.currentTarget.value)
        }}
      />
      {props.clearable && value && (
        <button
          type="button"
          aria-label="清空"
          className="-mr-3 px-3 text-muted active:opacity-60"
          // The keyboard stays open.
          onPointerDown={(event) => event.preventDefault()}
          onClick={() => onChange('')}
        >
          <Icon name="close" size={16} />
        </button>
      )}
    </div>
  )
}
