import type { HTMLAttributes, KeyboardEvent, SyntheticEvent } from 'react'

type TapAction = (event: SyntheticEvent<HTMLElement>) => void

interface TapAreaProps extends HTMLAttributes<HTMLElement> {
  onTap: TapAction
}

/** Makes anything tappable. Of two tap areas in each other the inner one takes the tap. */
export function TapArea({ onTap, ...rest }: TapAreaProps) {
  return <div {...rest} {...tapProps(onTap)} />
}

/** The same for an element that stands already. Without an action it stays as it is. */
export function tapProps(onTap: TapAction | null | undefined) {
  if (!onTap) return undefined
  return {
    role: 'button',
    tabIndex: 0,
    onClick: (event: SyntheticEvent<HTMLElement>) => {
      if (isInnermost(event)) onTap(event)
    },
    onKeyDown: clickWithKey,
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
