import { shownText } from '#/lib/texts.ts'

/** As many labels as fit a line: the one that brings them to nine characters is the last. */
export function firstLabels(labels: unknown): string[] {
  const texts = Array.isArray(labels) ? labels.map(shownText).filter(Boolean) : []
  let length = 0
  const last = texts.findIndex((text) => {
    length += text.length
    return length >= 9
  })
  return last < 0 ? texts : texts.slice(0, last + 1)
}
