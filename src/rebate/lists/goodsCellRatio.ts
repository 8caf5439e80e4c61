const ratioOfCard: Record<number, number> = { 5: 7, 26: 2.2, 40: 0.65, 99: 3 }

/** Width to height of a cell in a grid of goods, by its columns and its card. */
export function goodsCellRatio(columns: 1 | 2, itemType: number): number {
  return ratioOfCard[itemType] ?? (columns === 1 ? 2.5 : 0.65)
}
