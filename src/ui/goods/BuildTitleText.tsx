import type { ReactNode } from 'react'
import { shownText } from '#/lib/texts.ts'

interface BuildTitleTextProps {
  text: string | undefined
  fontSize?: number
  maxLines?: 1 | 2 | 3
  /** Stands before the first word, such as the logo of the platform. */
  children?: ReactNode
}

export function BuildTitleText({ text, fontSize = 14, maxLines = 1, children }: BuildTitleTextProps) {
  const lines = { 1: 'truncate', 2: 'line-clamp-2 wrap-anywhere', 3: 'line-clamp-3 wrap-anywhere' }[maxLines]
  return (
    <p className={`min-w-0 font-medium leading-[1.4] ${lines}`} style={{ fontSize }}>
      {children}
      {shownText(text)}
    </p>
  )
}
