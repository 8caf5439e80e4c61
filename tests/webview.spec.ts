/*
 * Tests the pages that show foreign web content in an iframe: its rights, the back key, links to
 * other apps, reloading and lost connections. openWebPage puts small HTML texts in place of pages
 * below site and returns the frame to work in, while some tests set up their routes themselves.
 * Links handed to another app are read from the console by launched, which has to be called before
 * the tap. Routes are in place before the app opens, because the iframe loads at once.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { applicationPort } from './ports.ts'
import { noAnswer } from './replies.ts'
import { drag } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const site = `http://localhost:${applicationPort}/agreements`

const replies = { '/app/common': { appInfo: {} }, '/app/activity/list': [] }

/** Pages of the operator, by name, in place of the sandbox's. */
async function openWebPage(page: Page, pages: Record<string, string>, installed: string[] = []) {
  await page.route(`${site}/*`, (route) => {
    // The last part of the path picks the text. Names that are not listed fall back to what the
    // server has, such as the user agreement.
    const body = pages[new URL(route.request().url()).pathname.split('/').at(-1) ?? '']
    return body ? route.fulfill({ contentType: 'text/html; charset=utf-8', body }) : route.fallback()
  })
  await openApp(page, { phone: { installed }, replies, address: `/webview?url=${site}/start` })
  await page.locator('iframe').waitFor()
  return page.frameLocator('iframe')
}

/** The link that is handed to an outside app. */
async function launched(page: Page) {
  const call = await page.waitForEvent('console', (message) => message.text().includes('AppLauncher.openUrl'))
  const options = await call.args()[1]?.jsonValue()
  return options?.url
}

test('a web page has no rights to the application around it', async ({ page }) => {
  // Each access is tried on its own, and one that throws counts as refused. The third is the
  // page's own storage, which browsers deny to a document with an opaque origin. That the text
  // appears at all shows that scripts do run.
  const attempt = `<p></p><script>
    const tries = [() => parent.localStorage, () => parent.document, () => localStorage]
    const results = tries.map((attempt) => { try { attempt(); return 'open' } catch { return 'refused' } })
    document.querySelector('p').textContent = results.join(' ')
  </script>`
  const web = await openWebPage(page, { start: attempt })
  await expect(web.getByText('refused refused refused')).toBeVisible()
})

test('the back key goes back in the web page before it closes it', async ({ page }) => {
  const web = await openWebPage(page, { start: '<a href="second">去第二页</a>', second: '第二页' })
  await web.getByText('去第二页').tap()
  await expect(web.getByText('第二页', { exact: true })).toBeVisible()
  // The first step back belongs to the history of the iframe. Only the second one, with nothing
  // left to go back to inside, closes the page.
  await page.goBack()
  await expect(web.getByText('去第二页')).toBeVisible()
  await page.goBack()
  await expect(page.locator('iframe')).toHaveCount(0)
})

test('a payment goes on in its app; a missing app shows a message', async ({ page }) => {
  const links = '<a href="weixin://wap/pay?id=1">微信支付</a> <a href="alipays://pay?id=1">支付宝支付</a>'
  // Only Alipay is installed, so one link is launched and the other gives a message. The web page
  // has to stay usable after both.
  const web = await openWebPage(page, { start: links }, ['com.eg.android.AlipayGphone'])
  const link = launched(page)
  await web.getByText('支付宝支付').tap()
  expect(await link).toBe('alipays://pay?id=1')
  await web.getByText('微信支付').tap()
  await expect(page.getByText('微信APP未安装')).toBeVisible()
  await expect(web.getByText('微信支付')).toBeVisible()
})

test('a link of a missing shopping app opens in the same page, not in one page after another', async ({
  page,
}) => {
  await page.route('https://item.jd.com/**', (route) =>
    route.fulfill({ contentType: 'text/html; charset=utf-8', body: '京东商品' }),
  )
  const web = await openWebPage(page, { start: '<a href="https://item.jd.com/1.html">看商品</a>' })
  await web.getByText('看商品').tap()
  await expect(web.getByText('京东商品')).toBeVisible()
  // A second web page in the app would bring a second iframe. Going back then has to return to the
  // first content within the same one.
  await expect(page.locator('iframe')).toHaveCount(1)
  await page.goBack()
  await expect(web.getByText('看商品')).toBeVisible()
})

test('a web page that is pulled down loads anew', async ({ page }) => {
  const web = await openWebPage(page, { start: '今天的活动' })
  await expect(web.getByText('今天的活动')).toBeVisible()
  // Playwright asks the route added last first, so from now on this text wins over the one from
  // openWebPage. It can only appear through a new load.
  await page.route(`${site}/start`, (route) =>
    route.fulfill({ contentType: 'text/html; charset=utf-8', body: '新的活动' }),
  )
  await drag(page, [180, 200], [180, 500])
  await expect(web.getByText('新的活动')).toBeVisible()
})

test('a web page that can not be loaded comes by itself when the network returns', async ({
  page,
  context,
}) => {
  const web = await openWebPage(page, { start: '<a href="user">用户协议</a>' })
  // The start page is already there, but user is not among the given pages and has to come over
  // the network.
  await context.setOffline(true)
  await web.getByText('用户协议').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await context.setOffline(false)
  // Nothing is tapped after the network returns, so the page must load the failed address by
  // itself.
  await expect(web.getByRole('heading', { name: '用户服务协议' })).toBeVisible()
  await expect(page.getByText('网络异常')).toHaveCount(0)
})

test('a web page that can not be loaded can be tried again or left', async ({ page }) => {
  const retry = page.getByText('点击重试')
  await page.route(`${site}/user`, noAnswer)
  await openApp(page, { replies, address: `/webview?url=${site}/user` })
  await expect(retry).toBeVisible()
  // With the route gone, the same address reaches the server again, so the tap on retry can
  // succeed.
  await page.unroute(`${site}/user`)
  await retry.tap()
  await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible()
  // The page is cut off a second time, now with content on the screen. The pull loads anew and
  // fails, and the retry text has to return.
  await page.route(`${site}/user`, noAnswer)
  await drag(page, [180, 200], [180, 500])
  await expect(retry).toBeVisible()
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(pageOf(page, '/webview')).toHaveCount(0)
})

test('the Alipay page closes when the payment goes on in the app', async ({ page }) => {
  await page.route(`${site}/pay`, (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: '<a href="alipays://pay?id=1">打开支付宝</a>',
    }),
  )
  await openApp(page, { replies, address: `/alipayWebview?url=${site}/pay` })
  const link = launched(page)
  await page.frameLocator('iframe').getByText('打开支付宝').tap()
  expect(await link).toBe('alipays://pay?id=1')
  // The page closes itself once the link is handed over, whereas the general web page above stays
  // open.
  await expect(page.locator('iframe')).toHaveCount(0)
})

test("on a bank's page, a link that no browser knows leaves the others usable", async ({ page }) => {
  await page.route(`${site}/pay`, (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: '<a href="weixin://wap/pay?id=1">微信支付</a> <a href="user">用户协议</a>',
    }),
  )
  await openApp(page, { replies, address: `/payWebview?url=${site}/pay&orderId=1` })
  const web = page.frameLocator('iframe')
  // This tap leads nowhere. What matters is that the frame survives it, so that the relative link
  // after it still opens the agreement.
  await web.getByText('微信支付').tap()
  await web.getByText('用户协议').tap()
  await expect(web.getByRole('heading', { name: '用户服务协议' })).toBeVisible()
})
