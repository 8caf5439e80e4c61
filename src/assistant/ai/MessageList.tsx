import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ItemGrid } from '#/ui/list/ItemGrid.tsx'
import type { Conversation } from './Conversation.ts'
import { MessageView } from './messages/MessageView.tsx'
import type { Message } from './messages.ts'
import { useFollowEnd } from './useFollowEnd.ts'

const messageView = (_: number, message: Message) => <MessageView message={message} />

export const MessageList = observer(function MessageList({ conversation }: { conversation: Conversation }) {
  const scroller = useRef<HTMLDivElement>(null)
  const messages = conversation.messages.slice()
  useFollowEnd(
    scroller,
    messages.findLast(({ kind }) => kind === 'question'),
  )
  return (
    <div ref={scroller} role="log" data-scroller className="h-full overflow-y-auto overscroll-contain">
      <ItemGrid items={messages} itemBuilder={messageView} elastic={false} />
    </div>
  )
})
