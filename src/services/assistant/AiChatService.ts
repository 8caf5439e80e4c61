import * as v from 'valibot'
import type { Position } from '#/bridge/location.ts'
import { askInParts } from '#/net/askInParts.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { asSent, flag, listOf, listPage, needed, record, text } from '#/net/schema.ts'
import { aiMessage, aiReply } from './aiMessage.ts'

export type ConversationId = string | number

interface AiQuestion extends Partial<Position> {
  conversationId: ConversationId
  content: string
  /** Whether the assistant may remember earlier conversations. */
  useContext: boolean
}

const conversationId = v.pipe(
  needed(asSent),
  v.check((id) => Number(id) > 0),
)

const preferencePath = '/ai/app/preference'

/** The shopping assistant. */
export const aiChatService = {
  createAiConversation: () => apiPost('/ai/app/chat/conversation/create', { data: conversationId }),

  fetchAiMessages: (conversationId: ConversationId) =>
    apiGet('/ai/app/chat/message/list', { query: { conversationId }, data: listOf(aiMessage) }),

  /** Brings the answer in parts, as they arrive. */
  async *streamAiChatMessage(question: AiQuestion, signal: AbortSignal) {
    const parts = askInParts('/ai/app/chat/message/send-stream', {
      body: question,
      part: record({ receive: needed(aiReply) }),
      probe: preferencePath,
      signal,
    })
    for await (const { receive } of parts) yield receive
  },

  /** The newest first. */
  fetchAiConversationPage: (pageNo: number) =>
    apiGet('/ai/app/chat/conversation/list', {
      query: { pageNo, pageSize: 10 },
      data: listPage(record({ id: conversationId })),
    }),

  fetchAiPreference: () =>
    apiGet(preferencePath, { data: v.optional(record({ butlerName: text, memoryEnabled: flag }), {}) }),
}
