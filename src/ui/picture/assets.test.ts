/*
 * Checks the table of drawings from two sides: chosen names must lead to the right address, and
 * the files on the disk must be found under their own names. The expected addresses start at the
 * root, so the tests count on a base of `/`.
 */
import { readdirSync } from 'node:fs'
import { sep } from 'node:path'
import { expect, test } from 'vitest'
import { assetUrl } from './assets.ts'

test.each([
  ['assets/images/mall/4.png', '/assets/images/mall/tb.svg'],
  ['assets/images/mall/tb.png', '/assets/images/mall/tb.svg'],
  ['assets/images/share/weibo.webp', '/assets/images/share/weibo.svg'],
  ['assets/images/lottie/Ai.json', '/assets/images/lottie/Ai.json'],
  ['assets/images/never-drawn.png', undefined],
  ['https://example.com/assets/images/logo.png', undefined],
])('%s is the file %s', (path, url) => expect(assetUrl(path)).toBe(url))

test('every file has its row in the table, but for the icons of local categories', () => {
  // Paths are brought into the form that `assetUrl` takes: forward slashes on every system, and
  // starting with `assets/`.
  const files = readdirSync('public/assets', { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `${entry.parentPath}/${entry.name}`.replaceAll(sep, '/').replace('public/', ''))
  // A file named like an alias turns up here as well, since its name leads to another file.
  const missing = files.filter((file) => assetUrl(file) !== `/${file}`)
  // Compared with an empty list rather than by length, so that a failure names the files.
  expect(missing.filter((file) => !file.startsWith('assets/svg/local/'))).toEqual([])
})
