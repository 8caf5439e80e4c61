import type { ReactNode } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import type { Colour } from '#/ui/style/colours.ts'

interface AppBarProps {
  title?: string
  color?: Colour
  /** In place of closing the page. */
  onBack?: () => void
  /** In place of the back button. */
  leading?: ReactNode
  trailing?: ReactNode
  onTrailingTap?: () => void
  height?: number
}

/** The standard top bar, below the status bar. */
export function BuildAppBar({ title = '', height = 56, ...props }: AppBarProps) {
  const close = useClose()
  return (
    <header className="shrink-0 pt-(--inset-top)" style={{ color: props.color }}>
      <div className="relative flex items-center justify-center px-14" style={{ height }}>
        <div className="absolute inset-y-0 left-0 flex">
          {props.leading ?? (
            <button
              type="button"
              aria-label="返回"
              className="w-14"
              onClick={props.onBack ?? (() => close())}
            >
              ‹
            </button>
          )}
        </div>
        <h1 className="truncate text-xl font-medium">{title}</h1>
        {props.trailing && (
          <button type="button" className="absolute inset-y-0 right-0 px-4" onClick={props.onTrailingTap}>
            {props.trailing}
          </button>
        )}
      </div>
    </header>
  )
}
