import { useEffect, useRef } from 'react'

/** Hands the focus to a dialog that opens, so that a screen reader begins there and the keyboard goes. */
export function useDialogFocus() {
  const dialog = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (!dialog.current?.contains(document.activeElement)) dialog.current?.focus({ preventScroll: true })
  }, [])
  return dialog
}
