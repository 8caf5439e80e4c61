import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, test } from './test.ts'

test('a notification that is tapped opens the page it is about', async ({ page }) => {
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

test('the icons of the status bar follow the tab in sight', async ({ page }) => {
  // A phone of which only the system's bars are there.
  await page.addInitScript(() => {
    const bars: string[] = []
    Object.assign(window, {
      bars,
      CapacitorCustomPlatform: { name: 'test' },
      Capacitor: {
        PluginHeaders: [{ name: 'SystemBars', methods: [{ name: 'setStyle', rtype: 'promise' }] }],
        nativePromise: async (_: string, __: string, { bar, style }: Record<string, string>) => {
          if (bar === 'StatusBar') bars.push(`${style}`)
        },
      },
    })
  })
  const items = [
    { text: '首页', url: '/customHomePage' },
    { text: '京东', url: '/listJd' },
    { text: '我的', url: '/mePage' },
  ]
  const template = { property: { tabBar: { items } }, home: { components: [] } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  const barStyle = () => page.evaluate(() => (window as unknown as { bars: string[] }).bars.at(-1))
  for (const [tab, expected] of [
    ['京东', 'DARK'],
    ['首页', 'LIGHT'],
    ['京东', 'DARK'],
    ['我的', 'LIGHT'],
  ] as const) {
    await page.getByRole('navigation').getByRole('button', { name: tab }).tap()
    await expect.poll(barStyle).toBe(expected)
  }
  await expect(page.getByRole('button', { name: '返回' })).toHaveCount(0)
})
