import { readFileSync } from 'node:fs'
import { expect, type Page, test } from '@playwright/test'
import { openApp } from './openApp.ts'
import { drag } from './swipe.ts'

const tabs = [
  { text: '首页', url: '/customHomePage' },
  { text: '我的', url: '/mePage' },
]

/** The ways in which a user gets a picture that failed before. */
const comebacks: Record<string, (page: Page) => Promise<void>> = {
  'the network returns': async (page) => {
    await page.context().setOffline(true)
    await page.context().setOffline(false)
  },
  'the page is refreshed': (page) => drag(page, [180, 250], [180, 650]),
  'its tab comes back into sight': async (page) => {
    await page.getByRole('button', { name: '我的' }).tap()
    await expect(page.getByText('个人中心')).toBeVisible()
    await page.getByRole('button', { name: '首页' }).tap()
  },
  'its page comes back into sight': async (page) => {
    await page.evaluate(() => location.assign('#/mePage'))
    await expect(page.getByText('个人中心')).toBeVisible()
    await page.goBack()
  },
}

for (const [way, comeBack] of Object.entries(comebacks)) {
  test(`a picture that failed is asked for again when ${way}`, async ({ page }) => {
    let isLost = true
    await page.route('**/pictures/**', (route) => (isLost ? route.abort() : route.fallback()))
    const components = [
      { id: 'AppImageActivity', property: { imgUrl: '/pictures/goods/fruit-8.svg' } },
      {
        id: 'AppMenuList',
        property: { list: [{ title: '卡包', iconUrl: '/pictures/icon/bag-0.svg', iconColor: '#e1251b' }] },
      },
    ]
    const user = { components: [{ id: 'TitleBar', property: { title: '个人中心' } }] }
    const template = { property: { tabBar: { items: tabs } }, home: { components }, user }
    await openApp(page, {
      replies: { '/app/activity/list': [], '/promotion/diy-template/used': template },
    })
    await expect(page.locator('[data-state=failed]')).toHaveCount(2)
    isLost = false
    await comeBack(page)
    await expect(page.locator('[data-state=failed]')).toHaveCount(0)
  })
}

test('a video shows that has loaded before its page', async ({ page }) => {
  const video = readFileSync('src/gallery/frame/video.webm', 'base64')
  const components = [{ id: 'VideoPlayer', property: { videoUrl: `data:video/webm;base64,${video}` } }]
  const template = { property: { tabBar: { items: tabs } }, home: { components } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  await expect(page.getByRole('button', { name: '播放' })).toBeVisible()
})
