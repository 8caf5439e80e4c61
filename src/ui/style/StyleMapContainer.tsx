/*
 * Turns a size list and a style map into one div, or into two nested ones when the map has `wali`.
 * The inner div then keeps the look of the box, while the outer one takes the alignment and the
 * flex share.
 */
import type { CSSProperties, ReactNode } from 'react'
import { tapProps } from '#/ui/TapArea.tsx'
import { boxStyle } from './boxStyle.ts'
import { alignedSpace, flexShare } from './flexStyle.ts'
import type { BoxList, StyleMap } from './styleMap.ts'

interface StyleMapContainerProps {
  list?: BoxList
  map?: StyleMap
  children?: ReactNode
}

/** A box with padding, colour, picture, border, corners and shadow. Its changes are animated. */
export function StyleMapContainer({ list, map = {}, children }: StyleMapContainerProps) {
  const tap = tapProps(map.fun, map.tap)
  const share = flexShare(map.exp)
  const style: CSSProperties = boxStyle(list, map)
  if (!map.wali) {
    return (
      <div {...tap} className="style-box" style={{ ...style, ...share }}>
        {children}
      </div>
    )
  }
  // The tap sits on the outer div, so the space around the box reacts too.
  return (
    <div {...tap} style={{ ...alignedSpace(map.wali), ...share }}>
      <div className="style-box" style={{ ...style, gridArea: '2 / 2' }}>
        {children}
      </div>
    </div>
  )
}
