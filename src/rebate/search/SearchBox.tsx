import type { ReactNode } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { SearchLook } from './searchLook.ts'

/**
 * The frame of every search field, with the glass at its start. The normal line height puts a hint
 * exactly where typed text stands.
 */
export function SearchBox({ look, children }: { look: SearchLook; children: ReactNode }) {
  const { height = 40, radius = 20, textColour, hintColour = textColour } = look
  return (
    <div
      className="flex w-full min-w-0 items-center overflow-clip border border-line bg-surface pl-3 leading-[normal]"
      style={{
        height,
        borderRadius: radius,
        borderColor: look.borderColour,
        backgroundColor: look.backgroundColour,
      }}
    >
      <span className="text-muted" style={{ color: hintColour }}>
        <Icon name="search" />
      </span>
      {children}
    </div>
  )
}
