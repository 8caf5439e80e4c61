import type { Colour } from '#/ui/style/colours.ts'
import { toneOf } from '#/ui/style/toneOf.ts'

/** How each colour differs from the main one: by its hue, its greatest saturation, and how light it is in either theme. */
const shades = {
  top: { turn: 0, most: 50, light: 94, dark: 18 },
  bottom: { turn: 18, most: 60, light: 97, dark: 13 },
  line: { turn: 0, most: 80, light: 82, dark: 32 },
  title: { turn: 0, most: 90, light: 36, dark: 80 },
  button: { turn: 45, most: 90, light: 74, dark: 74 },
  onButton: { turn: 45, most: 55, light: 26, dark: 26 },
}

type Palette = Record<keyof typeof shades, Colour>

/** The colours of the zone for new users, made from the main one of the theme. */
export function newUserZonePalette(main: Colour, isDark = false): Palette {
  const { hue, saturation } = toneOf(main)
  const strength = Math.min(Math.max(saturation, 45), 85)
  const colours = Object.entries(shades).map(([name, { turn, most, light, dark }]) => [
    name,
    `hsl(${Math.round(hue + turn) % 360} ${Math.round(Math.min(strength, most))}% ${isDark ? dark : light}%)`,
  ])
  return Object.fromEntries(colours)
}
