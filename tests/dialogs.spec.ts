/*
 * Tests dialogs, sheets, waiting, pictures, draggable pages and sharing on the `dialogs` page of
 * the gallery, which is opened anew before each test. A button there starts each case, and what it
 * returns is written to the `output` of its group, where the tests read it. Many tests go on to
 * check what is left after closing, since the back key, drags and taps must each close one layer
 * and no more. Touches that need exact positions or a pause go through the helpers for drags and
 * fingers.
 */
import { answer } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { heldReply } from './replies.ts'
import { comeToRest, drag, putFinger, swipe } from './swipe.ts'
import { expect, type Locator, type Page, type Route, test } from './test.ts'

test.beforeEach(({ page }) => openGallery(page, 'dialogs'))

const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const output = (page: Page, group: string) => page.getByRole('region', { name: group }).locator('output')
/**
 * A point near the upper left corner, which dialogs and sheets leave uncovered.
 */
const tapOutside = (page: Page) => page.touchscreen.tap(10, 20)

test('only the confirm button means yes', async ({ page }) => {
  // The confirm button comes first, so the output has to change from true to false with the next
  // way.
  const ways: [leave: () => Promise<unknown>, answer: string][] = [
    [() => page.getByText('确定', { exact: true }).tap(), 'true'],
    [() => page.getByText('取消').tap(), 'false'],
    [() => page.goBack(), 'false'],
    [() => tapOutside(page), 'false'],
  ]
  for (const [leave, expected] of ways) {
    await open(page, '确认')
    await expect(page.getByText('温馨提示')).toBeVisible()
    await leave()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(output(page, 'Dialogs')).toHaveText(expected)
  }
})

test('a dialog that cannot be drawn closes without an answer', async ({ page }) => {
  await open(page, '画不出来')
  await expect(output(page, 'Dialogs')).toHaveText('false')
  // A second dialog opens normally, so the failed one has left nothing behind that blocks it.
  await open(page, '确认')
  await expect(page.getByText('温馨提示')).toBeVisible()
})

test('the answers stay in sight below a message that is longer than the screen', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 300 })
  await open(page, '很长的问题')
  const dialog = page.getByRole('dialog')
  // The dialog and its confirm button must end at the same height. If the message pushed the
  // button below the visible part, the difference would grow beyond 0.
  const lowerEdge = async (box: Locator) => {
    const { y = 0, height = 0 } = (await box.boundingBox()) ?? {}
    return y + height
  }
  await expect
    .poll(async () => (await lowerEdge(page.getByText('确定', { exact: true }))) - (await lowerEdge(dialog)))
    .toBeCloseTo(0)
  // A long message must wrap: content wider than the dialog would make this greater than 0.
  expect(await dialog.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
})

test('a choice answers with its number; the back key leaves without one, a tap outside not at all', async ({
  page,
}) => {
  for (const [choice, expected] of Object.entries({ 取消: '0', 立即体验: '1', 使用基本功能模式: '2' })) {
    await open(page, '三选一')
    // Must have no effect: the choice tapped next can be found only while the dialog is still
    // open.
    await tapOutside(page)
    await page.getByRole('button', { name: choice }).tap()
    await expect(output(page, 'Dialogs')).toHaveText(expected)
  }
  await open(page, '三选一')
  await page.goBack()
  // Distinct from 0, which is the answer of the first button, 取消.
  await expect(output(page, 'Dialogs')).toHaveText('-1')
})

test('a sheet returns what was chosen, and nothing when it is dragged away', async ({ page }) => {
  await open(page, '选择')
  await page.getByText('相册').tap()
  await expect(output(page, 'Sheets')).toHaveText('[2,"相册"]')

  await open(page, '选择')
  const sheet = page.getByRole('dialog')
  // With 0 digits the height may differ from 257.6 by less than half a pixel.
  expect((await sheet.boundingBox())?.height).toBeCloseTo(257.6, 0)
  // A short drag of 20 px comes first, then one of 190 px, after which the sheet must be gone.
  await drag(page, [180, 600], [190, 620])
  await drag(page, [180, 600], [190, 790])
  await expect(sheet).toBeHidden()
  // Still the answer of the first round, which shows that dragging the sheet away reported
  // nothing.
  await expect(output(page, 'Sheets')).toHaveText('[2,"相册"]')

  await open(page, '选择')
  await page.getByText('取消').tap()
  await expect(output(page, 'Sheets')).toHaveText('[0,"取消"]')
})

test('a sheet closes itself and not what its answer has opened', async ({ page }) => {
  await open(page, '选择后打开页面')
  await page.getByText('足迹').tap()
  await expect(page.getByRole('heading', { name: '足迹' })).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // One step back leads to the gallery, so the closed sheet has neither taken the new page with it
  // nor left a step of its own in the history.
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'dialogs', exact: true })).toBeVisible()
})

