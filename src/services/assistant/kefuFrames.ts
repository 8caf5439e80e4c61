import * as v from 'valibot'
import { parseJson } from '#/lib/json.ts'
import { type KefuMessage, kefuMessage, senders } from './KefuService.ts'
import { contentTypes } from './kefuContent.ts'

/** What the chat's socket brings: a new message, or `read` when the agent has read what the user wrote. */
export function readKefuFrame({ type, content }: Record<string, unknown>): KefuMessage | 'read' | undefined {
  if (type === 'kefu_message_read_status_change') return 'read'
  if (type !== 'kefu_message_type' || typeof content !== 'string') return undefined
  const decoded = parseJson(content)
  const isPlainText = decoded === content
  const message = isPlainText
    ? { contentType: contentTypes.text, content, senderType: senders.agent }
    : decoded
  const result = v.safeParse(kefuMessage, message)
  return result.success ? result.output : undefined
}
