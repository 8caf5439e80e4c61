/*
 * Puts an answer together from its reply and redraws it as more arrives. The content is split into
 * texts and cards, then come goods, the card of the tool data and entries chosen by words in the
 * content. The state decides the end: a whole answer can be rated, a broken one asked again, and
 * one still coming may show that the assistant is thinking.
 */
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { TakeawayEntryRow } from '#/activities/takeaway/TakeawayEntryRow.tsx'
import { failureText } from '#/net/RequestFailure.ts'
import { ProtectPlatformChips } from '#/rebate/prices/protection/ProtectPlatformChips.tsx'
import type { ToolResult } from '#/services/assistant/aiMessage.ts'
import { Spinner } from '#/ui/Spinner.tsx'
import { aiChatStore } from '../AiChatStore.ts'
import { AnswerGoods } from '../cards/goods/AnswerGoods.tsx'
import { toolCards } from '../cards/toolCards.tsx'
import type { Answer } from '../conversation/Answer.ts'
import { AiAnswerFeedbackRow } from './AiAnswerFeedbackRow.tsx'
import { ReplyText } from './ReplyText.tsx'
import { endsWithinBlock, replyParts } from './replyParts.ts'

const aboutPriceProtection = /价保|价格保护/
/**
 * Either order counts, and the s flag lets the two words stand on different lines.
 */
const aboutTakeaway = /外卖.*红包|红包.*外卖/s

/** Text, goods and cards of an answer, from top to bottom. */
export const AnswerContent = observer(function AnswerContent({ answer }: { answer: Answer }) {
  const { content, productData, toolData } = answer.reply
  const isComing = answer.state === 'coming'
  // While the answer is coming, a tail that may open a block is held back: "好```js" shows as "好".
  // Once it has ended, the same tail is shown as text.
  const parts = replyParts(content, isComing)
  // Texts alone don't tell that something is under way: "前```json" followed by half a card still
  // gives the part "前", while nothing on the screen changes. The second condition keeps the
  // spinner there until the block ends.
  const showsNothingNew = parts.length === 0 || endsWithinBlock(content)
  const isSilent = isComing && !toolData && productData.length === 0 && showsNothingNew
  return (
    <>
      {parts.length > 0 && (
        <div className="flex w-full flex-col items-start gap-2" aria-busy={isComing}>
          {parts.map((part, index) =>
            typeof part === 'string' ? (
              <ReplyText key={index} text={part} />
            ) : (
              <ToolResultCard key={index} result={part} />
            ),
          )}
        </div>
      )}
      {(answer.isThinking || isSilent) && <Thinking />}
      <AnswerGoods answer={answer} />
      {toolData && <ToolResultCard result={toolData} />}
      {aboutPriceProtection.test(content) && <ProtectPlatformChips />}
      {aboutTakeaway.test(content) && <TakeawayEntryRow />}
      {answer.state === 'whole' && <AiAnswerFeedbackRow answer={answer} />}
      {answer.state === 'broken' && <BrokenOff answer={answer} />}
    </>
  )
})

function Thinking() {
  return (
    <p className="flex items-center gap-2 rounded-xl bg-fill px-3.5 py-2.5 text-muted">
      <Spinner size={14} />
      正在思考中...
    </p>
  )
}

function BrokenOff({ answer }: { answer: Answer }) {
  // An answer without content was never begun for the user, so it isn't called interrupted. With a
  // known failure this text is only handed on to failureText.
  const whatHappened = answer.isEmpty ? '没有收到回答' : '回答中断了'
  return (
    <button
      type="button"
      className="min-h-8 text-left text-[13px] text-muted active:opacity-60"
      onClick={() => aiChatStore.conversation.askAgain(answer)}
    >
      {answer.failure ? failureText(answer.failure, whatHappened) : whatHappened}
      <span className="ml-2 text-main">点击重试</span>
    </button>
  )
}

/** What one of the assistant's tools has found. A kind without a card shows nothing. */
const ToolResultCard = memo(function ToolResultCard({ result }: { result: ToolResult }) {
  const { cardType } = result
  return toolCards[cardType]?.(result)
})
