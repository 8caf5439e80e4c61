/*
 * Renders its children twice, once plainly and once in a light layer on top. The copy is hidden
 * from screen readers and inert, so it is neither read out nor focused.
 */
import type { CSSProperties, ReactNode } from 'react'
import type { Colour } from './colours.ts'

interface WrapShimmerProps {
  baseColor?: Colour
  highlightColor?: Colour
  periodMillis?: number
  children: ReactNode
}

/** A light that runs over a text from left to right, without end. */
export function WrapShimmer(props: WrapShimmerProps) {
  const { baseColor = 'var(--text)', highlightColor = 'var(--faint)', periodMillis = 1500 } = props
  // Custom properties are missing from React's style type, hence the cast below.
  const style = { '--base': baseColor, '--highlight': highlightColor, '--period': `${periodMillis}ms` }
  return (
    <div className="shimmer" style={style as CSSProperties}>
      {props.children}
      <div className="shimmer-light" aria-hidden="true" inert>
        <div>{props.children}</div>
      </div>
    </div>
  )
}
