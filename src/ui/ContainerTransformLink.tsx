import type { CSSProperties, ReactNode } from 'react'
import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { TapArea } from './TapArea.tsx'

interface ContainerTransformLinkProps {
  /** The page that opens. It is asked for when the card is tapped. */
  to: () => { name: string; args?: RouteArguments }
  className?: string
  style?: CSSProperties
  children: ReactNode
}

/** A card out of which its page grows, and into which it shrinks again. */
export function ContainerTransformLink({ to, ...rest }: ContainerTransformLinkProps) {
  return (
    <TapArea
      {...rest}
      onTap={({ currentTarget: card }) => {
        const { name, args } = to()
        void pushAnyRoute(name, args, { transition: 'grow', growsFrom: placeOf(card) })
      }}
    />
  )
}

/** The transform that lays a page over the card. */
function placeOf(card: HTMLElement): string {
  const page = (card.closest('.navigator-layer') ?? document.body).getBoundingClientRect()
  const { x, y, width } = card.getBoundingClientRect()
  return `translate(${x - page.x}px, ${y - page.y}px) scale(${width / page.width})`
}
