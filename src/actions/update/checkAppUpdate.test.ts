/*
 * Checks that two overlapping update checks open one forced dialog.
 */
import { expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { checkAppUpdate } from './checkAppUpdate.tsx'

test('a forced update is shown once, also to whoever pulls the home page before it has come', async () => {
  const version = { androidVersion: '99.0.0', androidUrl: 'https://download.test/app.apk', forceUpdate: 1 }
  vi.spyOn(apiClient, 'request').mockResolvedValue({ code: 0, data: version })
  // Both wait for the version; the first then opens a dialog that stays on top, so the second
  // finds the application locked.
  await Promise.all([checkAppUpdate(), checkAppUpdate()])
  expect(navigatorContext.open).toHaveLength(1)
})
