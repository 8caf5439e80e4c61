const keys = new WeakMap<object, string>()
let lastKey = 0

/** An object keeps its key, so a row keeps its state and height when others around it come and go. */
export function itemKey(item: unknown, index: number): string | number {
  if (typeof item !== 'object' || item === null) return index
  let key = keys.get(item)
  if (!key) {
    key = `item ${++lastKey}`
    keys.set(item, key)
  }
  return key
}
