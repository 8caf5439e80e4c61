/*
 * Lays out the assistant: header, conversation, quick prompts and input bar. The page state only
 * triggers loading and hands over a first question; what is said lives in `aiChatStore`, from
 * which `ConversationView` picks the list, the greeting, a spinner or a failure that can be tapped
 * to try again.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { ChatList } from '#/ui/list/ChatList.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { itemKey } from '#/ui/list/itemKey.ts'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { AiAssistantPageState } from './AiAssistantPageState.ts'
import { aiChatStore } from './AiChatStore.ts'
import { AiHeader } from './AiHeader.tsx'
import { AiInputBar } from './AiInputBar.tsx'
import type { Conversation } from './conversation/Conversation.ts'
import { Greeting } from './Greeting.tsx'
import { MessageView } from './messages/MessageView.tsx'
import { QuickPrompts } from './QuickPrompts.tsx'

interface AiAssistantPageProps {
  args: { initialMessage?: string }
}

/** The shopping assistant, as a page and in its tab. */
export function AiAssistantPage({ args }: AiAssistantPageProps) {
  usePageState((closed) => new AiAssistantPageState(closed, args.initialMessage))
  const isShown = useTabShown()
  const page = useEntry()
  // `noteView` returns its own undoing, which React runs when the tab is hidden or the page
  // closes. The store relies on this to ask for a login only while the assistant is in sight.
  useEffect(() => (isShown ? aiChatStore.noteView(page) : undefined), [isShown, page])
  return (
    <PageFrame topBar={<AiHeader />}>
      <div className="flex h-full flex-col pb-(--inset-bottom)">
        <div className="min-h-0 flex-1">
          <ConversationView />
        </div>
        <QuickPrompts />
        <p className="px-4 pb-1.5 text-center text-[11px] text-muted">AI内容由大模型生成，请甄别仅供参考</p>
        <AiInputBar />
      </div>
    </PageFrame>
  )
}

const ConversationView = observer(function ConversationView() {
  const { conversation } = aiChatStore
  // Messages come first, so a refresh that fails later does not hide what has already been said.
  if (conversation.messages.length > 0) return <MessageList conversation={conversation} />
  // A new conversation has no id and so never counts as opening: it goes straight to the greeting.
  // So does the latest one when its loading fails before its id is known, because `failure` then
  // stays empty.
  if (!conversation.isOpening && !conversation.failure) return <Greeting />
  return (
    <div className="grid h-full place-items-center">
      {conversation.isOpening ? (
        <Spinner />
      ) : (
        <EmptyStateView message={conversation.failure} onTap={() => conversation.refresh()} />
      )}
    </div>
  )
})

const MessageList = observer(function MessageList({ conversation }: { conversation: Conversation }) {
  // The list is searched from its end for the newest question. After question, answer, question,
  // answer it is the third message that goes to `callToEnd`.
  const { messages } = conversation
  return (
    <ChatList fromTop callToEnd={messages.findLast(({ kind }) => kind === 'question')}>
      {messages.map((message, index) => (
        <MessageView key={itemKey(message, index)} message={message} />
      ))}
    </ChatList>
  )
})
