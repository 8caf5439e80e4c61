/*
 * Draws one message of the chat. The content is decoded first, and its kind and sender decide
 * between a notice, an agent's row and the user's own row. Own messages also show how their
 * delivery stands, read from the message itself, which the page state changes in place; being an
 * observer, the bubble follows those changes.
 */
import { observer } from 'mobx-react-lite'
import { readKefuContent } from '#/services/assistant/kefuContent.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { KefuContentView } from './KefuContentView.tsx'
import { isMine, type ShownMessage } from './KefuMessages.ts'

interface KefuMessageBubbleProps {
  message: ShownMessage
  /** The last message of the user, which shows whether the agent has read it. */
  isLastOwn: boolean
  onRetry: (message: ShownMessage) => void
}

/** The user's messages stand on the right, the agent's on the left, notices in the middle. */
export const KefuMessageBubble = observer(function KefuMessageBubble(props: KefuMessageBubbleProps) {
  const { message, isLastOwn, onRetry } = props
  const { status, readStatus, senderAvatar } = message
  const content = readKefuContent(message)
  // Tested before the sender, so a notice gets neither avatar nor side, whoever sent it.
  if (content.kind === 'notice') return <KefuNotice text={content.text} />
  if (!isMine(message)) {
    return (
      <div className="flex gap-2 py-1 pr-5 pl-3">
        <Avatar address={senderAvatar} icon="headset" />
        <KefuContentView content={content} isMine={false} />
      </div>
    )
  }
  // A message on its way has a spinner, a failed one a retry button, a sent one neither. The read
  // mark needs all three conditions: if the last own message is still unread, no mark appears,
  // even when the one before it was read.
  return (
    <div className="flex justify-end gap-2 py-1 pr-3 pl-5">
      {status === 'sending' && (
        <span role="img" aria-label="发送中" className="mt-2.5">
          <Spinner size={16} colour="var(--muted)" />
        </span>
      )}
      {status === 'failed' && (
        <button
          type="button"
          aria-label="重新发送"
          className="finger-sized mt-2.5 self-start text-danger"
          onClick={() => onRetry(message)}
        >
          <Icon name="errorCircle" size={20} />
        </button>
      )}
      <div className="flex min-w-0 flex-col items-end">
        <KefuContentView content={content} isMine />
        {isLastOwn && readStatus && status === 'sent' && (
          <span className="mt-0.5 mr-1 text-[10px] text-muted">已读</span>
        )}
      </div>
      <Avatar address={appGlobals.currentUser?.avatar} icon="person" />
    </div>
  )
})

/** A word of the system, or the time at which what follows was said. */
export function KefuNotice({ text }: { text: string }) {
  // KefuChatPage uses this for its time dividers too, so both look alike.
  return (
    <p className="flex justify-center px-3 py-2">
      <span className="wrap-anywhere rounded bg-fill px-3 py-1 text-[11px] text-muted">{text}</span>
    </p>
  )
}

/**
 * A missing or empty address falls back to the icon, for instance when no user is logged in.
 */
function Avatar({ address, icon }: { address: string | undefined; icon: 'headset' | 'person' }) {
  return (
    <span className="grid size-9 shrink-0 place-items-center overflow-hidden rounded-full bg-fill text-muted">
      {address ? (
        <NetworkImageView address={address} width={36} height={36} />
      ) : (
        <Icon name={icon} size={18} />
      )}
    </span>
  )
}
