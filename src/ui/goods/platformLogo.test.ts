/*
 * Checks which logo a platform code and shop type lead to. The shop type matters only for "tb",
 * and "constructor" must not find what plain objects inherit.
 */
import { expect, test } from 'vitest'
import { platformLogoAsset } from './platformLogo.ts'

test.each([
  ['tb', 0, '/assets/images/mall/tb.svg'],
  ['tb', 1, '/assets/images/mall/tm.svg'],
  ['jd', 1, '/assets/images/mall/jd.svg'],
  ['local', undefined, '/assets/images/mall/mall.svg'],
  ['idleFish', 1, ''],
  ['constructor', undefined, ''],
  [undefined, undefined, ''],
])('the logo of %s with shop type %s is %s', (platform, shopType, address) =>
  expect(platformLogoAsset(platform, shopType)).toBe(address),
)
