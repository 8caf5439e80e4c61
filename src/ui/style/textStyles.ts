import type { Colour } from './colours.ts'

interface TextStyle {
  size: number
  weight: number
  colour: Colour
}

/** Many phones have Chinese in regular and bold alone, and draw 500 as regular. */
export const boldWeight = 600

const [text, muted] = ['var(--text)', 'var(--muted)']

/** The nine text styles by their code: running text, titles, and small print beside them. */
const textStyles: Record<number, TextStyle> = {
  1: { size: 16, weight: 400, colour: text },
  2: { size: 14, weight: 400, colour: text },
  3: { size: 12, weight: 400, colour: text },
  11: { size: 20, weight: boldWeight, colour: text },
  12: { size: 16, weight: boldWeight, colour: text },
  13: { size: 14, weight: boldWeight, colour: text },
  21: { size: 14, weight: 400, colour: muted },
  22: { size: 12, weight: 400, colour: muted },
  23: { size: 11, weight: 400, colour: muted },
}

const runningText = textStyles[2] as TextStyle

/** Any other code means running text. */
export function themeTextStyleForCode(code: unknown): TextStyle {
  return (typeof code === 'number' && textStyles[code]) || runningText
}
