import type { ReactNode } from 'react'

interface AnimatedPositionedProps {
  /** Distance from top, bottom, left and right; an edge without one is free. */
  list?: readonly (number | null)[]
  durationMillis?: number
  easing?: string
  children?: ReactNode
}

/** A child of a stack that glides to its new place when the distances change. */
export function AnimatedPositioned({ list = [], durationMillis = 300, ...props }: AnimatedPositionedProps) {
  const [top, bottom, left, right] = list.map((edge) => edge ?? undefined)
  const change = `${durationMillis}ms ${props.easing ?? 'var(--ease-out-cubic)'}`
  return (
    <div style={{ position: 'absolute', top, bottom, left, right, transition: `inset ${change}` }}>
      {props.children}
    </div>
  )
}
