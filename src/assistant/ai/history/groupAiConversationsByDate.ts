import { startOfDay, subDays } from 'date-fns'
import type { AiConversation } from '#/services/assistant/AiChatService.ts'

/** How many days before today each group goes back. */
const groups = { 今天: 0, 昨天: 1, 最近7天: 7, 更早: Number.POSITIVE_INFINITY }

/** The groups that have conversations, in which these keep their order. */
export function groupAiConversationsByDate(conversations: readonly AiConversation[], now = new Date()) {
  const today = startOfDay(now)
  const labels = Object.keys(groups) as (keyof typeof groups)[]
  const labelOf = ({ createTime }: AiConversation) =>
    labels.find((label) => createTime && createTime > subDays(today, groups[label])) ?? '更早'
  return labels
    .map((label) => ({ label, conversations: conversations.filter((one) => labelOf(one) === label) }))
    .filter((group) => group.conversations.length > 0)
}
