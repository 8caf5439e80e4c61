import { type ReactNode, useRef, useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'

const farAway = 800

/** A list, and over it an arrow back to its top once that is far away. */
export function BackToTop({ children }: { children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null)
  const [isFar, setFar] = useState(false)
  const scroller = () => frame.current?.querySelector('[data-scroller]')
  return (
    <div
      ref={frame}
      className="relative h-full"
      onScrollCapture={() => setFar((scroller()?.scrollTop ?? 0) >= farAway)}
    >
      {children}
      {isFar && (
        <button
          type="button"
          aria-label="回到顶部"
          className="absolute right-4 bottom-[calc(var(--inset-bottom)+24px)] grid size-12 place-items-center rounded-full bg-surface text-main shadow-lg transition active:opacity-60 starting:scale-60 starting:opacity-0"
          onClick={() => scroller()?.scrollTo({ top: 0, behavior: 'smooth' })}
        >
          <Icon name="arrowUp" />
        </button>
      )}
    </div>
  )
}
