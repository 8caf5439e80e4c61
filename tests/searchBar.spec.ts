/*
 * Checks the search bar and its neighbours on pages that an operator puts together: tabs, hot
 * words, shortcuts and the bell. Most tests open such a page with a reply that lists its
 * components, so the properties under test stand in the test itself. openResults takes the usual
 * page of results instead, and contrast measures in the browser whether a text can be read.
 */
import { answer, openApp, ownUser } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const noPopups = { '/app/activity/list': [] }

/** The page of search results, on which the search bar searches in place. */
async function openResults(page: Page, preferences = {}) {
  // Preferences given by a test come last and win over the default.
  await openApp(page, {
    address: '/customDirPage?id=3',
    preferences: { agree: 'true', ...preferences },
    replies: noPopups,
  })
  await page.getByRole('tablist').waitFor()
}

test('a keyword searched in place reloads the list of the page with it, until the field is empty', async ({
  page,
}) => {
  await openResults(page)
  const results = page.getByRole('tabpanel').first()
  await results.getByText('销量', { exact: true }).tap()
  const field = page.getByRole('textbox')
  await field.tap()
  await expect(field).toBeFocused()
  await page.keyboard.insertText('保温杯')
  // Listening starts before Enter, so that the request cannot be missed.
  const request = page.waitForRequest((sent) => sent.url().includes(encodeURIComponent('保温杯')))
  await field.press('Enter')
  // The path is taken from the request itself, so the check below watches the same list without
  // naming its address.
  const { pathname } = new URL((await request).url())
  await expect(results.getByText(/保温杯/).first()).toBeVisible()
  await expect(field).toHaveValue('保温杯')
  await expect(field).not.toBeFocused()
  await expect(page).toHaveURL(/customDirPage/)
  // Emptying the field must load that list again, this time without the keyword.
  const all = page.waitForResponse(
    (reply) => reply.url().includes(pathname) && !reply.url().includes(encodeURIComponent('保温杯')),
  )
  await field.fill('')
  // The title comes from the reply that was just caught, so the page is compared with what it
  // really received.
  const [{ title }] = (await (await all).json()).data.list
  await expect(results.getByText(title).first()).toBeVisible()
})

test('the strip of platforms follows a swipe and keeps the chosen tab in sight', async ({ page }) => {
  await openResults(page)
  // The locator is looked up anew at each use, so it follows the choice from tab to tab.
  const chosen = page.getByRole('tab', { selected: true })
  await expect(chosen).toHaveText('精选')
  await swipe(page, page.getByRole('tabpanel').first(), -250)
  await expect(chosen).toHaveText('淘宝')

  const last = page.getByRole('tab', { name: '闲鱼' })
  await last.tap()
  await expect(last).toHaveAttribute('aria-selected', 'true')
  // A ratio of 1 asks for the whole tab; one cut off at the edge of the strip would fail.
  await expect(last).toBeInViewport({ ratio: 1 })
})

test('shops around the user ask for a city', async ({ page }) => {
  await openResults(page)
  await page.getByRole('tab', { name: '美团' }).tap()
  await expect(page.getByText('需要获取您的定位信息来展示附近商家，是否前往定位？')).toBeVisible()
  await page.getByRole('button', { name: '取消' }).tap()
  // Declining must lead back to the first tab, not leave a tab chosen that has nothing to show.
  await expect(page.getByRole('tab', { selected: true })).toHaveText('精选')
})

test('the tab of shops around the user asks for no city once it is chosen', async ({ page }) => {
  const platforms = [
    { name: '精选', platform: 'local' },
    { name: '美团', platform: 'mt' },
  ]
  const components = [{ id: 'SearchTabBar', property: { platforms } }, { id: 'AppSearchProductList' }]
  await openApp(page, {
    address: '/customDirPage?id=3',
    replies: { ...noPopups, '/promotion/diy-page/get': { property: { components } } },
  })
  // A swipe reaches the tab without a tap on it. The tap that follows meets a tab already chosen,
  // which must not bring up the question about the city.
  await swipe(page, page.getByRole('tabpanel').first(), -250)
  const chosen = page.getByRole('tab', { selected: true })
  await expect(chosen).toHaveText('美团')
  await chosen.tap()
  await page.getByRole('tab', { name: '精选' }).tap()
  await expect(chosen).toHaveText('精选')
})

