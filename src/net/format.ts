import { settings } from '#/settings.ts'

/** The empty test of the whole application: nothing, "" and the text "null". */
export function isBlankOrNullText(value: unknown): value is null | undefined | '' | 'null' {
  return value === null || value === undefined || value === '' || value === 'null'
}

export function isNotBlank<Value>(value: Value): value is Exclude<NonNullable<Value>, '' | 'null'> {
  return !isBlankOrNullText(value)
}

export function isNullOrEmpty(value: unknown): value is null | undefined | '' {
  return value === null || value === undefined || value === ''
}

/** A value from the server as a text to show: "" for nothing, "null" and whatever is no text or number. */
export function shownText(value: unknown): string {
  if (typeof value === 'number') return Number.isFinite(value) ? String(value) : ''
  return typeof value === 'string' && value !== 'null' ? value.trim() : ''
}

/** Cuts a number after so many decimals; it never rounds. */
export function truncateDecimals(decimals: number, value: number): string {
  const text = String(value)
  const [whole = '0', fraction = ''] = text.split('.')
  if (decimals === 0) return whole
  return fraction.length < decimals ? value.toFixed(decimals) : `${whole}.${fraction.slice(0, decimals)}`
}

/** 15999 → 1.5万 */
export function formatTenThousands(count: number | string | null | undefined): string {
  if (count === null || count === undefined) return ''
  const value = typeof count === 'number' ? count : count.trim() === '' ? Number.NaN : Number(count)
  if (Number.isNaN(value)) return String(count)
  return value < 10000 ? String(value) : `${truncateDecimals(1, value / 10000)}万`
}

/** 3 → 3.0, 2.5 → 2.5 */
export function formatDecimal(value: number): string {
  return Number.isInteger(value) ? value.toFixed(1) : String(value)
}

/** Metres: 532.9 → 532m, 2560 → 2.5km */
export function formatDistance(metres: number): string {
  return metres < 1000 ? `${Math.trunc(metres)}m` : `${truncateDecimals(1, metres / 1000)}km`
}

/** Milliseconds that are left: 3725000 → 1:02:05; -5000 → -0:00:05 */
export function formatCountdown(milliseconds: number): string {
  const seconds = Math.trunc(Math.abs(milliseconds) / 1000)
  const [minutes, hours] = [Math.trunc(seconds / 60), Math.trunc(seconds / 3600)]
  const twoDigits = (count: number) => String(count % 60).padStart(2, '0')
  return `${milliseconds < 0 ? '-' : ''}${hours}:${twoDigits(minutes)}:${twoDigits(seconds)}`
}

/** Milliseconds that are left, with two digits for the hours: 3725000 → 01:02:05 */
export function formatTimeLeft(milliseconds: number): string {
  return formatCountdown(milliseconds).padStart(8, '0')
}

/** A countdown ends with its last whole second. */
export function hasRunOut(end: Date): boolean {
  return end.getTime() - Date.now() < 1000
}

/** 12.3 yuan → 1230 fen, without the errors of binary fractions; nothing for what is no number. */
export function yuanToFen(yuan: unknown): number | undefined {
  const text = shownText(yuan)
  const fen = Math.round(Number(`${text}e2`))
  return text === '' || Number.isNaN(fen) ? undefined : fen
}

/** 1230 fen → 12.30 */
export function formatCentsAsYuan(cents: number | null | undefined): string {
  const fen = Math.round(cents ?? 0)
  const yuan = Math.trunc(Math.abs(fen) / 100)
  return `${fen < 0 ? '-' : ''}${yuan}.${String(Math.abs(fen) % 100).padStart(2, '0')}`
}

/** 1230 fen → ¥12.30 */
export const yuanText = (fen: number) => `¥${formatCentsAsYuan(fen)}`

/** Pictures of our own stay as they are; whatever else is no whole address lies on the server. */
export function absoluteImageUrl(address: string): string {
  if (address.startsWith('//')) return `https:${address}`
  if (isBlankOrNullText(address) || /^(\/?assets\/|[a-z]+:)/i.test(address)) return address
  return `${settings.serverOrigin}/${address.replace(/^\//, '')}`
}

/** An ISO date-time, or nothing. The server writes a blank in the middle, and China's time without a zone. */
export function tryParseDateTime(text: string): Date | undefined {
  const [day = '', time = '00:00'] = text.trim().split(/[ T]/)
  const hasZone = /(z|[+-]\d\d:?\d*)$/i.test(time)
  const date = new Date(`${day}T${time}${hasZone ? '' : '+08:00'}`)
  return Number.isNaN(date.getTime()) ? undefined : date
}

/** Also true when more characters follow the number; a typed one is checked with `isWholePhoneNumber`. */
export function isPhoneNumber(text: string): boolean {
  return /^1[3-9]\d{9}/.test(text)
}

/** 13812345678 → 138****5678; a text that is no phone number stays as it is. */
export function maskPhoneNumber(text: string): string {
  return isPhoneNumber(text) ? `${text.slice(0, 3)}****${text.slice(7)}` : text
}

/** 欧阳小明 → **小明, 王明 → *明 */
export function maskRealName(name: string): string {
  const characters = [...name]
  const hidden = Math.min(characters.length - 1, 2)
  return characters.map((character, index) => (index < hidden ? '*' : character)).join('')
}

/** 省钱小能手 → 省钱***能手; of a shorter name only the beginning. */
export function maskNickname(name: string): string {
  const characters = [...name]
  const [start, end] = characters.length < 4 ? [1, 0] : [2, 2]
  return `${characters.slice(0, start).join('')}***${characters.slice(characters.length - end).join('')}`
}

/** Leaves out halves of characters, as a text has them that was cut in the middle of one. */
export function dropUnpairedSurrogates(text: string): string {
  return text.replace(/\p{Surrogate}/gu, '')
}
