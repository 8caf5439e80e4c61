import type { CSSProperties } from 'react'

interface EmptyCardsProps {
  /** Of what the cards will show. */
  ids: (string | number)[]
  className?: string
  style?: CSSProperties
}

/** Keep the room of cards that are on their way, so that the page below stays where it is. */
export function EmptyCards({ ids, className = '', style }: EmptyCardsProps) {
  return ids.map((id) => <div key={id} className={`bg-surface ${className}`} style={style} />)
}
