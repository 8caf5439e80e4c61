import { useEffect, useRef } from 'react'

/**
 * The props of the part of a dialog that holds its content. It takes the focus when it opens, so that a
 * screen reader begins there and the keyboard goes. It is named after its heading or first sentence.
 */
export function useDialogPanel() {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const panel = ref.current
    if (!panel) return
    panel.ariaLabel ??= panel.querySelector('h2, p')?.textContent ?? null
    if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true })
  }, [])
  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const
}
