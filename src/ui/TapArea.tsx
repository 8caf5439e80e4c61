import type { HTMLAttributes, KeyboardEvent, MouseEvent } from 'react'

interface TapAreaProps extends HTMLAttributes<HTMLElement> {
  onTap: () => void
  /** Swells under the finger and springs back. */
  pressScale?: boolean
}

/** Makes anything tappable. Of two tap areas in each other the inner one takes the tap. */
export function TapArea({ onTap, pressScale, ...rest }: TapAreaProps) {
  return <div {...rest} {...tapProps(onTap, pressScale)} />
}

/** The same for an element that stands already. Without an action it stays as it is. */
export function tapProps(onTap: (() => void) | null | undefined, pressScale = false) {
  if (!onTap) return undefined
  return {
    role: 'button',
    tabIndex: 0,
    'data-press-scale': pressScale || undefined,
    onClick: (event: MouseEvent<HTMLElement>) => {
      const innermost = (event.target as Element).closest('button, a, input, textarea, [role=button]')
      if (innermost === event.currentTarget) onTap()
    },
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return
      event.preventDefault()
      event.currentTarget.click()
    },
  }
}
