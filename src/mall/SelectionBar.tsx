/*
 * Draws the bar for choosing all goods at once, and the buttons that act on the chosen ones. It
 * keeps no state: a tap only calls back, and the mark changes when the parent passes a new
 * `isAllSelected`.
 */
import type { ReactNode } from 'react'
import { Button } from '#/ui/form/Button.tsx'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'

interface SelectionBarProps {
  isAllSelected: boolean
  /**
   * Gets no value, so the parent decides from its own state whether a tap chooses all or none.
   */
  onToggleAll: () => void
  /** What can be done with the goods that are chosen. */
  children: ReactNode
}

/** Stands below a list whose goods can be chosen. */
export function SelectionBar({ isAllSelected, onToggleAll, children }: SelectionBarProps) {
  return (
    <BottomBar className="gap-2">
      <button
        type="button"
        aria-pressed={isAllSelected}
        className="finger-sized mr-auto flex shrink-0 items-center gap-1.5 active:opacity-60"
        onClick={onToggleAll}
      >
        <SelectionMark on={isAllSelected} />
        全选
      </button>
      {children}
    </BottomBar>
  )
}

interface SelectionBarButtonProps {
  label: string
  enabled?: boolean
  onTap: () => void
}

export function SelectionBarButton({ label, enabled = true, onTap }: SelectionBarButtonProps) {
  // The `!` marks the faint colour as important, so it wins over another text colour on a disabled
  // button.
  return (
    <Button disabled={!enabled} className="px-6 py-2.5 disabled:text-faint!" onClick={onTap}>
      {label}
    </Button>
  )
}
