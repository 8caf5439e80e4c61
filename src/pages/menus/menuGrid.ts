/** Between two rows and between two columns. */
const gap = 8

export function menuGridHeight(entryCount: number, columns: number, cellHeight: number): number {
  const rows = Math.ceil(entryCount / columns)
  return Math.max(0, rows * (cellHeight + gap) - gap)
}

/** Deals entries out to pages of so many each. */
export function menuPages<Entry>(entries: Entry[], perPage: number): Entry[][] {
  const count = Math.ceil(entries.length / perPage)
  return Array.from({ length: count }, (_, page) => entries.slice(page * perPage, (page + 1) * perPage))
}
