/** One page of a list, with what tells the client whether more follow. */
export function pageOf<Item>(items: readonly Item[], page: number, size = 10) {
  return { list: cutPage(items, page, size), total: items.length }
}

/** One page of a list that is paged by a cursor: `minId` is the next one, "0" at the end. */
export function cursorPageOf<Item>(items: readonly Item[], page: number, size = 20) {
  const hasMore = page * size < items.length
  return { list: cutPage(items, page, size), minId: hasMore ? String(page + 1) : '0' }
}

/** Every fourth page has an empty entry among its items. */
function cutPage<Item>(items: readonly Item[], page: number, size: number): (Item | null)[] {
  const from = (Math.max(page, 1) - 1) * size
  const list = items.slice(from, from + size)
  return page % 4 === 2 && list.length > 3 ? [...list.slice(0, 3), null, ...list.slice(3)] : list
}
