/*
 * Renders a text as a block or as a span, with styles worked out from a list and a map. Both pass
 * their children through the same check, which puts a placeholder where there is no text.
 */
import type { ReactNode } from 'react'
import { isBlankOrNullText } from '#/lib/texts.ts'
import { tapProps } from '#/ui/TapArea.tsx'
import type { TextMap, TextStyleList } from './styleMap.ts'
import { textBlockStyle, textRunStyle } from './textStyle.ts'

interface StyledTextProps {
  list?: TextStyleList
  map?: TextMap
  children?: ReactNode
}

/** A text in a block of its own, in one of the nine text styles. */
export function StyledText({ list, map = {}, children }: StyledTextProps) {
  return (
    <div {...tapProps(map.fun)} style={textBlockStyle(list, map)}>
      {textOrPlaceholder(children, map)}
      {map.ts}
    </div>
  )
}

/** A text inside a line. */
export function StyledTextSpan({ list, map = {}, children }: StyledTextProps) {
  const style = textRunStyle(list, map)
  return (
    <span style={map.ct ? { ...style, display: 'inline-block', verticalAlign: 'middle' } : style}>
      {textOrPlaceholder(children, map)}
    </span>
  )
}

/**
 * An empty string is let through and shows nothing; other blank or null texts give `map.null`, or
 * the default when that is not set.
 */
function textOrPlaceholder(text: ReactNode, map: TextMap): ReactNode {
  return text !== '' && isBlankOrNullText(text) ? (map.null ?? '暂无数据') : text
}
