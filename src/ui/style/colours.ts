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
  const hex = text.startsWith('#') && digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
  return `#${hex.slice(-6).padStart(6, '0').toLowerCase()}`
}

/** Reads rgb(r,g,b); anything else is black. */
export function parseRgbColor(text: string): Colour {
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
  return `color-mix(in srgb, ${colour} ${opacity * 100}%, transparent)`
}
