/*
 * Pins down which address a picture is loaded from, for missing, blank, whole and relative
 * addresses.
 */
import { expect, test, vi } from 'vitest'
import { resolveImageUrl } from './resolveImageUrl.ts'

// Fixed settings make the expected addresses independent of the real configuration. Vitest lifts
// this call above the imports, so the module under test gets them too.
vi.mock('#/settings.ts', () => ({
  settings: { serverOrigin: 'https://shop.example', placeholderUrl: 'https://placeholder.example' },
}))

// The width joins with `&` where the address has a query already, and 0 adds nothing.
test.each([
  [null, 500, ''],
  ['null', 500, ''],
  ['   ', 500, 'https://placeholder.example/100/100'],
  ['https://img.example/1.jpg', 1000, 'https://img.example/1.jpg'],
  ['//img.example/1.jpg', 1000, 'https://img.example/1.jpg'],
  ['goods/1.jpg', 1000, 'https://shop.example/goods/1.jpg?x-oss-process=image/resize,w_1000'],
  ['goods/1.jpg', 0, 'https://shop.example/goods/1.jpg'],
  ['/goods/1.jpg?v=2', 500, 'https://shop.example/goods/1.jpg?v=2&x-oss-process=image/resize,w_500'],
  ['/assets/images/logo.svg', 0, '/assets/images/logo.svg'],
])('the picture %j at width %i is loaded from "%s"', (address, width, url) =>
  expect(resolveImageUrl(address, width)).toBe(url),
)
