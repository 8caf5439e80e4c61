import { copyText } from '#/actions/share/copyText.ts'

interface RecordFactProps {
  label: string
  text: string
  /** A button beside the text copies it. */
  copyable?: boolean
}

/** A label and its value, for the details of an order or a return. Its parent is a `dl`. */
export function RecordFact({ label, text, copyable }: RecordFactProps) {
  return (
    <div className="flex gap-3">
      <dt className="shrink-0 text-muted">{label}</dt>
      <dd className="wrap-anywhere ml-auto min-w-0 text-right">{text}</dd>
      {copyable && text && (
        <button
          type="button"
          className="finger-sized shrink-0 text-main active:opacity-60"
          onClick={() => copyText(text, '已复制')}
        >
          复制
        </button>
      )}
    </div>
  )
}
