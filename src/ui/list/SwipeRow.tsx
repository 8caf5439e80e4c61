import { type MouseEvent, type ReactNode, useRef } from 'react'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

/** What can be done with a row, such as "删除". */
interface RowAction {
  label: string
  icon?: IconName
  /** Background and text; red by default. */
  className?: string
  onTap: () => Promise<unknown>
}

interface SwipeRowProps {
  actions: RowAction[]
  children: ReactNode
}

/** A row that is swiped to the left to reveal actions over half its width. A tap on the row closes it again. */
export function SwipeRow({ actions, children }: SwipeRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const close = () => row.current?.scrollTo({ left: 0, behavior: 'smooth' })

  function closeInsteadOfOpening(event: MouseEvent) {
    if (!row.current?.scrollLeft) return
    event.stopPropagation()
    close()
  }

  async function act(action: RowAction) {
    await action.onTap()
    close()
  }

  return (
    <div ref={row} className="flex snap-x snap-mandatory scroll-x">
      <div className="w-full shrink-0 snap-start" onClickCapture={closeInsteadOfOpening}>
        {children}
      </div>
      {/* A pixel apart: on many phones widths end between two pixels, and an edge of the actions would show. */}
      <div className="ml-px flex w-1/2 shrink-0 snap-end">
        {actions.map((action) => (
          <button
            key={action.label}
            type="button"
            className={`flex min-w-0 flex-1 flex-col items-center justify-center gap-1 ${action.className ?? 'bg-danger text-page'}`}
            onClick={() => act(action)}
          >
            {action.icon && <Icon name={action.icon} size={20} />}
            {action.label}
          </button>
        ))}
      </div>
    </div>
  )
}
