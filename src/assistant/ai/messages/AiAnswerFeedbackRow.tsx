/*
 * Lets the user rate an answer with one of two buttons, and thanks them in the same place
 * afterwards. A tap sets the rating before the server replies, so the thanks show at once; if
 * sending fails, the rating is cleared and the buttons return.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { Answer } from '../conversation/Answer.ts'
import { submitAiAnswerFeedback } from './submitAiAnswerFeedback.ts'

const ratings = [
  { rating: 'like', label: '满意', icon: 'thumbUp' },
  { rating: 'dislike', label: '不满意', icon: 'thumbDown' },
] as const

const thanks = { like: '感谢反馈', dislike: '收到，我会改进的' }

/** Asks what the user thinks of an answer. Only what the server knows by a number can be rated. */
export const AiAnswerFeedbackRow = observer(function AiAnswerFeedbackRow({ answer }: { answer: Answer }) {
  // A missing id becomes NaN, for which every comparison is false. Hence the negated "> 0": a
  // plain "<= 0" would let it through.
  if (!(Number(answer.reply.id) > 0)) return null
  return (
    <div className="flex h-6 items-center text-muted text-xs">
      {answer.rating ? (
        <p role="status">{thanks[answer.rating]}</p>
      ) : (
        <>
          <p className="truncate">对这次结果满意吗？</p>
          {ratings.map(({ rating, label, icon }) => (
            <button
              key={rating}
              type="button"
              aria-label={label}
              className="finger-sized ml-2 grid size-6 place-items-center active:opacity-60"
              onClick={() => submitAiAnswerFeedback(answer, rating)}
            >
              <Icon name={icon} size={16} />
            </button>
          ))}
        </>
      )}
    </div>
  )
})
