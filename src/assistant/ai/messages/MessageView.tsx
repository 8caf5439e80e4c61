/*
 * Chooses the view for a message by its kind and sets all but the user's questions in a row with
 * the assistant's icon. Notices use the same bubble as the texts of an answer, so a change to
 * ReplyText shows in both.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { Message } from '../conversation/messages.ts'
import { AnswerContent } from './AnswerContent.tsx'
import { PositionRequestCard } from './PositionRequestCard.tsx'
import { QuestionBubble } from './QuestionBubble.tsx'
import { ReplyText } from './ReplyText.tsx'

/** One message: the user's stand at the right, the assistant's beside its picture. */
export const MessageView = observer(function MessageView({ message }: { message: Message }) {
  // The kind also narrows the type, so each view gets its own class. A new kind in Message needs a
  // case here, or nothing is returned for it.
  switch (message.kind) {
    case 'question':
      return <QuestionBubble question={message} />
    case 'positionRequest':
      return <AssistantRow content={<PositionRequestCard request={message} />} />
    case 'notice':
      return <AssistantRow content={<ReplyText text={message.text} />} />
    case 'answer':
      return <AssistantRow content={<AnswerContent answer={message} />} />
  }
})

function AssistantRow({ content }: { content: ReactNode }) {
  return (
    <div className="flex gap-2 px-4 py-2">
      <span className="grid size-8 shrink-0 place-items-center rounded-full bg-main/10 text-main dark:bg-main/20">
        <Icon name="sparkle" size={18} />
      </span>
      <div className="flex min-w-0 flex-1 flex-col items-start gap-2">{content}</div>
    </div>
  )
}
