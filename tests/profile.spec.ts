/*
 * Changes the picture and the nickname on the page at /personalPage, binds an inviter, and checks
 * what shows when a reply gets lost or refuses the change. openProfile starts each test. The
 * picture tests then go through choosePicture and cut in this order, because the ratio is picked
 * for a file that has already been chosen. Failing replies are put in place after the page has
 * opened, so that opening itself succeeds.
 */
import { answer, openApp, ownUser, restart } from './openApp.ts'
import { loseReply, noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

async function openProfile(page: Page) {
  await openApp(page, {
    preferences: ownUser(),
    address: '/personalPage',
  })
  await expect(page.getByRole('button', { name: '昵称' })).toContainText('南风')
}

const row = (page: Page, name: string) => page.getByRole('button', { name })
const avatar = (page: Page) => row(page, '头像').locator('img')

async function choosePicture(page: Page) {
  await row(page, '头像').tap()
  // The wait for the chooser starts before the tap that opens it, since an event that comes
  // earlier than its listener is lost. It is awaited only after the tap; awaited here, it would
  // block that tap.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: '相册' }).tap()
  await (await chooser).setFiles({ name: '我.png', mimeType: 'image/png', buffer: await drawPicture(page) })
}

/** Twice as wide as high. */
async function drawPicture(page: Page) {
  const bytes = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(600, 300)
    canvas.getContext('2d')?.fillRect(0, 0, 300, 300)
    // Only serialisable values can leave the browser, so the bytes cross as a plain array of
    // numbers.
    return Array.from(new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer()))
  })
  return Buffer.from(bytes)
}

async function cut(page: Page, ratio: string) {
  await page.getByRole('button', { name: ratio }).tap()
  // Without this wait, the picture could be finished with the ratio that was set before.
  await expect(page.getByRole('button', { name: ratio })).toHaveAttribute('aria-pressed', 'true')
  await page.getByRole('button', { name: '完成' }).tap()
}

async function enter(page: Page, name: string, hint: string, text: string) {
  await row(page, name).tap()
  await page.getByLabel(hint).fill(text)
  await page.getByRole('button', { name: '保存' }).tap()
  await expect(page.getByText('修改成功')).toBeVisible()
}

test('a new picture and a new name are still there after a restart', async ({ page }) => {
  await openProfile(page)
  const former = await avatar(page).getAttribute('src')
  await choosePicture(page)
  await cut(page, '4:3')
  await expect(avatar(page)).not.toHaveAttribute('src', former ?? '')
  await enter(page, '昵称', '请输入昵称（最多8字）', '北岸')
  await expect(row(page, '昵称')).toContainText('北岸')
  const chosen = await avatar(page).getAttribute('src')

  await restart(page)
  await expect(row(page, '昵称')).toContainText('北岸')
  await expect(avatar(page)).toHaveAttribute('src', chosen ?? '')
  // Cutting 600 x 300 to 4:3 keeps the height and leaves 300 * 4 / 3 = 400 in width. The size is
  // polled because naturalWidth stays 0 until the image has loaded.
  const size = () =>
    avatar(page).evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight])
  await expect.poll(size).toEqual([400, 300])
})

test('an inviter shows also when all replies about the binding got lost', async ({ page }) => {
  await openProfile(page)
  await answer(page, '/tk/user/update', loseReply)
  await row(page, '邀请码绑定').tap()
  // Added last, this handler goes first, but for one request only; later requests to the path fall
  // through to the earlier handlers.
  await page.route('**/tk/user/code', noAnswer, { times: 1 })
  await page.getByRole('textbox').fill('13800138000')
  await page.getByRole('button', { name: '提交' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await page.goBack()
  await expect(row(page, '邀请码绑定')).toContainText('已绑定')
})

test('a user whose session is over sees why a name is not saved', async ({ page }) => {
  await openProfile(page)
  await answer(page, '/member/user/update', (route: Route) =>
    route.fulfill({ json: { code: 401, msg: '账号未登录' } }),
  )
  await row(page, '昵称').tap()
  await page.getByRole('textbox').fill('北岸')
  await page.getByRole('button', { name: '保存' }).tap()
  await expect(page.getByText('请先登录')).toBeVisible()
})

test('a refused picture leaves the former one', async ({ page }) => {
  await openProfile(page)
  const former = await avatar(page).getAttribute('src')
  await answer(page, '/member/user/update', (route: Route) =>
    route.fulfill({ json: { code: 1, msg: '图片违规' } }),
  )
  await choosePicture(page)
  await cut(page, '1:1')
  await expect(page.getByText('修改失败')).toBeVisible()
  await expect(avatar(page)).toHaveAttribute('src', former ?? '')
})
