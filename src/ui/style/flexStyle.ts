import type { CSSProperties } from 'react'
import { type Alignment, toDoubleOr } from './styleMap.ts'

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

const crossAlignments = ['flex-start', 'flex-end', 'center', 'stretch', 'baseline']
const mainAlignments = ['flex-start', 'flex-end', 'center', 'space-between', 'space-around', 'space-evenly']

/** Reads "221" or its three digits: across the flex, along it, and 1 where it fills the room along it. */
export function flexAlignment(digits: string | readonly string[]): CSSProperties & { fills: boolean } {
  const [cross, main, size] = [0, 1, 2].map((index) => Number(digits[index]))
  return {
    alignItems: crossAlignments[cross ?? 0],
    justifyContent: mainAlignments[main ?? 0],
    fills: size === 1,
  }
}
