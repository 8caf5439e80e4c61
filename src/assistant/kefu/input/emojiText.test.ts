/*
 * Checks that emoji made of several code points are coded and deleted whole.
 */
import { expect, test } from 'vitest'
import { emojiToCodes, startOfLastCharacter } from './emojiText.ts'

// Where a pattern names two codes, either will do.
test.each([
  ['在吗😄', /^在吗\[笑掉牙\]$/],
  ['😵‍💫😵', /^\[(懵比|不可思议)\]\[晕\]$/],
  ['❤️❤️‍🔥', /^\[(爱心|红心)\]❤️‍🔥$/],
  ['👍🏽👍', /^👍🏽\[点赞\]$/],
])('%s is sent with the codes of whole emoji', (text, sent) => expect(emojiToCodes(text)).toMatch(sent))

// Brackets around other words are no code, so just "]" goes.
test.each([
  ['好的a', '好的'],
  ['好的❤️', '好的'],
  ['好的😵‍💫', '好的'],
  ['好的👍🏽', '好的'],
  ['好的[可爱]', '好的'],
  ['[要红色的那双]', '[要红色的那双'],
  ['', ''],
])('after a deletion %s is %s', (text, left) => expect(text.slice(0, startOfLastCharacter(text))).toBe(left))
