/*
 * These tests fill in the feedback form, send it and let the server refuse or delay it.
 * `addPicture` goes through the file chooser as a user would. Each upload in the first test gets a
 * numbered address, so the addresses in the sent feedback tell which pictures were kept, and in
 * which order.
 */
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

async function addPicture(page: Page) {
  // Waiting starts before the tap, or the event could be missed, and is awaited only after it, as
  // the tap is what causes it.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: '上传截图' }).tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
}

test('feedback with pictures is sent once, and again after a refusal', async ({ page }) => {
  const sent: unknown[] = []
  const held = Promise.withResolvers<void>()
  let uploads = 0
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/feedback',
    replies: {
      '/infra/file/upload': (route: Route) =>
        route.fulfill({ json: { code: 0, data: `https://files/${++uploads}` } }),
      '/taokemember/user-feedback/create': async (route: Route) => {
        sent.push(route.request().postDataJSON())
        // The first feedback is refused at once. The next one waits for `held`, which keeps 提交中...
        // on the screen and gives the double click time to send twice if it could.
        if (sent.length === 1) return route.fulfill({ json: { code: 1, msg: '操作太频繁' } })
        await held.promise
        await route.fulfill({ json: { code: 0 } })
      },
    },
  })
  const submit = page.getByRole('button', { name: '提交反馈' })
  await page.getByRole('radio', { name: '提现问题' }).tap()
  // Five spaces and three characters make eight, yet the button stays disabled, so spaces do not
  // help to reach the minimum.
  await page.getByRole('textbox').fill('     到不了')
  await expect(submit).toBeDisabled()
  await page.getByRole('textbox').fill(' 提现三天没到账 ')
  // The counter includes the spaces, 1 + 7 + 1 = 9, although the text is sent without them.
  await expect(page.getByText('9/400')).toBeVisible()
  const pictures = page.getByRole('img', { name: '已选的图片' })
  for (const count of [1, 2, 3, 4]) {
    await addPicture(page)
    // Waiting for each picture keeps the numbers of the uploads in the order of the pictures.
    await expect(pictures).toHaveCount(count)
  }
  await expect(page.getByRole('button', { name: '上传截图' })).toHaveCount(0)
  await page.getByRole('button', { name: '删除图片' }).nth(1).tap()
  await expect(pictures).toHaveCount(3)

  await submit.tap()
  await expect(page.getByText('操作太频繁')).toBeVisible()
  await expect(pictures).toHaveCount(3)
  await submit.dblclick()
  await expect(page.getByText('提交中...')).toBeVisible()
  held.resolve()
  await expect(page.getByText('反馈成功，感谢您的意见')).toBeVisible()
  await expect(pageOf(page, '/feedback')).toHaveCount(0)
  const imageUrls = ['https://files/1', 'https://files/3', 'https://files/4']
  // Two in all: the refused feedback and a single one from the double click, both with the same
  // content.
  expect(sent).toEqual(Array(2).fill({ content: '提现三天没到账', type: '提现问题', imageUrls }))
})

test('a picture that is added after the session has ended leads to the login', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/feedback',
    replies: { '/infra/file/upload': refuseToken },
  })
  await page.getByRole('textbox').fill('提现三天没到账')
  await answer(page, '/tk/user/get', refuseToken)
  await addPicture(page)
  await expect(loginPage(page)).toBeVisible()
  // The login takes the place of the message about a failed upload.
  await expect(page.getByText('上传失败')).toHaveCount(0)
})
