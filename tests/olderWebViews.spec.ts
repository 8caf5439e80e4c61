/*
 * Checks colours that are mixed from the theme, the advice shown when the browser lacks what the
 * application needs, and a message field that grows by lines. The second test gets its outdated
 * browser by changing the start page on its way.
 */
import { openApp, ownUser } from './openApp.ts'
import { expect, test } from './test.ts'

test('colours are mixed from those of the theme', { tag: '@old' }, async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/moneyList' })
  await expect(page.getByRole('heading', { name: '资金明细' })).toBeVisible()
  const colours = await page.evaluate(() => {
    const box = document.createElement('div')
    document.querySelector('#root')?.append(box)
    // Painting one pixel turns a computed colour into four bytes, however the browser writes it:
    // an opacity of 80% becomes 0.8 × 255 = 204.
    const painted = (element: Element) => {
      const canvas = new OffscreenCanvas(1, 1).getContext('2d')
      if (!canvas) throw new Error('No canvas')
      canvas.fillStyle = getComputedStyle(element).backgroundColor
      canvas.fillRect(0, 0, 1, 1)
      return [...canvas.getImageData(0, 0, 1, 1).data]
    }
    const boxes = ['bg-main/80', 'bg-line'].map((name) => {
      box.className = name
      return painted(box)
    })
    return [...boxes, painted(document.body)]
  })
  expect(colours).toEqual([
    [255, 120, 0, 204],
    [0, 0, 0, 23],
    [241, 241, 241, 255],
  ])
})

test('a web view that is too old for the application says what to do', async ({ page }) => {
  await page.route('/', async (route) => {
    const page = await route.fetch()
    await route.fulfill({ body: (await page.text()).replace('@layer', '@unknown'), contentType: 'text/html' })
  })
  await openApp(page)
  await expect(page.getByRole('heading', { name: '请先更新手机组件' })).toBeInViewport()
})

test('a message has room for three lines until it is sent', { tag: '@old' }, async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/kefuChatPage' })
  const field = page.getByLabel('消息')
  // Heights of 36, 57 and 78 pixels give 1, 2 and 3 lines; rounding absorbs fractions.
  const lines = () => field.evaluate((field) => Math.round((field.clientHeight - 15) / 21))
  await expect(field).toBeEnabled()
  expect(await lines()).toBe(1)
  await field.fill('一\n二')
  await expect.poll(lines).toBe(2)
  await field.fill('一\n二\n三\n四')
  await expect.poll(lines).toBe(3)
  await field.press('Enter')
  await expect.poll(lines).toBe(1)
})
