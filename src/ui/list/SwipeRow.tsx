import { type MouseEvent, type ReactNode, useRef } from 'react'

interface SwipeRowProps {
  /** What can be done with the row, such as "删除". */
  action: string
  onAction: () => Promise<unknown>
  children: ReactNode
}

/** A row that is swiped to the left to reveal an action over half its width. A tap on the row closes it again. */
export function SwipeRow({ action, onAction, children }: SwipeRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const close = () => row.current?.scrollTo({ left: 0, behavior: 'smooth' })

  function closeInsteadOfOpening(event: MouseEvent) {
    if (!row.current?.scrollLeft) return
    event.stopPropagation()
    close()
  }

  async function act() {
    await onAction()
    close()
  }

  return (
    <div ref={row} className="flex snap-x snap-mandatory overflow-x-auto overscroll-x-contain">
      <div className="w-full shrink-0 snap-start" onClickCapture={closeInsteadOfOpening}>
        {children}
      </div>
      <button type="button" className="w-1/2 shrink-0 snap-end bg-danger text-base text-page" onClick={act}>
        {action}
      </button>
    </div>
  )
}
