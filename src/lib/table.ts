/**
 * For a table that is read with words of the server or of an address: it holds its own entries and nothing else,
 * where every plain object also has a "constructor".
 */
export function table<Entries extends object>(entries: Entries): Entries {
  return Object.assign(Object.create(null), entries)
}
