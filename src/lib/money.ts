import { shownText } from './texts.ts'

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
