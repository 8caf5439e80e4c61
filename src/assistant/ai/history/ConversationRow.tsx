/*
 * Draws one conversation as two buttons side by side, one to open it and one to delete it.
 */
import { observer } from 'mobx-react-lite'
import { useClose } from '#/navigator/useEntry.ts'
import type { AiConversation } from '#/services/assistant/AiChatService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from '../AiChatStore.ts'

interface ConversationRowProps {
  conversation: AiConversation
  onDelete: () => void
}

/**
 * Deleting is left to the owner of the list. The current conversation is read from the store while
 * rendering, so the mark moves when another is opened. For other rows the attribute must be
 * undefined: React would write false out as "false", and the style asks only whether the attribute
 * is there.
 */
export const ConversationRow = observer(function ConversationRow(props: ConversationRowProps) {
  const { id, name } = props.conversation
  const close = useClose()
  const open = () => {
    close()
    aiChatStore.open(id)
  }
  return (
    <div className="flex items-center">
      <button
        type="button"
        aria-current={aiChatStore.conversation.id === id || undefined}
        className="min-h-11 min-w-0 flex-1 py-1.5 pl-3 text-left active:opacity-60 aria-[current]:font-medium aria-[current]:text-main"
        onClick={open}
      >
        <span className="wrap-anywhere line-clamp-2">{name}</span>
      </button>
      <button
        type="button"
        data-spends
        aria-label={`删除 ${name}`}
        className="grid size-11 shrink-0 place-items-center text-faint active:opacity-60"
        onClick={props.onDelete}
      >
        <Icon name="trash" size={16} />
      </button>
    </div>
  )
})
