import { useClose } from '#/navigator/useEntry.ts'
import type { NotifyMessage } from '#/services/account/NotifyMessageApi.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { formatMessageTime } from './formatMessageTime.ts'

/** A whole message, in a sheet. */
export function MessageDetail({ message }: { message: NotifyMessage }) {
  const close = useClose()
  return (
    <article className="flex max-h-[60vh] flex-col rounded-t-2xl bg-surface px-5 pt-5 pb-(--inset-bottom)">
      <header className="flex items-start gap-2">
        <h2 className="min-w-0 flex-1 font-semibold text-base">{message.templateNickname}</h2>
        <button type="button" aria-label="关闭" className="finger-sized" onClick={() => close()}>
          <Icon name="close" size={22} />
        </button>
      </header>
      <time className="mt-1 text-muted text-xs">{formatMessageTime(message.createTime)}</time>
      <p className="mt-3 min-h-0 select-text overflow-y-auto whitespace-pre-line border-line border-t pt-3 pb-10 leading-relaxed">
        {message.templateContent}
      </p>
    </article>
  )
}
