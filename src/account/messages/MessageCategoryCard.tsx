/*
 * Draws a category of messages as one button with its icon, its name, a preview and a badge. The
 * preview and the badge come from the summary, which may still be missing: the card is then there
 * already, with no badge and with a blank preview or the text of the failure.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import type { MessageCategory } from './MessageCenterState.ts'
import { messageCategoryStyle } from './messageCategoryStyle.ts'

interface MessageCategoryCardProps {
  category: MessageCategory
  onTap: () => void
}

/** A kind of messages with the newest of them and how many are unread. */
export const MessageCategoryCard = observer(function MessageCategoryCard(props: MessageCategoryCardProps) {
  const { name, templateType, summary } = props.category
  useRetryLoading(summary)
  return (
    <button
      type="button"
      className="mt-3 flex w-full items-center rounded-xl bg-surface p-4 text-left active:brightness-97"
      onClick={props.onTap}
    >
      <IconPatch {...messageCategoryStyle(templateType)} iconSize={26} className="size-12 rounded-xl" />
      <span className="ml-3.5 min-w-0 flex-1">
        <span className="block truncate font-semibold text-base">{name}</span>
        <span className="mt-1 block min-h-4 truncate text-muted text-xs">{previewOf(props.category)}</span>
      </span>
      <UnreadBadge count={summary.value?.unreadCount ?? 0} />
      <Icon name="chevronRight" size={18} className="ml-1.5 shrink-0 text-faint" />
    </button>
  )
})

/**
 * The missing summary has to be dealt with first. 'No messages' may be said only when a summary
 * has come without a latest message, or else a card that is still loading would claim to be empty.
 */
function previewOf({ summary }: MessageCategory): string {
  if (!summary.value) return summary.failure?.text ?? ''
  return summary.value.latest?.templateContent ?? '暂无消息'
}

function UnreadBadge({ count }: { count: number }) {
  // A count of 0 draws no badge, 99 is shown as it is, and from 100 on it says '99+', which keeps
  // the badge narrow.
  if (count < 1) return null
  return (
    <span className="ml-2 min-w-5 rounded-[10px] bg-danger px-1.5 py-0.5 text-center font-semibold text-[11px] text-page">
      {count > 99 ? '99+' : count}
    </span>
  )
}
