import type { HTMLAttributes, KeyboardEvent, PointerEvent, SyntheticEvent } from 'react'

type TapAction = (event: SyntheticEvent<HTMLElement>) => void

interface TapAreaProps extends HTMLAttributes<HTMLElement> {
  onTap: TapAction
  /** Swells under the finger and springs back. */
  pressScale?: boolean
}

/** Makes anything tappable. Of two tap areas in each other the inner one takes the tap. */
export function TapArea({ onTap, pressScale, ...rest }: TapAreaProps) {
  return <div {...rest} {...tapProps(onTap, pressScale)} />
}

/** The props that make an existing element tappable; none without an action. */
export function tapProps(onTap: TapAction | null | undefined, pressScale = false) {
  if (!onTap) return undefined
  return {
    role: 'button',
    tabIndex: 0,
    onClick: (event: SyntheticEvent<HTMLElement>) => {
      if (isInnermost(event)) onTap(event)
    },
    onKeyDown: clickWithKey,
    ...(pressScale && pressFeedback),
  }
}

function isInnermost(event: SyntheticEvent<HTMLElement>) {
  const target = event.target as Element
  return target.closest('button, a, input, textarea, [role=button]') === event.currentTarget
}

function clickWithKey(event: KeyboardEvent<HTMLElement>) {
  if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return
  event.preventDefault()
  event.currentTarget.click()
}

const pressFeedback = {
  'data-press': 'up',
  onPointerDown: (event: PointerEvent<HTMLElement>) => {
    if (isInnermost(event)) event.currentTarget.dataset.press = 'down'
  },
  onPointerUp: release,
  onPointerCancel: release,
}

/** Springs back a moment later, so that a short tap is seen as well. */
function release({ currentTarget }: PointerEvent<HTMLElement>) {
  setTimeout(() => {
    currentTarget.dataset.press = 'up'
  }, 100)
}
