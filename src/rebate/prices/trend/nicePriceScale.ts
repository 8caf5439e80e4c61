import type { Fen } from '#/lib/money.ts'
/** The range of a chart: round prices with some room below the lowest and above the highest. */
export function nicePriceScale(lowest: Fen, highest: Fen): [from: Fen, to: Fen] {
  if (highest <= 0) return [0, 100]
  const room = 0.15 * (highest - lowest || lowest)
  const [from, to] = [Math.max(lowest - room, 0), highest + room]
  const roughStep = (to - from) / 5
  const magnitude = 10 ** Math.floor(Math.log10(roughStep))
  const step = magnitude * roundFactor(roughStep / magnitude)
  return [Math.floor(from / step) * step, Math.ceil(to / step) * step]
}

function roundFactor(factor: number): number {
  if (factor <= 1.5) return 1
  if (factor <= 3.5) return 2
  return factor <= 7.5 ? 5 : 10
}