test('the back key closes a dialog, the sheet below and the page below that one by one', async ({ page }) => {
  await open(page, '打开页面')
  await open(page, '弹出菜单')
  await open(page, '先问一下')
  // The sheet stays open under the question, so two steps back are needed before the page itself
  // is concerned.
  await expect(page.getByRole('dialog')).toHaveCount(2)
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await expect(page.getByText('先问一下')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(page.getByRole('heading', { name: '可以拖走的页面' })).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'dialogs', exact: true })).toBeVisible()
})

test('waiting takes taps and the back key, and ends below a dialog that has opened meanwhile', async ({
  page,
}) => {
  const waiting = page.getByRole('status', { name: '加载中' })
  // Keeps the reply back until `release`, so the waiting lasts as long as the test needs.
  const version = heldReply((route) => route.fulfill({ json: { code: 0 } }))
  await answer(page, '/app/version', version.reply)
  await open(page, '等待')
  await page.goBack()
  await tapOutside(page)
  await expect(waiting).toBeVisible()
  version.release()
  await expect(waiting).toBeHidden()
  // The back key pressed during the waiting must not take effect afterwards either.
  await expect(page.getByRole('heading', { name: 'dialogs', exact: true })).toBeVisible()

  await open(page, '等待中弹出对话框')
  // The waiting ends while the dialog lies above it. It must remove itself and not the topmost
  // layer, or the button tapped next would be gone.
  await expect(page.getByRole('status', { name: '正在转链' })).toHaveCount(0)
  await page.getByText('确定', { exact: true }).tap()
  await expect(output(page, 'Messages and waiting')).toHaveText('true')
})

test('pictures are swiped to the last one, and a tap closes them', async ({ page }) => {
  const arrow = page.getByRole('button', { name: '返回' }).first()
  // The arrow's drawing is kept for comparison: it has to differ while the pictures are open and
  // return once they are closed.
  const drawing = await arrow.innerHTML()
  await open(page, '三张图片')
  await expect(page.getByText('2/3')).toBeVisible()
  expect(await arrow.innerHTML()).not.toBe(drawing)

  const picture = page.getByAltText('第2张图片')
  await expect(picture).toBeVisible()
  await swipe(page, picture, -250)
  await expect(page.getByText('3/3')).toBeVisible()
  // A swipe beyond the last picture neither closes the view nor starts again at the first.
  await swipe(page, page.getByAltText('第3张图片'), -250)
  await expect(page.getByText('3/3')).toBeVisible()
  await page.touchscreen.tap(180, 500)
  await expect(page.getByText('3/3')).toBeHidden()
  await expect.poll(() => arrow.innerHTML()).toBe(drawing)

  // The bar over the pictures takes no taps of its own.
  await open(page, '一张图片')
  await expect(page.getByAltText('第1张图片')).toBeVisible()
  // `force` skips Playwright's check that the text itself receives the tap, so the tap lands on
  // whatever takes it at that point.
  await page.getByText('1/1').tap({ force: true })
  await expect(page.getByText('1/1')).toBeHidden()
})

test('two taps enlarge a picture', async ({ page }) => {
  await page.clock.install()
  // The page was opened before the clock was installed; loading it again lets its scripts start
  // with the fake one.
  await page.reload()
  await open(page, '一张图片')
  const picture = page.getByAltText('第1张图片')
  // An unfinished picture may have another size, so the width is measured after loading.
  await expect(picture).toHaveAttribute('data-state', 'loaded')
  const width = async () => (await picture.boundingBox())?.width
  expect(await width()).toBe(375)
  // However slow this machine is, the taps follow each other at once.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.touchscreen.tap(180, 400)
  await page.touchscreen.tap(180, 400)
  await expect.poll(width).toBe(3 * 375)
})

test('a word in place of the back arrow does what the arrow would', async ({ page }) => {
  await page.getByText('完成', { exact: true }).tap()
  await expect(page.getByRole('status')).toHaveText('完成了')
})

test('a page is dragged away from its left edge, one for each drag', async ({ page }) => {
  // Counts the headings in the document by tag, so a page that lies covered by another is counted
  // as well.
  const heading = page.locator('h1', { hasText: '可以拖走的页面' })
  await open(page, '打开页面')
  await open(page, '再打开一个')
  await expect(heading).toHaveCount(2)

  // Neither of these may remove a page: the first starts too far from the edge and the second goes
  // to the left.
  await drag(page, [60, 500], [300, 500])
  await drag(page, [50, 500], [5, 500])
  const finger = await putFinger(page, [10, 500])
  // From x = 10 to 60 is 50 px, which is not yet enough. One more pixel takes the page away while
  // the finger is still down.
  await finger.moveTo([60, 520])
  await expect(heading).toHaveCount(2)
  await finger.moveTo([61, 520])
  await expect(heading).toHaveCount(1)
  // The same finger goes on for another 239 px, and the page below must not follow. That takes a
  // new drag.
  await finger.moveTo([300, 500])
  await finger.lift()
  await expect(heading).toHaveCount(1)
  await drag(page, [10, 500], [200, 500])
  await expect(heading).toHaveCount(0)
})

