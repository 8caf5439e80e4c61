/*
 * Opens the follow page with the WeChat bridge, the toast and the server's configuration replaced,
 * and checks which account and path reach the launch or which message the user sees. Each test
 * sets its configuration before it opens the page.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { launchWeChatMiniProgram } from '#/bridge/weChat.ts'
import { type MiniProgramConfig, userConfigService } from '#/services/account/UserConfigService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { CurrentUser } from '#/store/currentUser.ts'
import { showToast } from '#/ui/showToast.tsx'
import { openWeChatFollowMiniProgram } from './weChatMiniProgram.ts'

vi.mock('#/bridge/weChat.ts', () => ({
  isWeChatInstalled: async () => true,
  launchWeChatMiniProgram: vi.fn(),
}))
vi.mock('#/ui/showToast.tsx')

// The tests count calls exactly, so those of the test before must be gone.
beforeEach(() => void vi.clearAllMocks())

function configure(config: Partial<MiniProgramConfig>) {
  vi.spyOn(userConfigService, 'fetchMiniProgramConfig').mockResolvedValue(config as MiniProgramConfig)
}

// An empty path falls back to the built-in page, a path that already has a query is continued with
// "&", and without a user the id stays empty.
test.each([
  ['', 7, '/pages/wechat/qr-follow?userId=7'],
  ['/pages/follow?from=app', 7, '/pages/follow?from=app&userId=7'],
  ['/pages/follow', undefined, '/pages/follow?userId='],
])('the follow page %s opens for the user %s', async (miniprogramPagePath, id, path) => {
  appGlobals.currentUser = id ? ({ id } as CurrentUser) : undefined
  configure({ miniprogramAppid: 'gh_1', miniprogramPagePath })
  await openWeChatFollowMiniProgram()
  expect(launchWeChatMiniProgram).toHaveBeenCalledExactlyOnceWith('gh_1', path)
})

test('a page that WeChat refuses says so', async () => {
  // Holds for one launch only.
  vi.mocked(launchWeChatMiniProgram).mockResolvedValueOnce({ value: false })
  configure({ miniprogramAppid: 'gh_1' })
  await openWeChatFollowMiniProgram()
  expect(showToast).toHaveBeenCalledExactlyOnceWith('打开失败，请重试')
})

test('without an account nothing opens', async () => {
  configure({ miniprogramAppid: '' })
  await openWeChatFollowMiniProgram()
  expect(launchWeChatMiniProgram).not.toHaveBeenCalled()
  expect(showToast).toHaveBeenCalledWith('小程序配置未开启，请联系管理员')
})
