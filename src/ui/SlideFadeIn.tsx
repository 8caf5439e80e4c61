import type { CSSProperties, ReactNode } from 'react'

interface SlideFadeInProps {
  axis: 'horizontal' | 'vertical'
  /** Where it starts: positive from the right or from below, negative from the left or from above. */
  offset: number
  durationMillis?: number
  curve: string
  delayMillis?: number
  className?: string
  children: ReactNode
}

/** Slides and fades its child in, once. Give it another `key` to play it again. */
export function SlideFadeIn({ durationMillis = 400, delayMillis = 0, ...props }: SlideFadeInProps) {
  const start = props.axis === 'horizontal' ? `${props.offset}px 0` : `0 ${props.offset}px`
  const style = {
    '--slide-from': start,
    animation:
      `slide-in ${durationMillis}ms ${props.curve} ${delayMillis}ms backwards, ` +
      `fade-in 400ms ease ${delayMillis}ms backwards`,
  } as CSSProperties
  return (
    <div className={props.className} style={style}>
      {props.children}
    </div>
  )
}