test('what opens while the finger draws a page away stays', async ({ page }) => {
  const heading = page.locator('h1', { hasText: '可以拖走的页面' })
  await open(page, '打开页面')
  await expect(heading).toBeVisible()
  const finger = await putFinger(page, [10, 500])
  // Sent to the button directly, because a real tap would need a second finger while the first is
  // resting on the edge.
  await page.getByText('再打开一个').dispatchEvent('click')
  await expect(heading).toHaveCount(2)
  await finger.moveTo([300, 500])
  await finger.lift()
  // The count is 2 from the start, so checking it before the movement has ended would prove
  // nothing.
  await comeToRest(page, heading.last())
  await expect(heading).toHaveCount(2)
})

test('a row that is scrolled to the side takes the drag until it is back at its start', async ({ page }) => {
  await open(page, '打开页面')
  const row = page.getByRole('list', { name: '横向列表' })
  await swipe(page, row, -120)
  await expect.poll(() => row.evaluate((element) => element.scrollLeft)).toBeGreaterThan(50)
  // Runs across the row from the left edge. The row uses it up by scrolling back to 0, and the
  // page stays.
  await drag(page, [20, 130], [350, 130])
  await expect(row).toBeVisible()
  await expect.poll(() => row.evaluate((element) => element.scrollLeft)).toBe(0)
  await comeToRest(page, row)
  // The same drag again: with the row at its start, it now moves the page.
  await drag(page, [20, 130], [350, 130])
  await expect(row).toBeHidden()
})

test('a shared picture reaches WeChat within its limits, in its own proportions', async ({ page }) => {
  // Draws a PNG inside the page and returns its base64 part, without the prefix of the data URL,
  // so that the route below can serve it.
  const large = await page.evaluate(() => {
    const canvas = document.createElement('canvas')
    Object.assign(canvas, { width: 2160, height: 1000 })
    return canvas.toDataURL('image/png').split(',')[1] ?? ''
  })
  await page.route('**/logo.svg', (route) =>
    route.fulfill({ contentType: 'image/png', body: Buffer.from(large, 'base64') }),
  )
  // The call to WeChat shows up as a console message whose second argument is the request itself.
  const sent = page.waitForEvent('console', (message) => message.text().includes('WeChat.sharePicture'))
  await open(page, '分享')
  await page.getByText('朋友圈').tap()
  const request = await (await sent).args()[1]?.jsonValue()
  expect(request.scene).toBe('timeline')
  // Decodes the JPEG in the browser to learn its real size. 2160 by 1000 is halved to 1080 by 500,
  // so the proportions hold.
  const size = await page.evaluate(async (picture) => {
    const { width, height } = await createImageBitmap(
      await (await fetch(`data:image/jpeg;base64,${picture}`)).blob(),
    )
    return [width, height]
  }, request.picture)
  expect(size).toEqual([1080, 500])
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('a share sheet that was closed while its picture loads shares nothing', async ({ page }) => {
  const scenes: unknown[] = []
  page.on('console', async (message) => {
    if (!message.text().includes('WeChat.sharePicture')) return
    scenes.push((await message.args()[1]?.jsonValue())?.scene)
  })
  const pictures: Route[] = []
  // Each request is held and stays unanswered until the test lets it continue.
  await page.route('**/logo.svg', (route) => void pictures.push(route))
  const share = async (channel: string) => {
    // Remembers how many were held, so the wait below ends with the request of this very tap.
    const before = pictures.length
    await open(page, '分享')
    await page.getByText(channel).tap()
    await expect.poll(() => pictures.length).toBeGreaterThan(before)
  }
  await share('朋友圈')
  await page.goBack()
  // The picture of the closed sheet arrives now, after the user has left it.
  await pictures.at(-1)?.continue()
  await share('微信好友')
  await pictures.at(-1)?.continue()
  // Waiting for the second share gives the first one time to turn up wrongly; after that the list
  // must hold nothing else.
  await expect.poll(() => scenes).toContain('session')
  expect(scenes).toEqual(['session'])
})

test('without WeChat the text can be copied for other apps; a missing picture leaves the sheet open', async ({
  page,
  context,
}) => {
  // Reading the clipboard back further down needs this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.evaluate(() => Object.assign(window, { phone: { installed: [] } }))
  await open(page, '分享')
  for (const channel of ['微信好友', '朋友圈']) {
    await page.getByText(channel).tap()
    await expect(page.getByText('请先安装微信')).toBeVisible()
    // The notice must vanish before the next channel is tapped, or the old one would pass for the
    // new.
    await expect(page.getByText('请先安装微信')).toBeHidden()
  }
  await page.getByText('新浪微博').tap()
  await expect(page.getByText('复制成功，打开微博APP分享')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('好货分享：https://example.com/s/1')

  await page.route('**/logo.svg', (route) => route.fulfill({ status: 404 }))
  await open(page, '分享')
  await page.getByText('QQ好友').tap()
  await expect(page.getByText('分享失败')).toBeVisible()
  // The sheet stays, so the user can choose another channel after the failure.
  await expect(page.getByRole('dialog')).toBeVisible()
})
