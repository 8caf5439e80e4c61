import type { CSSProperties } from 'react'
import { isSet, sidesToCss } from './boxStyle.ts'
import { type Alignment, type FlexMap, toDoubleOr } from './styleMap.ts'

const crossAlignments = ['flex-start', 'flex-end', 'center', 'stretch', 'baseline']
const mainAlignments = ['flex-start', 'flex-end', 'center', 'space-between', 'space-around', 'space-evenly']

/** The look of a row or column; "221" is centred across and along and fills the room along. */
export function flexStyle(direction: 'row' | 'column', digits: string, map: FlexMap = {}): CSSProperties {
  const [across = 0, along = 0, fills] = Array.from(digits, Number)
  const style: CSSProperties = {
    alignItems: map.fill ? 'stretch' : crossAlignments[across],
    justifyContent: mainAlignments[along],
  }
  if (!fills && direction === 'row') style.width = 'fit-content'
  if (isSet(map.pd)) {
    const isSideways = direction === 'row' && typeof map.pd === 'number'
    Object.assign(style, { padding: sidesToCss(map.pd), [isSideways ? 'overflowX' : 'overflowY']: 'auto' })
  }
  if (map.cs) style.backgroundColor = map.cs
  return Object.assign(style, flexShare(map.exp))
}

/** The share of the free space that a child of a row or column takes; `true` is one share. */
export function flexShare(share: boolean | number | null | undefined): CSSProperties | undefined {
  if (!share) return undefined
  return { flexGrow: Number(share), flexShrink: 1, flexBasis: 0, minWidth: 0, minHeight: 0 }
}

/** Fills the space around a view and places the view in its middle cell, exactly at the point. */
export function alignedSpace([x, y]: Alignment): CSSProperties {
  const [across, down] = [toDoubleOr(x), toDoubleOr(y)]
  const rows = `${1 + down}fr auto ${1 - down}fr`
  const columns = `${1 + across}fr fit-content(100%) ${1 - across}fr`
  return { display: 'grid', gridTemplate: `${rows} / ${columns}` }
}
