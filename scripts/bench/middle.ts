/**
 * Sorts the caller's array in place; four numbers give the third, none give 0.
 */
export function middle(numbers: number[]): number {
  return numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0
}
