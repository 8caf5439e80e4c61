/** Above the ids of all that are there, and above `least`. */
export function nextId(items: readonly { id: number }[], least = 0): number {
  return Math.max(least, ...items.map(({ id }) => id)) + 1
}
