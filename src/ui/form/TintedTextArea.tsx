interface TintedTextAreaProps {
  label: string
  hint: string
  /** At first; it grows with its text. */
  rows: number
  maxLength: number
  value: string
  onChange: (text: string) => void
}

/** Room for a few sentences on a tinted background. */
export function TintedTextArea({ label, hint, onChange, ...field }: TintedTextAreaProps) {
  return (
    <textarea
      {...field}
      aria-label={label}
      placeholder={hint}
      className="field-sizing-content block max-h-[calc(9em+20px)] w-full resize-none rounded-[10px] bg-fill p-2.5 text-[13px] leading-normal caret-main outline-none placeholder:text-muted"
      style={{ minHeight: `calc(${field.rows * 1.5}em + 20px)` }}
      onChange={(event) => onChange(event.target.value)}
    />
  )
}
