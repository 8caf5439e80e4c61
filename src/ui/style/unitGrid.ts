import type { CSSProperties } from 'react'

/** A place on a grid of squares, counted in units. */
export interface UnitCell {
  left?: number
  top?: number
  width?: number
  height?: number
}

/** The grid is as wide as its place; it needs `relative`. */
export function gridShape(rows: number, columns: number): CSSProperties {
  return { aspectRatio: `${columns} / ${rows}` }
}

export function cellPlace(
  { left, top, width, height }: UnitCell,
  rows: number,
  columns: number,
): CSSProperties {
  return {
    position: 'absolute',
    left: share(left, columns),
    top: share(top, rows),
    width: share(width, columns),
    height: share(height, rows),
  }
}

const share = (units = 0, all: number) => `${(units / all) * 100}%`
