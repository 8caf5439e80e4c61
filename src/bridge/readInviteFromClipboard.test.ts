/*
 * Pins down which invite code, goods code and search text `parseCopiedText` finds in a copied
 * text.
 */
import { expect, test } from 'vitest'
import { parseCopiedText } from './readInviteFromClipboard.ts'

// A space before the first `%` makes an invite mere search text, and a phone number or date yields
// nothing.
test.each([
  ['%ABC123%', { inviteCode: 'ABC123' }],
  ['%ABC123$%$ some goods %', { inviteCode: 'ABC123', goodsCode: ' some goods ', searchText: 'some goods' }],
  ['%ABC$%$goods$%$more%', { inviteCode: 'ABC', goodsCode: 'goods', searchText: 'goods' }],
  [' %ABC123% ', { searchText: '%ABC123%' }],
  ['%50 off ', { searchText: '%50 off' }],
  ['%', {}],
  ['  \n', {}],
  ['138 0013 8000', {}],
  ['2024-06-18', {}],
  ['618 大促', { searchText: '618 大促' }],
])('the copied text "%s" holds %o', (text, found) => {
  expect(parseCopiedText(text)).toEqual(found)
})
