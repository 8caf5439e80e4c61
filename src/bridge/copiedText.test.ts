/*
 * Checks how copied text splits into invitation codes and search text, and that text the
 * application wrote itself is not offered back as goods. Clipboard and preferences are both mocked
 * over one `phone` object, which outlives the modules under test.
 */
import { expect, test, vi } from 'vitest'
import { parseCopiedText } from './copiedText.ts'

const phone = vi.hoisted(() => ({ copied: '', stored: new Map<string, string>() }))

vi.mock('@capacitor/clipboard', () => ({
  Clipboard: {
    read: async () => ({ type: 'text/plain', value: phone.copied }),
    write: async ({ string }: { string: string }) => {
      phone.copied = string
    },
  },
}))
vi.mock('#/store/preferences.ts', () => ({
  readPrefString: async (key: string) => phone.stored.get(key) ?? '',
  writePrefString: async (key: string, value: string) => void phone.stored.set(key, value),
}))

// An invitation has to fill the whole text: with blanks around it, `%ABC123%` is plain search
// text.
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

test('what the application has copied itself stands for no goods, after a restart either', async () => {
  const { writeClipboardText } = await import('./clipboard.ts')
  await writeClipboardText('【羽绒服】 9￥口令￥')
  // Fresh modules, but the same `phone`: only the stored digest can still tell whose text it is.
  vi.resetModules()
  const { readInviteFromClipboard } = await import('./copiedText.ts')
  expect(await readInviteFromClipboard()).toBeUndefined()
  // The digest is kept as numbers joined by commas.
  expect([...phone.stored.values()].join()).not.toContain('口令')
  phone.copied = '儿童雨衣'
  expect(await readInviteFromClipboard()).toBe('儿童雨衣')
})
