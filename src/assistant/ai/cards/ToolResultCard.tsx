import { memo } from 'react'
import type { ToolResult } from '#/services/assistant/aiMessage.ts'
import { toolCards } from './toolCards.tsx'

/** What one of the assistant's tools has found. A kind without a card shows nothing. */
export const ToolResultCard = memo(function ToolResultCard({ result }: { result: ToolResult }) {
  const { cardType } = result
  return toolCards[cardType]?.(result)
})
