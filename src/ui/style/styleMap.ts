import type { ReactNode } from 'react'
import { readNumber } from '#/lib/numbers.ts'
import type { Colour } from './colours.ts'

/*
 * Style maps are for what the server lays out, and for the views that build it. A view of our own is laid out with
 * classes.
 */

/** Entry lists may be short or have gaps; every entry has a default. */
type Entries = readonly unknown[]

/** One number for all sides, or the sides in the order top, bottom, left, right. */
export type Sides = number | Entries
/** One radius for all corners, or top left, top right, bottom left, bottom right. */
export type Corners = number | Entries
/** Across and down: -1 is left or top, 0 the middle, 1 right or bottom. */
export type Alignment = Entries

/** Width, height and background colour. */
export type BoxList = readonly [width?: number | null, height?: number | null, colour?: Colour | null]
type BorderList = readonly [colour: Colour, top?: number, bottom?: number, left?: number, right?: number]
type ShadowList = readonly [colour: Colour, blur?: number, across?: number, down?: number, spread?: number]
/** Two colours, then the points where the first ends and the second begins, in alignment coordinates. */
export type GradientList = readonly [
  first: Colour,
  second: Colour,
  beginX?: number,
  beginY?: number,
  endX?: number,
  endY?: number,
]

interface Tappable {
  /** Runs on a tap. */
  fun?: (() => void) | null
}

interface Sharing {
  /** Takes its share of the free space of the row or column around it. */
  exp?: boolean | number | null
}

/** How a box is framed and decorated. */
export interface StyleMap extends Tappable, Sharing {
  /** Padding inside the box. */
  pd?: Sides | null
  /** Margin around the box. */
  mg?: Sides | null
  /** Rounded corners; the content may stick out. */
  br?: Corners | null
  /** Rounded corners that cut off the content. */
  crr?: Corners | null
  bd?: BorderList | null
  sd?: ShadowList | null
  gd?: GradientList | null
  /** Address of a background picture, which covers the box. */
  bgImg?: string | null
  /** Where the content sits in the box. */
  ali?: Alignment | null
  /** Where the box sits in the space around it. */
  wali?: Alignment | null
  /** Milliseconds and easing with which the box changes. */
  anima?: readonly [duration: number, easing?: string] | null
  /** Swells under the finger. */
  tap?: boolean
  /** Keeps the content clear of the system's bars. */
  safe?: boolean
}

export interface FlexMap extends Tappable, Sharing {
  /** Lets the content scroll, with this padding. */
  pd?: Sides | null
  /** Background colour. */
  cs?: Colour | null
  tap?: boolean
  /** The children of the row share one height. */
  fill?: boolean
}

/** Style code or colour, bold, size, colour: see `normaliseTextStyleList` for the short forms. */
export type TextStyleList = readonly unknown[]

export interface TextMap extends Tappable, Sharing {
  pd?: Sides | null
  /** Ends a text that was cut with an ellipsis; true by default. */
  isOf?: boolean
  /** Most lines that are shown. */
  max?: number | null
  /** Line height as a multiple of the size. */
  h?: number | null
  /** 0 left, 1 right, 2 centre, 3 justified, 4 start, 5 end. */
  ali?: number | null
  /** Shown in place of a missing text. */
  null?: string
  td?: 'underline' | 'overline' | 'line-through' | null
  /** Font family. */
  ff?: string
  /** A text: in the middle of its space. A span: in the middle of the line. */
  ct?: boolean
  /** Inline texts that follow the text. */
  ts?: ReactNode
}

export interface PictureMap extends Tappable, Sharing {
  pd?: Sides | null
  br?: Corners | null
  ali?: Alignment | null
  fit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down'
  /** The picture keeps its natural size. */
  isNull?: boolean
  /** Width asked of the server's picture store. */
  w?: number
  /** Width divided by height. */
  ar?: number | null
}

/** The entry as a number, or the default where there is none. */
export function toDoubleOr(value: unknown, fallback = 0): number {
  return readNumber(value) ?? fallback
}

export function sizeList4<Entry>(a: Entry, b?: Entry, c?: Entry, d?: Entry) {
  return [a, b ?? null, c ?? null, d ?? null] as const
}

/** A line of one width on every side. */
export function borderWidthList(colour: Colour, width = 1): BorderList {
  return [colour, width, width, width, width]
}

export function horizontalGradientSpec(left: Colour, right: Colour): GradientList {
  return [left, right, -1, 0, 1, 0]
}

export function verticalGradientSpec(top: Colour, bottom: Colour): GradientList {
  return [top, bottom, 0, -1, 0, 1]
}

/** A shadow just below the box. */
export function makeShadowSpec(colour: Colour, blur = 2): ShadowList {
  return [colour, blur, 0, 1, 0]
}
