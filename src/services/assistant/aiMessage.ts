import * as v from 'valibot'
import { asSent, listOf, maybe, needed, type Read, record, type Schema, text, time } from '#/net/schema.ts'
import { rebateGoods } from '../platforms/RebateGoodsItem.ts'

/** A part of a text: the blanks at its ends count. */
const passage: Schema<string> = v.optional(v.string(), '')

/** What one of the assistant's tools has found. All other keys belong to its card. */
export const toolResult = record({ cardType: needed(text) })

export type ToolResult = Read<typeof toolResult>

/** Goods without a name or a price have nothing to show. */
const shownGoods = v.pipe(
  rebateGoods,
  v.check(({ title, img, endPrice }) => (title !== '' || img !== '') && Number(endPrice) > 0),
)

/** An answer, or a part of one that adds to its text. */
export const aiReply = record({
  id: asSent,
  content: passage,
  productData: listOf(shownGoods),
  toolData: maybe(toolResult),
})

export type AiReply = Read<typeof aiReply>

/** A message as the server keeps it. */
export const aiMessage = v.pipe(
  record({ role: text, type: text, createTime: time }),
  v.transform((message) => ({
    ...v.parse(aiReply, message),
    createTime: message.createTime,
    isQuestion: (message.role || message.type).toUpperCase() === 'USER',
  })),
)

export type AiMessage = Read<typeof aiMessage>
