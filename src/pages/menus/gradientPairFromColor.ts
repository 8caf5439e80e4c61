import type { Colour } from '#/ui/style/colours.ts'
import { toneOf } from '#/ui/style/toneOf.ts'

/**
 * Two soft colours for a cell. Its hue lies 30 degrees further round than that of the cell before; the first has the
 * hue of the colour given.
 */
export function gradientPairFromColor(colour: Colour, index: number, isDark = false): [Colour, Colour] {
  const { hue, saturation } = toneOf(colour)
  const [upper, lower] = [hue + 30 * index, hue + 30 * index + 18]
  if (isDark) return [`hsl(${upper} 20% 27%)`, `hsl(${lower} 24% 21%)`]
  return [`hsl(${upper} 40% 97%)`, `hsl(${lower} ${Math.min(Math.max(saturation, 45), 70)}% 90%)`]
}
