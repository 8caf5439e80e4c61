/*
 * Checks that a lone half of either kind goes, while a pair stays.
 */
import { expect, test } from 'vitest'
import { dropUnpairedSurrogates } from './texts.ts'

test('halves of cut characters are dropped, whole ones stay', () => {
  expect(dropUnpairedSurrogates('好\ud83d货\ude00😀')).toBe('好货😀')
})
