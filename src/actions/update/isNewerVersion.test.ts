/*
 * Runs isNewerVersion over a table of versions and expected answers.
 */
import { expect, test } from 'vitest'
import { isNewerVersion } from './isNewerVersion.ts'

test.each([
  ['1.3.0', '1.2.3', true],
  ['1.2.3', '1.2.3', false],
  ['1.10.0', '1.9.9', true],
  ['1.9.9', '2.0.0', false],
  ['1.2.4', '1.2.3', true],
  ['1.3', '1.2', true],
  ['1.2.3.5', '1.2.3.4', false],
  ['1.2.3.1', '1.2.3', undefined],
  ['2.0', '1.2.3', undefined],
  ['1.x.0', '1.2.3', undefined],
])('%s is newer than %s: %s', (remote, installed, newer) => {
  expect(isNewerVersion(remote, installed)).toBe(newer)
})
