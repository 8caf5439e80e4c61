import { type ReactNode, useRef, useState } from 'react'

/** A list, and a copy of its header, which slides in at the top once the items have scrolled up to it. */
export function StickyCopy({ copy, children }: { copy: ReactNode; children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null)
  const top = useRef<HTMLDivElement>(null)
  const [isShown, setShown] = useState(false)
  const look = () => {
    const items = frame.current?.querySelector('[data-list-items]')
    if (!items || !top.current || !frame.current) return
    const place = items.getBoundingClientRect().top - frame.current.getBoundingClientRect().top
    setShown(place <= top.current.offsetHeight)
  }
  return (
    <div ref={frame} className="relative h-full overflow-clip" onScrollCapture={look}>
      {children}
      <div
        ref={top}
        aria-hidden="true"
        className={`absolute inset-x-0 top-0 transition duration-250 ease-(--ease-out-cubic) ${isShown ? '' : 'invisible -translate-y-full'}`}
      >
        {copy}
      </div>
    </div>
  )
}
