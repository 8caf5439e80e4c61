/** The empty test of the whole application: nothing, "" and the text "null". */
export function isBlankOrNullText(value: unknown): value is null | undefined | '' | 'null' {
  return value === null || value === undefined || value === '' || value === 'null'
}

export function isNotBlank<Value>(value: Value): value is Exclude<NonNullable<Value>, '' | 'null'> {
  return !isBlankOrNullText(value)
}

export function isNullOrEmpty(value: unknown): value is null | undefined | '' {
  return value === null || value === undefined || value === ''
}

/** A value from the server as a text to show: "" for nothing, "null" and whatever is no text or number. */
export function shownText(value: unknown): string {
  if (typeof value === 'number') return Number.isFinite(value) ? String(value) : ''
  return typeof value === 'string' && value !== 'null' ? value.trim() : ''
}

/** Leaves out halves of characters, as a text has them that was cut in the middle of one. */
export function dropUnpairedSurrogates(text: string): string {
  return text.replace(/\p{Surrogate}/gu, '')
}
