/*
 * Reckons hue and saturation, as in HSL, from the largest and smallest channel of a colour. One
 * that cannot be read counts as black and so as a grey.
 */
import type { Colour } from './colours.ts'
import { channelsOf } from './mixColours.ts'

/** Hue in degrees and saturation in percent; a grey counts as a strong orange. */
export function toneOf(colour: Colour) {
  const [red, green, blue] = (channelsOf(colour) ?? [0, 0, 0]).map((channel) => channel / 255) as [
    number,
    number,
    number,
  ]
  const [most, least] = [Math.max(red, green, blue), Math.min(red, green, blue)]
  const range = most - least
  // Without a range the divisions below would be by zero.
  if (range === 0) return { hue: 24, saturation: 100 }
  // The 6 keeps reds with more blue than green above zero: #ff0080 gives about 5.5, so 330
  // degrees. Pure red gives 6, which the remainder turns into 0.
  const sextant =
    most === red
      ? (green - blue) / range + 6
      : most === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4
  const saturation = range / (most + least > 1 ? 2 - most - least : most + least)
  return { hue: (sextant * 60) % 360, saturation: saturation * 100 }
}