test('the search bar shows the city while shops around the user are in sight', async ({ page }) => {
  // The city is already stored, so the tab can be opened without the question.
  await openResults(page, { curCity: '杭州' })
  const city = page.getByRole('button', { name: '杭州' })
  await page.getByRole('tab', { name: '美团' }).tap()
  await expect(city).toBeVisible()
  await page.getByRole('tab', { name: '闲鱼' }).tap()
  await expect(city).toBeHidden()
})

test('an empty field searches the hot word in sight', async ({ page }) => {
  // The clock is replaced before the gallery loads, so the change of hot words depends on runFor
  // and not on the speed of the test.
  await page.clock.install()
  await openGallery(page, 'search')
  const view = page.getByRole('region', { name: 'Search input bar' })
  const search = view.getByRole('button', { name: '搜索' })
  await expect(view.getByText('羽绒服')).toBeVisible()
  // Within these five seconds the hint moves on from 羽绒服 to 车厘子. The search must take the word now
  // in sight, not the one it started with.
  await page.clock.runFor(5000)
  await search.tap()
  await expect(view.getByRole('status')).toHaveText('车厘子')

  await view.getByRole('textbox').fill('跑鞋')
  // The one match left is the status of the last search; the hint in the field has to give way to
  // typed text.
  await expect(view.getByText('车厘子')).toHaveCount(1)
  await view.getByRole('textbox').press('Enter')
  await expect(view.getByRole('status')).toHaveText('跑鞋')
  await view.getByRole('button', { name: '清空' }).tap()
  await expect(search).toBeVisible()
})

test('hot words have the colour of the operator, also in a field without a ground of its own', async ({
  page,
}) => {
  const property = {
    textColor: '#c2185b',
    showHotKeywords: true,
    autoHotKeywords: false,
    hotKeywords: ['车厘子'],
  }
  const components = [{ id: 'AppSearchBar', property }]
  await openApp(page, {
    address: '/customDirPage?id=3',
    replies: { ...noPopups, '/promotion/diy-page/get': { property: { components } } },
  })
  // The browser reports colours in decimal: #c2185b is 194, 24, 91.
  await expect(page.getByText('车厘子')).toHaveCSS('color', 'rgb(194, 24, 91)')
})

test('in a dark search field one can read the hint, and what one types', async ({ page }) => {
  const look = { placeholder: '搜全网', backgroundColor: '#222222', textColor: '#ffffff' }
  const components = [{ id: 'AppSearchBar', property: look }, { id: 'AppSearchProductList' }]
  await openApp(page, {
    address: '/customDirPage?id=3',
    replies: { ...noPopups, '/promotion/diy-page/get': { property: { components } } },
  })
  // The function is sent into the page and gets the element there. White on #222222 would reach
  // 255 − 34 = 221, well above the limit.
  expect(await page.getByText('搜全网').evaluate(contrast)).toBeGreaterThan(150)
  const field = page.getByRole('textbox')
  await field.fill('保温杯')
  expect(await field.evaluate(contrast)).toBeGreaterThan(150)
})

test('names of shortcuts and the bell are seen, also where the operator likes white', async ({ page }) => {
  const list = [{ text: '购物车', textColor: '#ffffff' }]
  const navigationBar = {
    otherCells: [{ type: 'msgCenter', width: 1, height: 1, msgCenterColor: '#ffffff' }],
  }
  const components = [{ id: 'FloatingActionButton', property: { list } }]
  await openApp(page, {
    address: '/customDirPage?id=9',
    replies: { ...noPopups, '/promotion/diy-page/get': { property: { navigationBar, components } } },
  })
  // The operator's white is not taken over here: the bell must keep a dark colour that shows on a
  // light page.
  await expect(page.getByRole('button', { name: '消息' })).toHaveCSS('color', 'rgb(28, 28, 30)')
  await page.getByRole('button', { name: '快捷入口' }).tap()
  expect(await page.getByText('购物车').evaluate(contrast)).toBeGreaterThan(150)
})

