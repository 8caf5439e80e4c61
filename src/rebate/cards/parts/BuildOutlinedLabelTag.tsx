/*
 * Draws one label as a small tag, or nothing, margin included, when there is no text to show.
 */
import { shownText } from '#/lib/texts.ts'

/** A selling point. */
export function BuildOutlinedLabelTag({ text }: { text: string | undefined }) {
  const label = shownText(text)
  if (!label) return null
  return (
    <span className="mt-2 max-w-full self-start truncate rounded-sm bg-line px-1 py-px text-[10px] text-muted">
      {label}
    </span>
  )
}
