/**
 * Reads JSON; a text that is none stays as it is. Whole numbers that a JavaScript number cannot hold
 * (order and goods numbers of outside platforms) become texts, digit for digit.
 */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(/\d{16}/.test(text) ? text.replace(textsAndNumbers, quoteLargeNumber) : text)
  } catch {
    return text
  }
}

const textsAndNumbers = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d[\d.eE+-]*/g

function quoteLargeNumber(token: string) {
  return isTooLarge(token) ? `"${token}"` : token
}

/** Whether this is a whole number that a JavaScript number cannot hold. */
export function isTooLarge(digits: string): boolean {
  return /^-?\d{16,}$/.test(digits) && !Number.isSafeInteger(Number(digits))
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

/** Whether there is nothing in it. */
export function isEmpty(value: unknown) {
  return value == null || (typeof value === 'object' && Object.keys(value).length === 0)
}

/** A copy of the data without the keys that hold null, so that defaults count for them as well. */
export function withoutNulls<Data>(data: Data): Data {
  if (Array.isArray(data)) return data.map(withoutNulls) as Data
  if (typeof data !== 'object' || data === null) return data
  const filled = Object.entries(data).filter(([, value]) => value !== null)
  return Object.fromEntries(filled.map(([key, value]) => [key, withoutNulls(value)])) as Data
}
