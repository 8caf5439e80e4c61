import type { ComponentProps } from 'react'

interface ChatFieldProps extends ComponentProps<'textarea'> {
  /** Names the field to screen readers. */
  label: string
  onSend: () => void
}

/** Where one writes a message: it grows to three lines, and Enter sends. */
export function ChatField({ label, onSend, className = '', ...field }: ChatFieldProps) {
  return (
    <textarea
      {...field}
      rows={1}
      aria-label={label}
      enterKeyHint="send"
      className={`field-sizing-content box-content max-h-[4.5em] min-w-0 flex-1 resize-none bg-fill leading-normal caret-main outline-none placeholder:text-muted ${className}`}
      onKeyDown={(event) => {
        // Enter also picks a word in a Chinese keyboard.
        if (event.key !== 'Enter' || event.nativeEvent.isComposing) return
        event.preventDefault()
        onSend()
      }}
    />
  )
}
