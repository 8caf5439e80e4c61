/*
 * Lays its children out in equal columns and fixed rows; minmax(0, 1fr) keeps long content from
 * widening its column.
 */
import type { ReactNode } from 'react'

interface MenuGridProps {
  columns: number
  cellHeight: number
  children: ReactNode
}

export function MenuGrid({ columns, cellHeight, children }: MenuGridProps) {
  const style = { gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`, gridAutoRows: cellHeight }
  return (
    <div className="grid gap-2" style={style}>
      {children}
    </div>
  )
}
