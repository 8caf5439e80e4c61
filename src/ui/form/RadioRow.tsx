import type { ReactNode } from 'react'
import { SelectionMark } from '../icons/SelectionMark.tsx'

interface RadioRowProps {
  isChosen: boolean
  onTap: () => void
  picture?: ReactNode
  /** Stands where the others have their mark. */
  mark?: ReactNode
  children: ReactNode
}

/** One of several things of which one can be chosen. */
export function RadioRow(props: RadioRowProps) {
  const { isChosen, onTap, picture, mark = <SelectionMark on={isChosen} />, children } = props
  return (
    // biome-ignore lint/a11y/useSemanticElements: a radio button of the browser doesn't answer a tap on what is chosen already
    <button
      type="button"
      role="radio"
      aria-checked={isChosen}
      className="flex min-h-14 w-full items-center gap-3 px-4 py-2 text-left text-[15px] active:bg-fill"
      onClick={onTap}
    >
      {picture}
      <span className="wrap-anywhere min-w-0 flex-1">{children}</span>
      {mark}
    </button>
  )
}
