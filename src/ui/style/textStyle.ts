/*
 * Turns a text style list and a text map into CSS. `textBlockStyle` starts from `textRunStyle`,
 * which completes the list and sets font and colour, and then adds what only a block needs, such
 * as line height and a limit of lines.
 */
import type { CSSProperties } from 'react'
import { isSet, sidesToCss } from './boxStyle.ts'
import { isColour } from './colours.ts'
import { flexShare } from './flexStyle.ts'
import { type TextMap, type TextStyleList, toDoubleOr } from './styleMap.ts'
import { boldWeight, themeTextStyleForCode } from './textStyles.ts'

/** Brings the short forms, such as [colour, size] or [code, bold], into the order code, bold, size, colour. */
export function normaliseTextStyleList(list: TextStyleList): TextStyleList {
  const [first, second, third] = list
  if (list.length === 0) return [2, false, 14]
  // After a colour the order is size, then bold, so both change places: ['#f00', 16, true] becomes
  // [2, true, 16, '#f00'].
  if (isColour(first)) return [2, third ?? false, second ?? 14, first]
  if (list.length === 1) return [first, false, 14]
  // Of two entries the second may be a colour or the bold flag; a size needs a list of three.
  if (list.length === 2) return isColour(second) ? [first, false, 14, second] : [first, second, 14]
  return list
}

const textAlignments = ['left', 'right', 'center', 'justify', 'start', 'end'] as const

/** The look of a text in a block of its own. */
export function textBlockStyle(list: TextStyleList = [], map: TextMap = {}): CSSProperties {
  const style = textRunStyle(list, map)
  // With inline texts in `ts` the height asked for in `h` is ignored.
  const lineHeight = map.ts ? 1.3 : (map.h ?? 1.3)
  style.lineHeight = lineHeight
  if (isSet(map.ali)) style.textAlign = textAlignments[map.ali]
  if (map.ct)
    Object.assign(style, { placeSelf: 'center', margin: 'auto', textAlign: style.textAlign ?? 'center' })
  if (isSet(map.pd)) style.padding = sidesToCss(map.pd)
  // Comes after the line height, from which a limit without ellipsis is reckoned. A `max` of 0
  // sets no limit.
  if (map.max) Object.assign(style, lineLimit(map.max, lineHeight, map.isOf ?? true))
  return Object.assign(style, flexShare(map.exp))
}

/** The look of a text inside a line. */
export function textRunStyle(list: TextStyleList = [], map: TextMap = {}): CSSProperties {
  const [code, bold, size, colour] = normaliseTextStyleList(list)
  // The code gives the colour, and the weight only beside inline texts. Its size is not used: [11]
  // is drawn at 14, not 20.
  const base = themeTextStyleForCode(code)
  const style: CSSProperties = {
    fontSize: toDoubleOr(size, 14),
    fontWeight: bold === true ? boldWeight : map.ts ? base.weight : 400,
    color: isColour(colour) ? colour : base.colour,
  }
  if (map.td) style.textDecorationLine = map.td
  if (map.ff) style.fontFamily = map.ff
  return style
}

function lineLimit(lines: number, lineHeight: number, ellipsis: boolean): CSSProperties {
  // Two lines of height 1.3 end at 2.6em, which is 36.4 pixels for letters of 14.
  if (!ellipsis) return { maxHeight: `${lines * lineHeight}em`, overflow: 'hidden' }
  if (lines === 1) return { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' }
  return { overflow: 'hidden', display: '-webkit-box', WebkitBoxOrient: 'vertical', WebkitLineClamp: lines }
}
