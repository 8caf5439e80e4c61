import { memo } from 'react'
import type { ToolResult } from '#/services/assistant/aiMessage.ts'
import { toolCards } from './toolCards.tsx'

/** What one of the assistant's tools has found. */
export const ToolResultCard = memo(function ToolResultCard({ result }: { result: ToolResult }) {
  return toolCards[result.cardType]?.(result)
})
