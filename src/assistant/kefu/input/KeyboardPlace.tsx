import { type CSSProperties, type ReactNode, useEffect, useState } from 'react'

/** The height of the window while no keyboard is open. */
let wholeHeight = 0
/** A guess until a keyboard has been open. */
let keyboardHeight = 288

function measure() {
  const isTyping = document.activeElement?.matches('input, textarea')
  if (!isTyping || innerHeight > wholeHeight) wholeHeight = innerHeight
  // The bars of a browser, which come and go too, take less.
  else if (wholeHeight - innerHeight > 150) keyboardHeight = wholeHeight - innerHeight
}

/** Learns the height of the keyboard, for a view with a `KeyboardPlace`. */
export function useKeyboardHeight() {
  useEffect(() => {
    measure()
    window.addEventListener('resize', measure)
    return () => window.removeEventListener('resize', measure)
  }, [])
}

/**
 * Stands at the lower edge, where the keyboard does. While that comes or goes it has as much room as is left, so
 * that nothing above moves.
 */
export function KeyboardPlace({ children }: { children: ReactNode }) {
  const [{ top, height }] = useState(() => ({ top: wholeHeight - keyboardHeight, height: keyboardHeight }))
  return (
    <div
      className="h-[calc(100dvh-var(--place))] shrink-0 overflow-hidden"
      style={{ '--place': `${top}px` } as CSSProperties}
    >
      <div style={{ height }}>{children}</div>
    </div>
  )
}
