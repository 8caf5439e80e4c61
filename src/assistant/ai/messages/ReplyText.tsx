/*
 * Draws selectable text with its line breaks kept, cut after a hundred lines, without halves of
 * surrogate pairs.
 */
import { dropUnpairedSurrogates } from '#/lib/texts.ts'

/** A bubble with what the assistant says. */
export function ReplyText({ text }: { text: string }) {
  return (
    <div className="max-w-full rounded-xl bg-fill px-3.5 py-2.5">
      <p className="wrap-anywhere line-clamp-100 select-text whitespace-pre-wrap leading-normal">
        {dropUnpairedSurrogates(text)}
      </p>
    </div>
  )
}
