/*
 * Follows a share word from the server's answer to the clipboard, with clipboard, session and
 * toasts replaced. Replies are queued one by one, so the number of requests shows when the cache
 * was used.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '#/net/http.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showToast } from '#/ui/showToast.tsx'
import { copyShareWord } from './copyShareWord.ts'

/**
 * Hoisted because the mock factory below is moved above ordinary declarations.
 */
const copied = vi.hoisted((): string[] => [])
vi.mock('#/bridge/clipboard.ts', () => ({
  writeClipboardText: async (text: string) => copied.push(text),
}))
vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => 'token' }))
vi.mock('#/ui/showToast.tsx', () => ({ showToast: vi.fn() }))
const request = vi.spyOn(apiClient, 'request')
const answer = (data: unknown) => request.mockResolvedValueOnce({ code: 0, data })

beforeEach(() => {
  copied.length = 0
  request.mockReset()
  vi.mocked(showToast).mockReset()
  appGlobals.config = { ...appGlobals.config, buyLogin: 0 }
})

const lastToast = () => vi.mocked(showToast).mock.lastCall?.[0]
const campaign = { linkType: 2, url: '7' }

test('the word of a campaign is asked for until it comes, then once for each user', async () => {
  answer(null)
  await copyShareWord(campaign)
  expect(lastToast()).toBe('转链失败，请稍后重试')
  answer({ url: 'https://s.tb.cn/7', tao_code: '￥$&￥' })
  // The word contains "$&", which a plain replacement string would turn back into "#pwd#"; both
  // places must receive it unchanged.
  await copyShareWord(campaign, '复制 #pwd#，打开淘宝 #pwd#')
  await copyShareWord(campaign)
  expect(copied).toEqual(['复制 ￥$&￥，打开淘宝 ￥$&￥', '￥$&￥'])
  expect(lastToast()).toBe('复制成功')
  // The failed request and the first good one; the third copy came from the cache.
  expect(request).toHaveBeenCalledTimes(2)

  // Clears the cache, so the word is asked for anew.
  appGlobals.userChanges++
  answer({ url: 'https://s.tb.cn/8', tao_code: '￥8￥' })
  await copyShareWord(campaign)
  expect(copied.at(-1)).toBe('￥8￥')
})

test('without a word, only a text that needs none is copied', async () => {
  // Without a type the item counts as type 0, which has no share word.
  const route = { url: '/listTb' }
  await copyShareWord(route)
  expect(lastToast()).toBe('该活动没有口令')
  await copyShareWord(route, '新年好')
  expect(copied).toEqual(['新年好'])
  expect(request).not.toHaveBeenCalled()
})
