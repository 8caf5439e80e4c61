import type { CSSProperties } from 'react'

/**
 * Chromium mixes colours from version 111 on. In web views before that, a mix is reckoned from the red, green and
 * blue of its colours: `app/followTheme.ts` keeps those of each role in `--main-r`, `--main-g` and `--main-b`.
 */
export const mixesColours = globalThis.CSS?.supports('color', 'color-mix(in srgb, red, red)') ?? true

/** So many percent of a colour or theme role, and the rest of another one. */
export function mixColours(colour: string, percent: number, other: string): string {
  const mix = `color-mix(in srgb, ${colour} ${percent}%, ${other})`
  return mixesColours ? mix : reckonMixes(mix)
}

/** Roles with colours of their own for a part of a page, and what is mixed from them there. */
export function ownRoles(colours: Record<`--${string}`, string>): CSSProperties {
  const roles = Object.entries(colours)
  const channels = mixesColours ? [] : roles.flatMap(([role, value]) => roleChannels(role, value))
  return Object.fromEntries([...roles, ...channels])
}

/** The variables from which the mixes of a role are reckoned. */
export function roleChannels(role: string, value: string): [variable: string, channel: string][] {
  const channels = channelsOf(value) ?? []
  return ['r', 'g', 'b'].map((channel, index) => [`${role}-${channel}`, String(channels[index])])
}

const colour = String.raw`((?:[^(),\s]|\([^()]*\))+)(?: ([\d.]+)%)?`
const mixes = new RegExp(`color-mix\\(in \\w+, ?${colour}, ?${colour}\\)`, 'g')

/** Nobody can tell the colour of the letters beforehand: grey does on light and dark. */
const greyForLetters = [128, 128, 128]

/** Writes each `color-mix()` of a style for web views that lack it. */
export function reckonMixes(style: string): string {
  return style.replace(mixes, (mix, one: string, percent?: string, other = '', rest?: string) => {
    const share = Number(percent ?? 100 - Number(rest ?? 50)) / 100
    const channels = channelTexts(one)
    if (other === 'transparent') return `rgb(${(channels ?? greyForLetters).join(' ')} / ${share})`
    const others = channelTexts(other)
    if (!channels || !others) return mix
    const mixed = channels.map(
      (channel, index) => `calc(${share}*${channel} + ${1 - share}*${others[index]})`,
    )
    return `rgb(${mixed.join(' ')})`
  })
}

function channelTexts(colour: string) {
  const [, role] = /^var\((--[\w-]+)\)$/.exec(colour) ?? []
  return role ? ['r', 'g', 'b'].map((channel) => `var(${role}-${channel})`) : channelsOf(colour)
}

export type Channels = [red: number, green: number, blue: number]

/** Red, green and blue of a hexadecimal or rgb colour, from 0 to 255. */
export function channelsOf(colour: string): Channels | undefined {
  const [, digits = ''] = /^#([0-9a-f]{3}|[0-9a-f]{6}|[0-9a-f]{8})$/i.exec(colour) ?? []
  const channels = colour.startsWith('rgb')
    ? colour.match(/\d+/g)?.map(Number)
    : sixDigits(digits)
        .match(/../g)
        ?.map((pair) => Number.parseInt(pair, 16))
  return channels && channels.length > 2 ? (channels.slice(0, 3) as Channels) : undefined
}

/** Three digits are short for six: f0c means ff00cc. */
export function sixDigits(digits: string) {
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
}
