import type { ReactNode } from 'react'

interface FieldRowProps {
  className: string
  /** The name, and one field after it. */
  children: ReactNode
}

/** A field with its name before it: a tap on the name leads into the field. */
export function FieldRow({ className, children }: FieldRowProps) {
  // biome-ignore lint/a11y/noLabelWithoutControl: the field is among the children
  return <label className={`flex items-center ${className}`}>{children}</label>
}
