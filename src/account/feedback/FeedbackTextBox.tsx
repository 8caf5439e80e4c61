/**
 * Draws the text field of the feedback form with a counter below it. The parent owns the text: an
 * edit goes out through onChange and comes back as the text prop. The same 400 limits the textarea
 * and stands behind the slash, so 12 letters read 12/400.
 */
const longestText = 400

interface FeedbackTextBoxProps {
  text: string
  onChange: (text: string) => void
}

/** Grows with its text from six lines to eight and counts the letters. */
export function FeedbackTextBox({ text, onChange }: FeedbackTextBoxProps) {
  return (
    <label className="mt-4 mb-6 block rounded-lg border border-line bg-surface p-3 pb-2 focus-within:border-main focus-within:ring-[0.5px] focus-within:ring-main">
      <textarea
        aria-label="反馈内容"
        placeholder="请输入反馈意见！(5字以上)"
        rows={6}
        maxLength={longestText}
        value={text}
        className="field-sizing-content block max-h-[12em] min-h-[9em] w-full resize-none bg-transparent leading-normal caret-main outline-none placeholder:text-muted"
        onChange={(event) => onChange(event.target.value)}
      />
      <span className="mt-1 block text-right text-faint text-xs">
        {text.length}/{longestText}
      </span>
    </label>
  )
}
