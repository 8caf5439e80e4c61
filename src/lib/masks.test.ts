/*
 * Checks the three masks against tables of inputs and results, among them texts that come back
 * unmasked.
 */
import { expect, test } from 'vitest'
import { maskNickname, maskPhoneNumber, maskRealName } from './masks.ts'

// The pattern has no end anchor, so twelve digits are masked too and keep everything after the
// seventh.
test.each([
  ['13812345678', '138****5678'],
  ['138123456789', '138****56789'],
  ['12812345678', '12812345678'],
  ['13812', '13812'],
  ['小王', '小王'],
])('the phone number %s is shown as %s', (text, masked) => expect(maskPhoneNumber(text)).toBe(masked))

// 𠮷 takes two UTF-16 units but counts as one character, so this name gets two stars, not three.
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
