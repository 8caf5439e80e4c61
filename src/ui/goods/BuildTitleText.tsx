import type { ReactNode } from 'react'
import { shownText } from '#/net/format.ts'

interface BuildTitleTextProps {
  text: string | undefined
  fontSize?: number
  maxLines?: 1 | 2
  /** Stands before the first word, such as the logo of the platform. */
  children?: ReactNode
}

export function BuildTitleText({ text, fontSize = 14, maxLines = 1, children }: BuildTitleTextProps) {
  const lines = maxLines === 1 ? 'truncate' : 'line-clamp-2 wrap-anywhere'
  return (
    <p className={`min-w-0 font-medium leading-[1.4] ${lines}`} style={{ fontSize }}>
      {children}
      {shownText(text)}
    </p>
  )
}
