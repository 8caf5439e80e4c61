import type { Colour } from '#/ui/style/colours.ts'

/**
 * Two soft colours for a cell. Its hue lies 30 degrees further round than that of the cell before; the
 * first has the hue of the colour given. A grey has none, and counts as a full orange.
 */
export function gradientPairFromColor(colour: Colour, index: number, isDark = false): [Colour, Colour] {
  const isGrey = 'max(0, 1 - s * 100)'
  const hue = `h + 24 * ${isGrey} + ${30 * index}`
  if (isDark) return [`hsl(from ${colour} calc(${hue}) 20 27)`, `hsl(from ${colour} calc(${hue} + 18) 24 21)`]
  const saturation = `clamp(45, s + 100 * ${isGrey}, 70)`
  return [`hsl(from ${colour} calc(${hue}) 40 97)`, `hsl(from ${colour} calc(${hue} + 18) ${saturation} 90)`]
}
