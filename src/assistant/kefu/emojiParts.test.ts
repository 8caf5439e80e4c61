/*
 * Checks which codes become emoji, marked here with angle brackets, and that an unknown code stays
 * text.
 */
import { expect, test } from 'vitest'
import { emojiParts } from './emojiParts.ts'

test.each([
  ['好[笑掉牙]的', '好|<😄>|的'],
  ['[礼盒]', '[礼盒]'],
  ['[[可爱]', '[[可爱]'],
  ['[懵比][爱心]', '<😵‍💫>|<❤️>'],
])('%s is cut into %s', (text, parts) => {
  const shown = emojiParts(text).map((part) => (part.isEmoji ? `<${part.text}>` : part.text))
  expect(shown.join('|')).toBe(parts)
})
