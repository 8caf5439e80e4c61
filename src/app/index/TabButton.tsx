/*
 * Draws a single tab as a button whose look comes from its children; `aria-current` is left off
 * entirely when the tab isn't the current one.
 */
import type { ReactNode } from 'react'

interface TabButtonProps {
  label: string | undefined
  isCurrent: boolean
  onTap: () => void
  className?: string
  children: ReactNode
}

export function TabButton({ label, isCurrent, onTap, className, children }: TabButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      aria-current={isCurrent ? 'page' : undefined}
      className={`tab-button ${className ?? ''}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
