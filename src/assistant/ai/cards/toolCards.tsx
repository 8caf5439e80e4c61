import type { ReactNode } from 'react'
import * as v from 'valibot'
import type { Schema } from '#/net/schema.ts'
import type { ToolResult } from '#/services/assistant/aiMessage.ts'

/**
 * The card of each kind of tool result, by its `cardType`; a kind without one shows nothing. To add a card, write
 * its schema and its view, and name them here: `coupon: card(couponSummary, CouponCard)`.
 */
export const toolCards: Record<string, (result: ToolResult) => ReactNode> = {}

/** A result that the schema can't read shows nothing. */
export function card<Result extends object>(schema: Schema<Result>, View: (result: Result) => ReactNode) {
  return (result: ToolResult) => {
    const read = v.safeParse(schema, result)
    return read.success && <View {...read.output} />
  }
}
