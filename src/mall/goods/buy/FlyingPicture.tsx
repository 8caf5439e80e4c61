import { useLayoutEffect, useRef } from 'react'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

const duration = 600
const steps = 20

/**
 * Animates the picture of goods once, from the middle of the page into the parent view, such as the cart's
 * button.
 */
export function FlyingPicture({ address }: { address: string }) {
  const picture = useRef<HTMLSpanElement>(null)
  useLayoutEffect(() => {
    const { left, top, width, height } = picture.current?.getBoundingClientRect() ?? new DOMRect()
    const start = { x: innerWidth / 2 - left - width / 2, y: 200 - top - height / 2 }
    picture.current?.animate(
      Array.from({ length: steps + 1 }, (_, step) => placeOnCurve(start, step / steps)),
      duration,
    )
  }, [])
  return (
    <span ref={picture} className="pointer-events-none absolute size-10 opacity-0" aria-hidden>
      <NetworkImageView address={address} width={40} height={40} className="rounded-md" />
    </span>
  )
}

/** A curve from `start` to the parent view that rises first; the picture shrinks along it. */
function placeOnCurve(start: { x: number; y: number }, t: number): Keyframe {
  const [before, middle] = [(1 - t) ** 2, 2 * (1 - t) * t]
  const x = before * start.x + middle * 0.3 * start.x
  const y = before * start.y + middle * (start.y - 80)
  return { opacity: 1, transform: `translate(${x}px, ${y}px) scale(${1 - 0.6 * t})` }
}
