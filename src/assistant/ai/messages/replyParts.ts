import * as v from 'valibot'
import { isRecord, parseJson } from '#/lib/json.ts'
import { type ToolResult, toolResult } from '#/services/assistant/aiMessage.ts'

export type ReplyPart = string | ToolResult

/** Also a block whose end has not arrived yet, so that it never shows as text. */
const jsonBlock = /```json\s*([\s\S]*?)(?:```|$)/

/** While an answer arrives, its end may be the beginning of a block. */
const blockToCome = /`{1,2}$|```(j|js|jso)?$/

/** The texts of an answer and the cards that stand between them as JSON blocks, in their order. */
export function replyParts(content: string, isComing = false): ReplyPart[] {
  const shown = isComing ? content.replace(blockToCome, '') : content
  const parts = shown.split(jsonBlock).map((part, index) => (index % 2 ? cardIn(part) : part.trim()))
  return parts.filter((part) => part !== '')
}

/** Whether a block, and with it a card, is still arriving. */
export const endsWithinBlock = (content: string) => /```json(?:(?!```)[\s\S])*$/.test(content)

/** The card or text of a block; "" when the block can't be read. */
function cardIn(json: string): ReplyPart {
  const block = blockIn(json)
  const cardType = block.cardType ?? block.type
  if (cardType === 'text') return String(block.content ?? block.text ?? '').trim()
  const read = v.safeParse(toolResult, { ...block, cardType })
  return read.success ? read.output : ''
}

function blockIn(json = ''): Record<string, unknown> {
  const block = parseJson(json)
  return isRecord(block) ? block : {}
}

export const firstBlockIn = (content: string) => blockIn(jsonBlock.exec(content)?.[1])
