import { cqwFont } from './cqw.ts'

/**
 * The font size of an amount that stays on one line of its `@container`: one with many digits is smaller. `share`
 * is how much of that line it may take.
 */
export function fittingSize(length: number, largest: number, share = 1): string {
  return `min(${largest}px, ${cqwFont((share * 165) / length)})`
}
