/*
 * Draws a message as a button with its title, time and at most two lines of text. Unread messages
 * stand out by a tinted background, a bold title and a red dot, all derived from `readStatus`.
 */
import { observer } from 'mobx-react-lite'
import type { NotifyMessage } from '#/services/account/NotifyMessageApi.ts'
import { formatMessageTime } from './formatMessageTime.ts'

interface MessageRowProps {
  message: NotifyMessage
  onTap: () => void
}

export const MessageRow = observer(function MessageRow({ message, onTap }: MessageRowProps) {
  // These fields are read inside the observer, so MobX renders the row again when `readStatus`
  // changes. Reading them outside would leave the unread marks standing after the message has been
  // opened.
  const { templateNickname, templateContent, readStatus, createTime } = message
  return (
    <button
      type="button"
      className={`w-full px-4 text-left active:brightness-97 ${
        readStatus ? 'bg-surface' : 'bg-[light-dark(#f8f8ff,#2a2a2a)]'
      }`}
      onClick={onTap}
    >
      <span className="flex items-center gap-2.5 border-line border-b py-3.5">
        <span className="min-w-0 flex-1">
          <span className="flex items-baseline gap-2 leading-5">
            <span className={`min-w-0 flex-1 truncate ${readStatus ? '' : 'font-semibold'}`}>
              {templateNickname}
            </span>
            <time className="text-muted text-xs">{formatMessageTime(createTime)}</time>
          </span>
          <span className={`mt-1.5 line-clamp-2 text-xs leading-4 ${readStatus ? 'text-muted' : ''}`}>
            {templateContent}
          </span>
        </span>
        {!readStatus && (
          <span role="img" aria-label="未读" className="size-2 shrink-0 rounded-full bg-danger" />
        )}
      </span>
    </button>
  )
})
