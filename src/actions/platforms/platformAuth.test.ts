import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { showToast } from '#/ui/showToast.tsx'
import { authorisePdd, authoriseTaobao } from './authorisePlatform.ts'
import { isPlatformAuthMissing } from './platformAuth.ts'

vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => 'token' }))
vi.mock('#/ui/showToast.tsx', () => ({ showToast: vi.fn() }))
vi.spyOn(console, 'info').mockReturnValue()
const request = vi.spyOn(apiClient, 'request')

beforeEach(() => {
  request.mockReset()
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
})

test.each([
  ['tb', { auth: false }, true],
  ['tb', { auth: true }, false],
  ['tb', {}, false],
  ['pdd', 0, true],
  ['pdd', 2, false],
  ['pdd', null, false],
  ['jd', { auth: false }, false],
])('%s with the state %j misses the authorisation: %s', async (platform, data, isMissing) => {
  request.mockResolvedValue({ data: { code: 0, data } })
  expect(await isPlatformAuthMissing(platform)).toBe(isMissing)
})

test.each([
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 0 }, true, '授权成功'],
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 1, msg: '账号已被绑定' }, false, '账号已被绑定'],
  [{ errorCode: '0', topAccessToken: 'secret' }, { code: 1, msg: '' }, false, '授权失败'],
  [{ errorCode: '0', topAccessToken: '' }, undefined, false, /安全隐患/],
  [{ errorCode: '1004' }, undefined, false, '授权失败'],
])('the Taobao login %j and the reply %j bind: %s', async (login, reply, isBound, message) => {
  vi.stubGlobal('phone', { answers: { 'TaobaoTrade.loginTaoBao': login } })
  if (reply) request.mockResolvedValue({ data: reply })
  expect(await authoriseTaobao()).toBe(isBound)
  expect(request).toHaveBeenCalledTimes(reply ? 1 : 0)
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(message))
})

test.each([
  [[{ mobileUrl: 'https://mobile.yangkeduo.com/auth' }], true],
  [[], false],
])('the authorisation pages %j of Pinduoduo open: %s', async (data, isOpen) => {
  vi.stubGlobal('phone', { installed: [] })
  request.mockResolvedValue({ data: { code: 0, data } })
  expect(await authorisePdd()).toBe(isOpen)
  expect(navigatorContext.top?.name).toBe(isOpen ? '/webview' : undefined)
})
