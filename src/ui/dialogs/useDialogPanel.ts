import { useEffect, useRef } from 'react'

/**
 * The props of the part of a dialog that holds its content. It takes the focus when it opens, so that a
 * screen reader begins there and the keyboard goes.
 */
export function useDialogPanel() {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (!ref.current?.contains(document.activeElement)) ref.current?.focus({ preventScroll: true })
  }, [])
  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const
}
