import type { CSSProperties } from 'react'
import {
  type Alignment,
  type BoxList,
  type Corners,
  type GradientList,
  type Sides,
  type StyleMap,
  toDoubleOr,
} from './styleMap.ts'

const easeOutCubic = 'var(--ease-out-cubic)'

/** The look of a box. Only what is set becomes a property: goods lists draw thousands of boxes. */
export function boxStyle(list: BoxList = [], map: StyleMap = {}): CSSProperties {
  const [width, height, colour] = list
  const style: CSSProperties = {}
  if (typeof width === 'number') style.width = width
  if (typeof height === 'number') style.height = height
  if (style.width !== undefined || style.height !== undefined) style.flexShrink = 0
  if (colour && !map.gd) style.backgroundColor = colour
  if (map.gd || map.bgImg) style.backgroundImage = backgroundImage(map)
  if (map.safe) style.padding = paddingInsideSystemBars(map.pd ?? 0)
  else if (isSet(map.pd)) style.padding = sidesToCss(map.pd)
  if (isSet(map.mg)) style.margin = sidesToCss(map.mg)
  if (isSet(map.br)) style.borderRadius = cornersToCss(map.br)
  if (isSet(map.crr)) {
    style.borderRadius = cornersToCss(map.crr)
    style.overflow = 'clip'
  }
  if (map.bd) {
    const [lineColour, ...widths] = map.bd
    style.borderColor = lineColour
    style.borderWidth = sidesToCss(widths)
  }
  if (map.sd) {
    const [blur, across, down, spread] = map.sd.slice(1).map((entry) => toDoubleOr(entry))
    style.boxShadow = `${across ?? 0}px ${down ?? 0}px ${blur ?? 0}px ${spread ?? 0}px ${map.sd[0]}`
  }
  if (map.ali) style.placeItems = placeItems(map.ali)
  // Only a grid lets the content fill a box higher than itself; it costs more than a plain box.
  if (map.ali || map.exp || style.height !== undefined) style.display = 'grid'
  if (map.anima) Object.assign(style, { '--change': `${map.anima[0]}ms ${map.anima[1] ?? easeOutCubic}` })
  return style
}

export function isSet<Value>(value: Value): value is NonNullable<Value> {
  return value !== null && value !== undefined
}

/** Top, bottom, left, right become top, right, bottom, left. */
export function sidesToCss(sides: Sides): string {
  const [top, bottom, left, right] = fourNumbers(sides)
  return `${top}px ${right}px ${bottom}px ${left}px`
}

/** Top left, top right, bottom left, bottom right become the way round. */
export function cornersToCss(corners: Corners): string {
  const [topLeft, topRight, bottomLeft, bottomRight] = fourNumbers(corners)
  return `${topLeft}px ${topRight}px ${bottomRight}px ${bottomLeft}px`
}

function fourNumbers(value: Sides): number[] {
  return [0, 1, 2, 3].map((index) => toDoubleOr(typeof value === 'number' ? value : value[index]))
}

function paddingInsideSystemBars(sides: Sides): string {
  const [top, bottom, left, right] = fourNumbers(sides)
  return [
    `calc(${top}px + var(--inset-top))`,
    `calc(${right}px + env(safe-area-inset-right, 0px))`,
    `calc(${bottom}px + var(--inset-bottom))`,
    `calc(${left}px + env(safe-area-inset-left, 0px))`,
  ].join(' ')
}

/** A picture that has something on it; in the dark it is darker. */
export function backgroundPicture(address: string): string {
  return `linear-gradient(var(--picture-shade), var(--picture-shade)), url(${JSON.stringify(address)})`
}

/** The picture lies on the gradient, which takes the place of the colour. */
function backgroundImage({ bgImg, gd }: StyleMap): string {
  return [bgImg && backgroundPicture(bgImg), gd && gradientToCss(gd)].filter(Boolean).join(', ')
}

function gradientToCss([first, second, ...points]: GradientList): string {
  const [beginX = 0, beginY = 0, endX = 0, endY = 0] = [0, 1, 2, 3].map((index) => toDoubleOr(points[index]))
  const across = endX - beginX
  const down = endY - beginY
  if (across === 0 && down === 0) return `linear-gradient(${second}, ${second})`
  if (down === 0) return gradient(across > 0 ? 'to right' : 'to left', beginX, endX)
  if (across === 0) return gradient(down > 0 ? 'to bottom' : 'to top', beginY, endY)
  return `linear-gradient(to ${down > 0 ? 'bottom' : 'top'} ${across > 0 ? 'right' : 'left'}, ${first}, ${second})`

  function gradient(direction: string, begin: number, end: number) {
    const sign = Math.sign(end - begin)
    return `linear-gradient(${direction}, ${first} ${percent(begin * sign)}, ${second} ${percent(end * sign)})`
  }
}

/** An alignment coordinate as a share of the free space. */
function percent(coordinate: number): string {
  return `${(coordinate + 1) * 50}%`
}

export function objectPosition([x, y]: Alignment): string {
  return `${percent(toDoubleOr(x, 1))} ${percent(toDoubleOr(y, 1))}`
}

export function placeItems([x, y]: Alignment): string {
  return `${nearestPlace(toDoubleOr(y, 1))} ${nearestPlace(toDoubleOr(x, 1))}`
}

function nearestPlace(coordinate: number): string {
  return ['start', 'center', 'end'][Math.round(coordinate) + 1] ?? 'center'
}
