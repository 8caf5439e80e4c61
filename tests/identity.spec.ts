/*
 * Tests the forms at /leaderApply and /leaderRealnameAuth, which send a name, an identity number
 * and photos. Uploads holds every upload request until a test lets it arrive or fail, so photos
 * can finish in another order than they were chosen. openForm puts that holder among the replies
 * and returns it, choosePhoto and fillIn work the page, and the tests compare the bodies that were
 * sent. An upload's index counts the photos chosen in a test, whatever their place in the form.
 */
import { button, pageOf, toast } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { pullDown } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const record = '/trade/leader/realname-auth/get'
const verify = '/trade/leader/realname-auth/submit'
const apply = '/trade/leader/apply'

/** Uploads in the order in which they were begun; each is answered when the test says so. */
class Uploads {
  private readonly routes: Route[] = []

  /**
   * Kept as an arrow function in a field because it is passed on as a bare handler and must still
   * find the routes of its own object.
   */
  readonly hold = (route: Route) => void this.routes.push(route)

  async arrive(index: number) {
    // The request may still be on its way to the handler. Waiting for a length above the index
    // makes sure the entry exists: index 2 needs three uploads begun.
    await expect.poll(() => this.routes.length).toBeGreaterThan(index)
    // The address carries the index, so a sent body tells which upload it was filled from.
    await this.routes[index]?.fulfill({ json: { code: 0, data: `https://files/${index}` } })
  }

  async fail(index: number) {
    await expect.poll(() => this.routes.length).toBeGreaterThan(index)
    await this.routes[index]?.abort()
  }
}

/**
 * The replies of the caller are spread last, so a test can replace the empty record given here by
 * one of its own.
 */
async function openForm(page: Page, address: string, replies: Record<string, unknown>) {
  const uploads = new Uploads()
  await openApp(page, {
    preferences: ownUser(),
    address,
    replies: { '/infra/file/upload': uploads.hold, [record]: null, ...replies },
  })
  return uploads
}

async function choosePhoto(page: Page, name: string) {
  // The wait begins before the tap, since a chooser that opens before anyone listens would be
  // missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name }).tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
}

async function fillIn(page: Page) {
  // The spaces around the name and after the number must be trimmed by the form; the bodies are
  // compared without them.
  await page.getByRole('textbox', { name: '真实姓名' }).fill(' 王小明 ')
  await page.getByRole('textbox', { name: '身份证号' }).fill('11010519491231002X ')
}

test('what is missing is asked for in turn; the application waits for photos, of which the last chosen counts', async ({
  page,
}) => {
  const logged: string[] = []
  page.on('console', (message) => logged.push(message.text()))
  const sent: unknown[] = []
  const uploads = await openForm(page, '/leaderApply', {
    [apply]: async (route: Route) => {
      sent.push(route.request().postDataJSON())
      // The body is pushed before this check, so the length is 1 for the first application, which
      // is refused, and 2 for the second, which passes.
      await route.fulfill({ json: sent.length === 1 ? { code: 1, msg: '照片不清晰' } : { code: 0 } })
    },
  })
  await button(page, '提交申请').tap()
  await expect(page.getByRole('alert')).toHaveText(['请输入真实姓名', '请输入身份证号'])
  await fillIn(page)
  await button(page, '提交申请').tap()
  await expect(toast(page)).toHaveText('请上传身份证正面照')
  await expect(page.getByRole('alert')).toHaveCount(0)
  await choosePhoto(page, '正面照')
  await button(page, '提交申请').tap()
  await expect(toast(page)).toHaveText('请上传身份证反面照')
  await choosePhoto(page, '反面照')
  await choosePhoto(page, '正面照')
  // Upload 0 is the first front photo, 1 the back and 2 the second front photo. Letting 2 arrive
  // before 0 shows that a late reply for a replaced photo does not win. Upload 1 stays open, so
  // the form has something to wait for when it is submitted.
  await uploads.arrive(2)
  await uploads.arrive(0)

  await button(page, '提交申请').tap()
  await expect(button(page, '提交中...')).toBeDisabled()
  expect(sent).toEqual([])
  await uploads.arrive(1)
  await expect(toast(page)).toHaveText('照片不清晰')
  await button(page, '提交申请').tap()
  await expect(toast(page)).toHaveText('申请提交成功')
  await expect(pageOf(page, '/leaderApply')).toHaveCount(0)
  const identity = { realName: '王小明', idCard: '11010519491231002X' }
  const photos = { idCardFrontUrl: 'https://files/2', idCardBackUrl: 'https://files/1' }
  // Both bodies are equal, so a refusal loses nothing that was filled in or uploaded.
  expect(sent).toEqual(Array(2).fill({ ...identity, ...photos }))
  // Neither the personal data nor the addresses of the photos may show up in the console.
  expect(logged.join()).not.toMatch(/王小明|11010519491231002X|https:\/\/files/)
})

