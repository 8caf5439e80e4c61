/*
 * Shows one message in a sheet with its title, time and full text. The text keeps the line breaks
 * of the server and can be selected.
 */
import type { NotifyMessage } from '#/services/account/NotifyMessageApi.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { formatMessageTime } from './formatMessageTime.ts'

/** A whole message, in a sheet. */
export function MessageDetail({ message }: { message: NotifyMessage }) {
  return (
    <Sheet title={message.templateNickname}>
      <article className="px-5 pt-3 pb-10">
        <time className="text-muted text-xs">{formatMessageTime(message.createTime)}</time>
        <p className="mt-2 select-text whitespace-pre-line leading-relaxed">{message.templateContent}</p>
      </article>
    </Sheet>
  )
}
