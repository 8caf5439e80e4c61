/** The new items, but the former one for each that is still the same: its card keeps its state and height. */
export function keepUnchanged<Item>(items: Item[], former: readonly Item[]): Item[] {
  const known = new Map<string, Item[]>()
  for (const item of former) {
    const text = JSON.stringify(item)
    known.set(text, [...(known.get(text) ?? []), item])
  }
  return items.map((item) => known.get(JSON.stringify(item))?.shift() ?? item)
}
