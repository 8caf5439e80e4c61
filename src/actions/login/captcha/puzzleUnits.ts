/** Sizes in the puzzle's own units: pixels where there is room for all 310. */
export const puzzleWidth = 310
export const pieceWidth = 47
export const handleWidth = 42
export const farthest = puzzleWidth - handleWidth

/** So much of the puzzle's width, in CSS. */
export function share(units: number): string {
  return `${(units / puzzleWidth) * 100}%`
}
