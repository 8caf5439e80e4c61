import { dropUnpairedSurrogates } from '#/net/format.ts'

export function ReplyText({ text }: { text: string }) {
  return (
    <p className="wrap-anywhere line-clamp-100 max-w-full select-text whitespace-pre-wrap leading-normal">
      {dropUnpairedSurrogates(text)}
    </p>
  )
}
