import type { ReactNode } from 'react'
import { placeItems } from './boxStyle.ts'
import { flexShare } from './flexStyle.ts'
import type { Alignment } from './styleMap.ts'

interface StyledStackProps {
  /** Where the children sit; the top left corner without it. */
  list?: Alignment
  /** Cuts off what sticks out. */
  clip?: boolean
  map?: { exp?: boolean | null }
  children?: ReactNode
}

/** Children on top of each other; an `AnimatedPositioned` one keeps its distance from the edges. */
export function StyledStack({ list = [], clip, map = {}, children }: StyledStackProps) {
  const alignment = list.length < 2 ? [-1, -1] : list
  return (
    <div
      className="style-stack"
      style={{
        placeItems: placeItems(alignment),
        overflow: clip ? 'clip' : undefined,
        ...flexShare(map.exp),
      }}
    >
      {children}
    </div>
  )
}