/** Runs in the page: how much lighter or darker a text is than what it stands on, up to 255. */
function contrast(text: Element) {
  // A single pixel is enough: colours are painted over one another on it, and the browser does the
  // blending.
  const pen = new OffscreenCanvas(1, 1).getContext('2d')
  if (!pen) throw new Error('No canvas')
  const paint = (colour: string) => {
    // Nothing is wiped between calls, so a transparent colour leaves what lies below and a half
    // transparent one mixes with it. The red channel is what comes back, which stands for the
    // brightness of greys.
    pen.fillStyle = colour
    pen.fillRect(0, 0, 1, 1)
    return pen.getImageData(0, 0, 1, 1).data[0] ?? 0
  }
  const around: Element[] = []
  // Parents are put in front, so painting runs from the outermost box to the text itself, as the
  // browser stacks them.
  for (let box: Element | null = text; box; box = box.parentElement) around.unshift(box)
  const ground = around.map((box) => paint(getComputedStyle(box).backgroundColor)).at(-1) ?? 0
  // The text colour goes on last, over the finished ground. Painted earlier, it would spoil the
  // ground's value.
  return Math.abs(paint(getComputedStyle(text).color) - ground)
}

for (const width of [320, 430]) {
  test(`shortcuts that unfold sideways all stay on a screen ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 700 })
    // Six names, one of them very long, are more than a narrow row can easily hold.
    const names = [
      '购物车',
      '我的足迹',
      '领大额券',
      '签到',
      '外卖红包',
      '一个名字特别特别特别特别特别特别特别长的入口',
    ]
    const property = { direction: 'horizontal', list: names.map((text) => ({ text, url: '/listTb' })) }
    const components = [{ id: 'FloatingActionButton', property }]
    await openApp(page, {
      address: '/customDirPage?id=9',
      replies: { ...noPopups, '/promotion/diy-page/get': { property: { components } } },
    })
    await page.getByRole('button', { name: '快捷入口' }).tap()
    // Each shortcut must be wholly on the screen, not just partly.
    for (const name of names) await expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 })
  })
}

for (const header of ['a title', 'no header']) {
  test(`a page with ${header} has one arrow back`, async ({ page }) => {
    const title = { id: 'AppSearchBar', property: { barType: 1, text: '会场' } }
    const room = { id: 'AppPlaceholder', property: { showBackButton: true, placeHolderHeight: 90 } }
    // The placeholder asks for a back button in both cases. Next to a title there must still be
    // one arrow, and without a title it must not be missing.
    const components = header === 'a title' ? [title, room] : [room]
    await openApp(page, {
      address: '/customDirPage?id=9',
      replies: { ...noPopups, '/promotion/diy-page/get': { property: { components } } },
    })
    await expect(page.getByRole('button', { name: '返回' })).toHaveCount(1)
  })
}

test('the floating button unfolds shortcuts above it, the first one nearest', async ({ page }) => {
  await openApp(page, { address: '/customDirPage?id=12', replies: noPopups })
  const button = page.getByRole('button', { name: '快捷入口' })
  const [first, last] = ['购物车', '领大额券'].map((name) => page.getByRole('button', { name, exact: true }))
  await button.tap()
  // Larger y lies lower on the screen, so the first shortcut is expected nearer the button. If the
  // last one has no box, NaN makes the comparison fail instead of letting it pass.
  const [low, high] = [await first?.boundingBox(), await last?.boundingBox()]
  expect(low?.y).toBeGreaterThan(high?.y ?? Number.NaN)

  // Going back first folds the shortcuts and stays on the page, as the button still being there
  // shows.
  await page.goBack()
  await expect(button).toHaveAttribute('aria-expanded', 'false')
  await button.tap()
  await first?.tap()
  await expect(page.getByRole('heading', { name: '购物车' })).toBeVisible()
  await page.goBack()
  // After a visit to a shortcut's page the button must be found folded again.
  await expect(button).toHaveAttribute('aria-expanded', 'false')
})

test('the bell counts unread messages up to 99, and anew after a visit to the messages', async ({ page }) => {
  const unread = '/system/notify-message/app-get-unread-count'
  // One more than the bell can show: 100 has to appear as 99+.
  await openApp(page, {
    preferences: ownUser(),
    replies: { ...noPopups, [unread]: 100 },
  })
  const bell = page.getByRole('button', { name: /^消息/ })
  await bell.waitFor()
  await expect(bell).toHaveText('99+')
  // The reply changes while the app runs, so the bell can learn of it only by asking again. With 0
  // unread it shows no number.
  await answer(page, unread, 0)
  await bell.tap()
  await expect(page.getByRole('heading', { name: '消息' })).toBeVisible()
  await page.goBack()
  await expect(bell).toHaveText('')
})
