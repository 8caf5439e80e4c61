/*
 * Sets cells in equal columns and fixed rows; its gap-2, usually 8px, has to agree with gap in
 * menuGrid.ts.
 */
import type { ReactNode } from 'react'

interface MenuGridViewProps {
  columns: number
  cellHeight: number
  children: ReactNode
}

export function MenuGridView({ columns, cellHeight, children }: MenuGridViewProps) {
  const style = { gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))`, gridAutoRows: cellHeight }
  return (
    <div className="grid gap-2" style={style}>
      {children}
    </div>
  )
}
