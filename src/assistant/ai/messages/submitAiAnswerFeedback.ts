import { refusalText } from '#/net/RequestFailure.ts'
import { type AiRating, aiChatService } from '#/services/assistant/AiChatService.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { Answer } from '../conversation/Answer.ts'

/** Sends what the user thinks of an answer. When that fails they can rate it again. */
export async function submitAiAnswerFeedback(answer: Answer, rating: AiRating) {
  const { id } = answer.reply
  if (id === undefined) return
  answer.rating = rating
  try {
    await aiChatService.postAiMessageFeedback(id, rating)
  } catch (error) {
    answer.rating = undefined
    showToast(refusalText('反馈提交失败', error))
  }
}
