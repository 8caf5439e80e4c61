import { isDarkTheme } from '#/store/appearance.ts'
import { type Channels, channelsOf, mixColours, sixDigits } from './mixColours.ts'

/** A colour value: any CSS colour, a theme role such as `var(--main)` included. */
export type Colour = string

export function isColour(value: unknown): value is Colour {
  return typeof value === 'string' && /^(#|rgb|var\(|color-mix\(|transparent$)/.test(value)
}

/**
 * Reads a colour text from the server; the result is always opaque. A text that is no colour gives
 * "", with which the view keeps the colour that it has anyway.
 */
export function parseHexColor(text: string): Colour {
  if (text === '' || text === '#fff') return '#ffffff'
  if (text.startsWith('rgb')) return parseRgbColor(text)
  const digits = text.slice(1)
  if (!/^[0-9a-f]+$/i.test(digits)) return ''
  const hex = text.startsWith('#') ? sixDigits(digits) : digits
  return `#${hex.slice(-6).padStart(6, '0').toLowerCase()}`
}

/** Reads rgb(r,g,b); anything else is black. */
function parseRgbColor(text: string): Colour {
  const parts = text.replaceAll('rgb(', '').replaceAll(')', '').split(',')
  const channels = parts.map((part) => (/^\s*-?\d+\s*$/.test(part) ? Number(part) : Number.NaN))
  if (channels.length !== 3 || channels.some(Number.isNaN)) return '#000000'
  return `#${channels.map((channel) => toHex(Math.min(Math.max(channel, 0), 255))).join('')}`
}

function toHex(channel: number) {
  return channel.toString(16).padStart(2, '0')
}

/** A colour or theme role at so much of its strength, from 0 to 1. */
export function fade(colour: Colour, opacity: number): Colour {
  return mixColours(colour, opacity * 100, 'transparent')
}

/** Reads AARRGGBB or RRGGBB; a text that is no colour gives "". */
export function parseHexArgbColor(text: string): Colour {
  const digits = text.replaceAll('#', '')
  if (!/^[0-9a-f]+$/i.test(digits)) return ''
  const [, alpha, colour] = /(..)(.{6})$/.exec(`ff${sixDigits(digits).padStart(6, '0')}`.toLowerCase()) ?? []
  return alpha === 'ff' ? `#${colour}` : `#${colour}${alpha}`
}

/** Reads rgba(r,g,b,a) as well as AARRGGBB. An alpha of 5 means 0.5. */
export function parseCssColor(text: string): Colour {
  const match = text.startsWith('rgba') && /rgba?\((\d+),\s*(\d+),\s*(\d+),?\s*([\d.]*)\)/.exec(text)
  if (!match) return parseHexArgbColor(text)
  const [red, green, blue] = match.slice(1, 4).map((channel) => Number(channel) % 256)
  const alpha = Number(match[4] || 1)
  return `rgb(${red} ${green} ${blue} / ${alpha > 1 ? alpha / 10 : alpha})`
}

/** Reads the six digits after the first character; without them the colour is white. */
export function readRgbHexColor(text: string | null | undefined): Colour {
  const digits = text?.slice(1, 7) ?? ''
  return /^[0-9a-f]{6}$/i.test(digits) ? `#${digits}` : '#ffffff'
}

/** Dark grey and black icons would vanish on a dark page: they take the colour of the text. */
export function adjustColorForDarkMode(colour: Colour): Colour {
  const channels = channelsOf(colour)
  const vanishes = channels && !isSaturated(channels) && luminance(channels) < 80
  return vanishes && isDarkTheme() ? 'var(--text)' : colour
}

/** The colour that the server gives a text. Without one, or where it is too dark in the dark, the fallback. */
export function darkModeTextColor(
  text: string | null | undefined,
  fallback: Colour,
  read = parseHexColor,
): Colour {
  if (!text) return fallback
  const colour = read(text)
  const channels = channelsOf(colour)
  return channels && luminance(channels) < 100 && isDarkTheme() ? fallback : colour
}

/** The colour in which a text reads best on a background that the server has set. */
export function textColourOn(background: Colour): Colour {
  return isDarkTheme() || isPale(background) ? 'var(--text)' : '#ffffff'
}

/** The colour of a sign on a colour that is the same in the light and in the dark. */
export function signColourOn(background: Colour): Colour {
  if (background === 'var(--main)') return 'var(--on-main)'
  return isPale(background) ? '#1c1c1e' : '#ffffff'
}

/** Whether white would not be readable on it. */
export function isPale(colour: Colour): boolean {
  const channels = channelsOf(colour)
  return !channels || luminance(channels) > 180
}

function luminance([red, green, blue]: Channels): number {
  return 0.299 * red + 0.587 * green + 0.114 * blue
}

function isSaturated(channels: Channels): boolean {
  const largest = Math.max(...channels)
  return largest > 0 && (largest - Math.min(...channels)) / largest > 0.2
}

/** Whether an SVG document has colours of its own, so that it must not be tinted. */
export function svgHasFillOrStroke(document: string): boolean {
  const attributes = document.matchAll(/(?:fill|stroke)="([^"]+)"/g)
  const styles = [...document.matchAll(/style="([^"]+)"/g)].map((match) => match[1]).join(';')
  const declarations = styles.matchAll(/(?:fill|stroke)\s*:\s*([^;]+)/g)
  return [...attributes, ...declarations].some((match) => isSaturatedSvgColour(match[1]?.trim() ?? ''))
}

function isSaturatedSvgColour(value: string): boolean {
  const channels = channelsOf(value)
  return channels !== undefined && isSaturated(channels)
}
