/*
 * Sets an icon, a text and optional children in one row, built from spans so that it can stand
 * inside a button, as on the store card.
 */
import type { ReactNode } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface StoreFactProps {
  icon: IconName
  text: string
  /**
   * Goes to the text and not to the row, so a line clamp cuts the text alone.
   */
  className?: string
  /** Stands after the text. */
  children?: ReactNode
}

export function StoreFact({ icon, text, className = '', children }: StoreFactProps) {
  return (
    <span className="flex items-start gap-1.5 leading-normal">
      <Icon name={icon} size={16} className="mt-px shrink-0 text-muted" />
      <span className={`min-w-0 break-words ${className}`}>{text}</span>
      {children}
    </span>
  )
}
