/*
 * Renders the messages of one conversation as a chat list and hands it the newest question as
 * `callToEnd`.
 */
import { observer } from 'mobx-react-lite'
import { ChatList } from '#/ui/list/ChatList.tsx'
import { itemKey } from '#/ui/list/itemKey.ts'
import type { Conversation } from './conversation/Conversation.ts'
import { MessageView } from './messages/MessageView.tsx'

export const MessageList = observer(function MessageList({ conversation }: { conversation: Conversation }) {
  // Read inside the observer, so the list follows both added messages and a replaced array.
  const { messages } = conversation
  return (
    <ChatList fromTop callToEnd={messages.findLast(({ kind }) => kind === 'question')}>
      {messages.map((message, index) => (
        <MessageView key={itemKey(message, index)} message={message} />
      ))}
    </ChatList>
  )
})
