/*
 * Walks one article through a failed and a repeated load, then through the goods listed beneath
 * it. `shops` drives both ends of the test: its keys become the products in the faked reply, and
 * its values give the shop name on each button and the route that a tap must open. Products
 * without a known platform or a usable id are mixed in and must stay disabled.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, type Route, test } from './test.ts'

const shops = {
  mall: ['自营', '/mallGoodsDetailPage'],
  tb: ['淘宝', '/detail'],
  jd: ['京东', '/detailJD'],
  pdd: ['拼多多', '/detailPDD'],
  dy: ['抖音', '/detailDY'],
  vip: ['唯品会', '/detailVIP'],
  idleFish: ['闲鱼', '/detailIf'],
  idle_fish: ['闲鱼', '/detailIf'],
}

test('an article comes when it is tried again, and its goods open for every platform', async ({ page }) => {
  const platforms = [...Object.keys(shops), 'other']
  const productList = platforms.map((platform) => ({
    platform,
    goodsId: platform === 'mall' ? '100001' : `${platform.replace('_f', 'F')}-100001`,
    title: platform,
  }))
  // JSON drops the undefined id, so the page meets a word, a zero and a missing field. All three
  // share one title, hence the count of 3 below.
  const withoutId = ['abc', 0, undefined].map((goodsId) => ({ platform: 'mall', goodsId, title: '无编号' }))
  const asked: string[] = []
  await openApp(page, {
    address: '/articlePage?id=0&title=保温杯',
    replies: {
      '/promotion/article/get': (route: Route) => {
        asked.push(decodeURIComponent(new URL(route.request().url()).search))
        // Only the first request is aborted, so the retry button has to appear before any article
        // does.
        if (asked.length === 1) return route.abort()
        const data = {
          title: '保温杯怎么挑',
          content: '<p>看内胆{{product:2}}{{product:99}}</p>',
          productList: [...productList, ...withoutId],
        }
        return route.fulfill({ json: { code: 0, data } })
      },
    },
  })
  await page.getByRole('button', { name: '网络异常 点击重试' }).tap()
  await expect(page.getByRole('heading', { name: '保温杯怎么挑' })).toBeVisible()
  expect(asked).toEqual(['?title=保温杯', '?title=保温杯'])
  // `{{product:2}}` counts from zero: mall, tb, jd. Index 99 has no product and must leave no
  // card, as a second `product-card` would make this locator ambiguous and fail.
  await expect(page.locator('product-card')).toHaveText('jd京东')
  await expect(page.getByRole('button', { name: 'other other', exact: true })).toBeDisabled()
  await expect(page.getByRole('button', { name: '无编号 自营', disabled: true })).toHaveCount(3)
  for (const [platform, [shop, route]] of Object.entries(shops)) {
    await page.getByRole('button', { name: `${platform} ${shop}`, exact: true }).tap()
    await expect(pageOf(page, route)).toBeVisible()
    await page.goBack()
    // `idleFish` and `idle_fish` share a route, so without this wait the page still closing could
    // pass for the next one.
    await expect(pageOf(page, route)).toHaveCount(0)
  }
})
