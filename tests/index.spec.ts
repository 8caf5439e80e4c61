/*
 * Tests the index page with its tab bar, and how the opened pages follow the history of the
 * browser. The bar is described by the reply to /promotion/diy-template/used, which template
 * builds for a given style; openIndexPage serves it and returns once the bar is visible. routesOf
 * reads the routes of the opened layers in document order, so the history test can compare them
 * with the addresses visited.
 */
import { openPages, pageOf } from './locators.ts'
import { openAddress, openApp } from './openApp.ts'
import { expect, type Page, test } from './test.ts'

const tab = (text: string, url: string) => ({ text, url, iconUrl: 'assets/images/logo.png' })

function template(tabStyle: string) {
  const style = { tabStyle, bgColor: '#ffffff', color: '#8a8a8a', activeColor: '#ff7800' }
  const items = [tab('AI', '/aiAssistantPage'), tab('热榜', '/listTop'), tab('我的', '/mePage')]
  return { property: { tabBar: { style, items } }, home: { page: {} } }
}

const routesOf = (page: Page) =>
  openPages(page).evaluateAll((layers) => layers.map((layer) => layer.getAttribute('data-route')))

async function openIndexPage(page: Page, replies: Record<string, unknown> = {}, tabStyle = '7') {
  await openApp(page, { replies: { '/promotion/diy-template/used': template(tabStyle), ...replies } })
  await expect(page.getByRole('navigation')).toBeVisible()
}

// The name 'constructor' is inherited by plain objects, so looking the style up in one without
// care would find a function instead of nothing.
for (const style of ['7', '6', '8', '0', '5', 'constructor']) {
  test(`a tab of style ${style} opens its page, which then stays`, async ({ page }) => {
    await openIndexPage(page, {}, style)
    const bar = page.getByRole('navigation')
    await expect(page.getByRole('heading', { name: 'AI管家' })).toBeVisible()
    await expect(page.getByLabel('实时榜单')).toHaveCount(0)
    await bar.getByRole('button', { name: '热榜' }).tap()
    await expect(page.getByLabel('实时榜单')).toBeInViewport()
    await expect(bar.locator('[aria-current]')).toHaveAccessibleName('热榜')
    await bar.getByRole('button', { name: 'AI' }).tap()
    await expect(page.getByRole('heading', { name: 'AI管家' })).toBeVisible()
    // The list was absent before its tab was tapped and is still there after leaving it, so a
    // visited page is kept and not built anew.
    await expect(page.getByLabel('实时榜单')).toHaveCount(1)
  })
}

for (const address of ['/customDirKeepAlivePage?id=12&showArrowBack=true', '/aiHomeKeepAlivePage']) {
  test(`an arrow leads back from ${address}`, async ({ page }) => {
    await openApp(page, { address })
    const opened = pageOf(page, address.split('?')[0])
    await opened.getByRole('button', { name: '返回' }).tap()
    await expect(opened).toHaveCount(0)
  })
}

test('long names stay inside their own tab', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 600 })
  const names = [
    '精选好物首页推荐',
    '年货会场限时特惠',
    '实时热销排行榜单',
    '我的购物车和收藏',
    '个人中心与我的钱包',
  ]
  for (const tabStyle of ['7', '6', '8', '5']) {
    const items = names.map((text, index) => tab(text, `/blankPage?tabIndex=${index}`))
    const tabBar = { style: { tabStyle }, items }
    await openIndexPage(page, { '/promotion/diy-template/used': { property: { tabBar }, home: {} } })
    const buttons = page.getByRole('navigation').getByRole('button')
    await buttons.nth(2).tap()
    // What scrollWidth has beyond clientWidth is the part of a name that sticks out of its button;
    // 0 means that it fits.
    const overhang = () =>
      buttons.evaluateAll((all) => all.map(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth))
    await expect.poll(overhang).toEqual([0, 0, 0, 0, 0])
    await expect(buttons.last()).toBeInViewport({ ratio: 1 })
  }
})

test('the floating bar stands out from the page below it', async ({ page }) => {
  await openIndexPage(page, {}, '8')
  await expect(page.locator('.ai-tabs')).not.toHaveCSS('box-shadow', 'none')
})

test('the back key leaves only when it is pressed twice within 2.5 seconds', async ({ page }) => {
  await page.clock.install()
  // Gives the history an entry before the app, so that leaving has a page to land on.
  await page.goto('about:blank')
  await openIndexPage(page)
  // From here on time moves only through runFor, which makes the pauses below exact.
  await page.clock.pauseAt(Date.now() + 60_000)
  const warning = page.getByText('再次点击退出Vantrel')
  // After 2600 ms the first press has lapsed, so the second only warns again. The third comes 1900
  // ms after the second, within the 2500 ms, and leaves.
  for (const pause of [2600, 1900]) {
    await page.goBack()
    await expect(warning).toBeVisible()
    await page.clock.runFor(pause)
  }
  await page.goBack()
  await expect(page).toHaveURL('about:blank')
})

test('pages follow the buttons of the browser, and a reload opens the page of the address', async ({
  page,
}) => {
  await openIndexPage(page)
  const opened = ['/index']
  // The second /listTb must open a layer of its own and not return to the first.
  for (const name of ['/listTb', '/listJd', '/listTb', '/listDy']) {
    await openAddress(page, name)
    opened.push(name)
    await expect.poll(() => routesOf(page)).toEqual(opened)
  }
  await page.goBack()
  await page.goBack()
  await expect.poll(() => routesOf(page)).toEqual(['/index', '/listTb', '/listJd'])
  // Going forward does not reopen a page that was closed by going back: the address ends at
  // /listJd again and the layers stay as they were.
  await page.goForward()
  await expect(page).toHaveURL(/#\/listJd$/)
  await expect.poll(() => routesOf(page)).toEqual(['/index', '/listTb', '/listJd'])
  await page.reload()
  // Only the page of the address is rebuilt, on top of the index; the /listTb that lay between
  // them is gone, so one step back reaches /index.
  await expect.poll(() => routesOf(page)).toEqual(['/index', '/listJd'])
  await page.goBack()
  await expect(page).toHaveURL(/#\/index$/)
  await expect.poll(() => routesOf(page)).toEqual(['/index'])
})
