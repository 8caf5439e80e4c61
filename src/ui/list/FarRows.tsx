import { Children, type ReactElement, type ReactNode, useEffect, useRef, useState } from 'react'
import { scrollerOf } from './scroller.ts'

const mostRows = 8
/** Stands for the height of a row that has not been drawn yet. */
const likelyHeight = 100

/**
 * Rows of a long column that is read from its end, each with a key. Those far from the part in sight leave the page
 * and keep their room, a few at a time, and lose what they hold of their own.
 */
export function FarRows({ children }: { children: ReactNode }) {
  const [groupOf] = useState(() => new Map<string, string>())
  const groups = groupRows(Children.toArray(children) as ReactElement[], groupOf)
  return groups.map(([name, rows], index) => (
    <RowGroup key={name} likelyRoom={index < groups.length - 3 ? rows.length * likelyHeight : undefined}>
      {rows}
    </RowGroup>
  ))
}

/** A row stays in its group, whatever comes before or after it. */
function groupRows(rows: ReactElement[], groupOf: Map<string, string>) {
  const groups = new Map<string, ReactElement[]>()
  let last = ''
  for (const [index, row] of rows.entries()) {
    const key = String(row.key)
    const isBetween = groupOf.get(String(rows[index + 1]?.key)) === last
    const hasRoom = (groups.get(last)?.length ?? mostRows) < mostRows
    const group = groupOf.get(key) ?? (hasRoom || isBetween ? last : key)
    groupOf.set(key, group)
    groups.set(group, [...(groups.get(group) ?? []), row])
    last = group
  }
  return [...groups]
}

interface RowGroupProps {
  /** For rows that begin far from the part in sight. */
  likelyRoom: number | undefined
  children: ReactNode
}

function RowGroup({ likelyRoom, children }: RowGroupProps) {
  const box = useRef<HTMLDivElement>(null)
  /** The height that the rows had when they left. */
  const [room, setRoom] = useState(likelyRoom)
  useEffect(() => {
    if (!box.current) return
    const watch = new IntersectionObserver(
      (changes) => {
        const { isIntersecting, boundingClientRect, rootBounds } = changes.at(-1) as IntersectionObserverEntry
        // While another page covers the list it has no size.
        if (rootBounds?.height) setRoom(isIntersecting ? undefined : boundingClientRect.height)
      },
      { root: scrollerOf(box.current), rootMargin: '200% 0px' },
    )
    watch.observe(box.current)
    return () => watch.disconnect()
  }, [])
  return (
    <div ref={box} style={{ height: room }}>
      {room === undefined && children}
    </div>
  )
}
