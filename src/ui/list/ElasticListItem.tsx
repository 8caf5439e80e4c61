import type { CSSProperties, ReactNode } from 'react'

interface ElasticPlace {
  /** The place in the list, 0 is the first. */
  position: number
  count: number
  disabled?: boolean
  durationMillis?: number
}

/** Moves away from its neighbours while the list is pulled beyond an end, the more the further from it. */
export function ElasticListItem({ children, ...place }: ElasticPlace & { children: ReactNode }) {
  return <div style={elasticStyle(place)}>{children}</div>
}

/** The list sets the two variables while it is pulled; without them there is no `translate`. */
export function elasticStyle({
  position,
  count,
  disabled,
  durationMillis = 100,
}: ElasticPlace): CSSProperties {
  if (disabled) return {}
  const fromTop = 10 * (position + 1) * position
  const fromBottom = 10 * (count - position + 1) * (count - position)
  return {
    translate: `0 calc(var(--stretch-top) * ${fromTop}px - var(--stretch-bottom) * ${fromBottom}px)`,
    transition: `translate ${durationMillis}ms var(--ease-out-cubic)`,
  }
}
