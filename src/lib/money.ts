import { shownText } from './texts.ts'

/**
 * Amounts that are reckoned with are whole fen. The mark only keeps the two units apart: any number may still be
 * either of them, and a sum needs no cast.
 */
export type Fen = number & { readonly unit?: 'fen' }
export type Yuan = number & { readonly unit?: 'yuan' }

/**
 * 12.3 yuan → 1230 fen, without the errors of binary fractions; undefined for what is no number. For what the server
 * sends: `readAmount` reads what users type.
 */
export function yuanToFen(yuan: unknown): Fen | undefined {
  const text = shownText(yuan)
  const fen = Math.round(Number(`${text}e2`))
  return text === '' || Number.isNaN(fen) ? undefined : fen
}

/** What a typed amount in yuan is in fen; what lies beyond a fen is dropped. Undefined for what is no amount. */
export function readAmount(text: string): Fen | undefined {
  const [, yuan, fraction = ''] = /^(\d*)(?:\.(\d*))?$/.exec(text.trim()) ?? []
  return Number(`${yuan}${fraction.slice(0, 2).padEnd(2, '0')}`) || undefined
}

/** 1230 fen → 12.30 */
export function formatCentsAsYuan(cents: Fen | null | undefined): string {
  const fen = Math.round(cents ?? 0)
  const yuan = Math.trunc(Math.abs(fen) / 100)
  return `${fen < 0 ? '-' : ''}${yuan}.${String(Math.abs(fen) % 100).padStart(2, '0')}`
}

/** 1230 fen → ¥12.30 */
export const yuanText = (fen: Fen) => `¥${formatCentsAsYuan(fen)}`
