import { openGallery } from './openGallery.ts'
import { heldReply } from './replies.ts'
import { expect, test } from './test.ts'

test('a picture without an address sends no request, one that fails shows a mark', async ({ page }) => {
  const requested: string[] = []
  page.on('request', (request) => requested.push(new URL(request.url()).pathname))
  await openGallery(page, 'pictures')

  const pictures = page.getByRole('region', { name: 'Pictures' }).locator('.network-image')
  const states = ['loaded', 'loaded', 'failed', 'missing']
  for (const [index, state] of states.entries()) {
    await expect(pictures.nth(index)).toHaveAttribute('data-state', state)
    await expect(pictures.nth(index)).toHaveCSS('width', '76px')
  }
  expect(requested.filter((path) => path.includes('null'))).toEqual([])
})

test('a picture stays a grey box until it can fade in', async ({ page }) => {
  await page.addInitScript(() => {
    document.addEventListener('load', (event) => event.stopImmediatePropagation(), true)
  })
  const { release, reply } = heldReply((route) => route.continue())
  await page.route('**/pictures/goods/fruit-8.svg', reply)
  await openGallery(page, 'pictures')
  const picture = page.getByRole('region', { name: 'Pictures' }).locator('.network-image').first()
  const box = await picture.screenshot()
  release()
  await expect(picture).toHaveJSProperty('complete', true)
  expect(box.equals(await picture.screenshot())).toBe(true)
})

test('a tap reaches the innermost of two tap areas, also from the keyboard', async ({ page }) => {
  await openGallery(page, 'styles')
  const outer = page.getByRole('button', { name: '内层' }).first()
  const message = page.getByRole('status')
  await page.getByRole('button', { name: '内层', exact: true }).last().tap()
  await expect(message).toHaveText('内层')
  await outer.tap({ position: { x: 5, y: 5 } })
  await expect(message).toHaveText('外层')
  await page.getByRole('button', { name: '点我变化' }).press('Enter')
  await expect(page.getByRole('button', { name: '点我变化' })).toHaveCSS('width', '200px')
})

test('boxes place their content and themselves to the pixel', async ({ page }) => {
  await openGallery(page, 'styles')
  const place = async (text: string) => {
    const view = page.getByText(text, { exact: true })
    const [inner, outer] = [await view.boundingBox(), await view.locator('..').boundingBox()]
    if (!inner || !outer) throw new Error(`${text} is not on the page`)
    const [right, bottom] = [
      outer.x + outer.width - inner.x - inner.width,
      outer.y + outer.height - inner.y - inner.height,
    ]
    return { left: inner.x - outer.x, top: inner.y - outer.y, right, bottom, outer }
  }

  expect(await place('阴影')).toMatchObject({ left: 8, top: 8, outer: { width: 100, height: 60 } })
  expect(await place('边框')).toMatchObject({ right: 1, bottom: 1 })
  const centred = await place('渐变')
  expect(centred.left).toBeCloseTo(centred.right)
  expect(centred.top).toBeCloseTo(centred.bottom)
  // 16 of the page's own margin and 12 of the component's.
  const narrow = await place('靠右')
  expect(narrow.outer.x + narrow.outer.width).toBe(375 - 16 - 12)
})
