/**
 * Reads JSON; a text that is none stays as it is. Whole numbers that a JavaScript number cannot hold
 * (order and goods numbers of outside platforms) become texts, digit for digit.
 */
export function parseJson(text: string): unknown {
  try {
    return /\d{16}/.test(text) ? JSON.parse(text, keepLargeNumbers as never) : JSON.parse(text)
  } catch {
    return text
  }
}

function keepLargeNumbers(_key: string, value: unknown, { source }: { source?: string }) {
  const isLarge = typeof value === 'number' && Number.isInteger(value) && !Number.isSafeInteger(value)
  return isLarge && source && /^-?\d+$/.test(source) ? source : value
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** A copy of the data without the keys that hold null, so that defaults count for them as well. */
export function withoutNulls<Data>(data: Data): Data {
  if (Array.isArray(data)) return data.map(withoutNulls) as Data
  if (typeof data !== 'object' || data === null) return data
  const filled = Object.entries(data).filter(([, value]) => value !== null)
  return Object.fromEntries(filled.map(([key, value]) => [key, withoutNulls(value)])) as Data
}
