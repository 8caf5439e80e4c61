import type { ReactNode } from 'react'
import * as v from 'valibot'
import type { Schema } from '#/net/schema.ts'
import type { ToolResult } from '#/services/assistant/aiMessage.ts'

export type ToolCard = (result: ToolResult) => ReactNode

/** A card that shows what a schema reads of a result; one that it can't read shows nothing. */
export function card<Result extends object>(
  schema: Schema<Result>,
  View: (result: Result) => ReactNode,
): ToolCard {
  return (result) => {
    const read = v.safeParse(schema, result)
    return read.success && <View {...read.output} />
  }
}
