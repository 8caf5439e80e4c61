const looks = {
  /** The next step. */
  filled: 'border-main bg-main text-on-main',
  plain: 'border-transparent bg-fill text-muted',
  /** For what can't be undone. */
  warning: 'border-danger text-danger',
}

export type RecordButtonLook = keyof typeof looks

interface RecordButtonProps {
  label: string
  look: RecordButtonLook
  /** Slightly larger, for the bar below a page. */
  large?: boolean
  onTap: () => void
}

/** What can be done with an order or a return. */
export function RecordButton({ label, look, large, onTap }: RecordButtonProps) {
  return (
    <button
      type="button"
      className={`finger-sized shrink-0 rounded-full border active:opacity-70 ${large ? 'px-4 py-2 text-[13px]' : 'px-3 py-1.5 text-xs'} ${looks[look]}`}
      onClick={onTap}
    >
      {label}
    </button>
  )
}
