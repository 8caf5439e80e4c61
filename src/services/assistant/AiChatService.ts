import * as v from 'valibot'
import type { Position } from '#/bridge/location.ts'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import { RequestFailure } from '#/net/RequestFailure.ts'
import { asSent, flag, listOf, listPage, needed, type Read, record, text, time } from '#/net/schema.ts'
import { streamReply } from '#/net/streamReply.ts'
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

const aiConversation = v.pipe(
  record({ id: conversationId, title: text, name: text, createTime: time }),
  v.transform(({ id, title, name, createTime }) => ({ id, name: title || name || '新对话', createTime })),
)

export type AiConversation = Read<typeof aiConversation>

/** What the user thinks of an answer. */
export type AiRating = 'like' | 'dislike'

/** How the assistant is to be. An empty text has not been chosen. */
const aiPreference = record({
  /** What it calls the user. */
  userNickname: text,
  butlerName: text,
  /** The code of the style in which it speaks. */
  persona: text,
  /** Whether it may remember earlier conversations. */
  memoryEnabled: flag,
})

export type AiPreference = Read<typeof aiPreference>

const aiPersona = record({ code: needed(text), name: text })

export type AiPersona = Read<typeof aiPersona>

/** The shopping assistant. */
export const aiChatService = {
  createAiConversation: () => apiPost('/ai/app/chat/conversation/create', { data: conversationId }),

  fetchAiMessages: (conversationId: ConversationId) =>
    apiGet('/ai/app/chat/message/list', { query: { conversationId }, data: listOf(aiMessage) }),

  /** Yields the answer in parts, as they arrive. */
  async *streamAiChatMessage(question: AiQuestion, signal: AbortSignal) {
    const parts = streamReply('/ai/app/chat/message/send-stream', {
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
      data: listPage(aiConversation),
    }),

  removeAiConversation: (id: ConversationId) =>
    apiDelete('/ai/app/chat/conversation/delete', { query: { id } }),

  postAiMessageFeedback: (messageId: string | number, feedback: AiRating) =>
    apiPost('/ai/app/message/feedback', { query: { messageId, feedback } }),

  fetchAiPreference: () => apiGet(preferencePath, { data: v.optional(aiPreference, {}) }),

  async putAiPreference(change: Partial<AiPreference>) {
    const { data, msg } = await apiPut(preferencePath, {
      body: change,
      reply: record({ data: flag, msg: text }),
    })
    if (!data) throw new RequestFailure(msg, 1)
  },

  fetchAiPersonas: () => apiGet('/ai/app/personas', { data: listOf(aiPersona) }),

  /** Suggestions of what to call it. */
  fetchAiButlerNames: () => apiGet('/ai/app/butler-names', { data: listOf(needed(text)) }),
}
