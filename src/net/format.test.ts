/*
 * Tables of inputs and expected results pin down how the formatters cut, round, mask and parse,
 * mostly at the values where the result changes its form. Only the test of times touches shared
 * state, the `TZ` variable, and puts it back at its end.
 */
import { expect, test, vi } from 'vitest'
import {
  dropUnpairedSurrogates,
  formatCentsAsYuan,
  formatCountdown,
  formatDistance,
  formatTenThousands,
  maskNickname,
  maskPhoneNumber,
  maskRealName,
  tryParseDateTime,
  yuanToFen,
} from './format.ts'

// 19999 / 10000 is 1.9999, which is cut to 1.9; rounding would give 2.0.
test.each([
  [null, ''],
  ['9999', '9999'],
  ['很多', '很多'],
  [12.5, '12.5'],
  [10000, '1.0万'],
  [19999, '1.9万'],
  ['123456', '12.3万'],
])('the count %s reads %s', (count, text) => expect(formatTenThousands(count)).toBe(text))

test.each([
  [3_725_999, '1:02:05'],
  [100 * 3_600_000, '100:00:00'],
  [-5000, '-0:00:05'],
])('%i milliseconds left read %s', (left, text) => expect(formatCountdown(left)).toBe(text))

test.each([
  [532.9, '532m'],
  [999.99, '999m'],
  [1000, '1.0km'],
  [2560, '2.5km'],
])('%s metres read %s', (metres, text) => expect(formatDistance(metres)).toBe(text))

test.each([
  [5, '0.05'],
  [1230, '12.30'],
  [-1999, '-19.99'],
  [undefined, '0.00'],
])('%s fen read %s yuan', (fen, text) => expect(formatCentsAsYuan(fen)).toBe(text))

// 1.005 * 100 falls just below 100.5 and would round to 100; read as "1.005e2" it is exactly
// 100.5, hence 101.
test.each([
  [19.99, 1999],
  ['1.005', 101],
  [1.005, 101],
  [' 0 ', 0],
  ['', undefined],
  ['null', undefined],
  [null, undefined],
  [Number.NaN, undefined],
  ['免费', undefined],
])('%j yuan are %s fen', (yuan, fen) => expect(yuanToFen(yuan)).toBe(fen))

test.each([
  ['13812345678', '138****5678'],
  ['138123456789', '138****56789'],
  ['12812345678', '12812345678'],
  ['13812', '13812'],
  ['小王', '小王'],
])('the phone number %s is shown as %s', (text, masked) => expect(maskPhoneNumber(text)).toBe(masked))

// At most two characters are hidden and the last one stays. 𠮷 takes two UTF-16 units but counts
// once.
test.each([
  ['', ''],
  ['明', '明'],
  ['王明', '*明'],
  ['王小明', '**明'],
  ['欧阳小明', '**小明'],
  ['𠮷野明', '**明'],
])('the name "%s" is shown as "%s"', (name, masked) => expect(maskRealName(name)).toBe(masked))

test.each([
  ['省钱小能手', '省钱***能手'],
  ['😀😀😀😀', '😀😀***😀😀'],
  ['阿宁宁', '阿***'],
])('the nickname "%s" is shown as "%s"', (name, masked) => expect(maskNickname(name)).toBe(masked))

test('halves of cut characters are dropped, whole ones stay', () => {
  expect(dropUnpairedSurrogates('好\ud83d货\ude00😀')).toBe('好货😀')
})

// Without a zone +08:00 is added, so 20:00 becomes 12:00 UTC; a bare day starts at 16:00 UTC the
// day before.
test.each([
  ['2026-12-31 20:00:00', '2026-12-31T12:00:00.000Z'],
  ['2026-12-31T20:00:00.5', '2026-12-31T12:00:00.500Z'],
  ['2026-12-31T20:00:00Z', '2026-12-31T20:00:00.000Z'],
  ['2026-12-31 20:00:00+09:00', '2026-12-31T11:00:00.000Z'],
  ['2026-12-31', '2026-12-30T16:00:00.000Z'],
  ['2026-13-31 20:00:00', undefined],
  ['明天', undefined],
  ['', undefined],
])('the time "%s" is %s, wherever the phone is', (text, moment) => {
  // A text parsed in the local zone would give a different moment in each of these two.
  for (const zone of ['Asia/Shanghai', 'America/New_York']) {
    vi.stubEnv('TZ', zone)
    expect(tryParseDateTime(text)?.toISOString()).toBe(moment)
  }
  vi.unstubAllEnvs()
})