/** Fills in all but the photos. */
async function beginApplication(page: Page) {
  const sent: unknown[] = []
  const uploads = await openForm(page, '/leaderApply', {
    [apply]: (route: Route) => {
      sent.push(route.request().postDataJSON())
      return route.fulfill({ json: { code: 0 } })
    },
  })
  await fillIn(page)
  return { sent, uploads }
}

test('a photo that fails while the form waits for it is not left out unasked', async ({ page }) => {
  const { sent, uploads } = await beginApplication(page)
  for (const [index, name] of ['正面照', '反面照', '手持照'].entries()) {
    await choosePhoto(page, name)
    // Uploads 0 and 1 arrive at once; 2 is left open, so that it can fail after the form has been
    // submitted.
    if (index < 2) await uploads.arrive(index)
  }
  await button(page, '提交申请').tap()
  await uploads.fail(2)
  await expect(toast(page)).toHaveText('上传失败')
  await expect(button(page, '提交申请')).toBeEnabled()
  expect(sent).toEqual([])
  await choosePhoto(page, '手持照')
  await uploads.arrive(3)
  await button(page, '提交申请').tap()
  await expect(toast(page)).toHaveText('申请提交成功')
  expect(sent).toEqual([expect.objectContaining({ idCardHandUrl: 'https://files/3' })])
})

test('the form is not sent with a photo that is still on its way when a later one for its place fails', async ({
  page,
}) => {
  const { sent, uploads } = await beginApplication(page)
  await choosePhoto(page, '反面照')
  await uploads.arrive(0)
  await choosePhoto(page, '正面照')
  await button(page, '提交申请').tap()
  // This is upload 2, chosen while the submitted form still waits for upload 1 of the same place.
  // When 2 fails, the form must go on waiting for 1 and then send that one, not an application
  // without a front photo.
  await choosePhoto(page, '正面照')
  await uploads.fail(2)
  await expect(toast(page)).toHaveText('上传失败')
  await uploads.arrive(1)
  await expect(toast(page)).toHaveText('申请提交成功')
  expect(sent).toEqual([expect.objectContaining({ idCardFrontUrl: 'https://files/1' })])
})

test('a verification that was refused is repeated and passes', async ({ page }) => {
  let tries = 0
  const uploads = await openForm(page, '/leaderRealnameAuth', {
    [record]: { id: 5, status: 2, auditReason: '照片反光' },
    [verify]: async (route: Route) => {
      tries++
      // A refusal without a message makes the form show its own text.
      if (tries === 1) return route.fulfill({ json: { code: 1 } })
      // The new record is in place before the submission is answered, so that a page which loads
      // it on success does not get the refused one again. By what the page shows, status 0 is
      // waiting, 1 passed and 2 refused.
      await answer(page, record, { id: 6, status: 0 })
      await route.fulfill({ json: { code: 0 } })
    },
  })
  await expect(page.getByText('拒绝原因：照片反光')).toBeVisible()
  await button(page, '重新认证').tap()
  await fillIn(page)
  for (const [index, name] of ['正面照', '反面照'].entries()) {
    await choosePhoto(page, name)
    await uploads.arrive(index)
  }
  await button(page, '提交认证').tap()
  await expect(toast(page)).toHaveText('认证失败')
  // The form fades out for so long that whatever else it shows meanwhile is found.
  await page.addStyleTag({ content: '* { animation-duration: 5s !important }' })
  await button(page, '提交认证').tap()
  await expect(toast(page)).toHaveText('认证提交成功')
  await expect(page.getByText('请耐心等待管理员审核')).toBeVisible()
  await answer(page, record, { id: 6, status: 1 })
  await pullDown(page)
  await expect(page.getByText('认证通过')).toBeVisible()
})

test('a verification that cannot be loaded is not a missing one', async ({ page }) => {
  await openForm(page, '/leaderRealnameAuth', { [record]: noAnswer })
  await expect(button(page, /点击重试/)).toBeVisible()
  await expect(button(page, '提交认证')).toHaveCount(0)
  // A null record is an answer and brings up the form, while the failed request before it must
  // offer only a retry.
  await answer(page, record, null)
  await button(page, /点击重试/).tap()
  await expect(button(page, '提交认证')).toBeVisible()
})
