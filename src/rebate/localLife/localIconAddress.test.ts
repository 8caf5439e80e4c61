/*
 * Pins down icon addresses: Chinese becomes pinyin without tones, Latin letters stay, and slashes
 * and question marks are encoded.
 */
import { expect, test } from 'vitest'
import { localIconAddress } from './localIconAddress.ts'

test.each([
  ['美食', '重庆小面', 'meishi/chongqingxiaomian'],
  ['休闲娱乐', 'KTV', 'xiuxianyule/KTV'],
  ['旅行/酒店', '../绿植?', 'lvxing%2Fjiudian/..%2Flvzhi%3F'],
])('the icon of %s, %s is %s', (category, title, file) =>
  expect(localIconAddress(category, title)).toBe(`/assets/svg/local/${file}.svg`),
)
