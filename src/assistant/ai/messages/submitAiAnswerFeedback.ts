import { refusalText } from '#/net/RequestFailure.ts'
import { type AiRating, aiChatService } from '#/services/assistant/AiChatService.ts'
import { showToast } from '#/ui/showToast.tsx'
import type { Answer } from '../conversation/Answer.ts'

/** A rating that has not arrived can be given again. */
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
