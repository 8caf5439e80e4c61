/*
 * Tests how the app deals with the phone around it: events dispatched on the window stand for a
 * tapped notification, and a small imitation of Capacitor records the styles set for the status
 * bar.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, test } from './test.ts'

test('a notification that is tapped opens the page it is about', async ({ page }) => {
  // The wait begins before the app opens, because the call may be logged during the start. Only
  // after it is the notification sent, so that it does not come before the app listens.
  const listening = page.waitForEvent('console', (message) =>
    message.text().includes('Push.requestAuthority'),
  )
  await openApp(page)
  await listening
  await page.evaluate(() => {
    const detail = { aps: { alert: { body: '小明成为你的银星用户' } } }
    dispatchEvent(new CustomEvent('Push.notificationOpened', { detail }))
  })
  await expect(pageOf(page, '/fans')).toBeVisible()
})

// The two versions lie on either side of a limit: from one to the other the expected style over
// the red page changes.
for (const [version, onRed] of [
  ['140', 'DARK'],
  // It ends below the status bar.
  ['139', 'LIGHT'],
]) {
  test(`the icons of the status bar suit what lies under them in web view ${version}`, async ({ page }) => {
    // A phone of which only the system's bars are there.
    await page.addInitScript((userAgent) => {
      const bars: string[] = []
      Object.defineProperty(navigator, 'userAgent', { value: userAgent })
      Object.assign(window, {
        bars,
        CapacitorCustomPlatform: { name: 'test' },
        Capacitor: {
          PluginHeaders: [{ name: 'SystemBars', methods: [{ name: 'setStyle', rtype: 'promise' }] }],
          // Styles for other bars are passed over, so `bars` holds those of the status bar alone.
          nativePromise: async (_: string, __: string, { bar, style }: Record<string, string>) => {
            if (bar === 'StatusBar') bars.push(`${style}`)
          },
        },
      })
    }, `Mozilla/5.0 (Linux; Android 15; wv) Chrome/${version}.0.0.0 Mobile Safari/537.36`)
    const items = [
      { text: '首页', url: '/customHomePage' },
      { text: '京东', url: '/listJd' },
      { text: '我的', url: '/mePage' },
    ]
    const template = { property: { tabBar: { items } }, home: { components: [] } }
    await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
    const barStyles = () => page.evaluate(() => (window as unknown as { bars: string[] }).bars)
    // "京东" comes twice, so that its style is also checked on a return from a page with the other
    // one.
    for (const [tab, expected] of [
      ['京东', onRed],
      ['首页', 'LIGHT'],
      ['京东', onRed],
      ['我的', 'LIGHT'],
    ] as const) {
      const button = page.getByRole('navigation').getByRole('button', { name: tab })
      await button.tap()
      await expect(button).toHaveAttribute('aria-current', 'page')
      await expect.poll(async () => (await barStyles()).at(-1)).toBe(expected)
    }
    // Looks at the whole record: with 139 the dark style must not appear even for a moment between
    // two pages.
    expect((await barStyles()).includes('DARK')).toBe(onRed === 'DARK')
    await expect(page.getByRole('button', { name: '返回' })).toHaveCount(0)
  })
}
