/*
 * Drives the message centre in a browser and checks its categories with their latest message and
 * unread count, the messages in them, and the hint about notifications. openMessages starts the
 * application there as a user of the test's own, so what one test marks as read can't change the
 * counts of another. Replies set before or during a test stand for a server that is slow, empty or
 * out of reach.
 */
import { answer, openApp, ownUser, restart } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { pullDownInVain } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const messages = '/system/notify-message/app-my-page'

function openMessages(page: Page, more = {}) {
  return openApp(page, {
    preferences: ownUser(),
    address: '/messageCenter',
    ...more,
  })
}

const category = (page: Page, name: string) => page.getByRole('button', { name })
const unread = (page: Page) => page.getByRole('img', { name: '未读' })

test('categories show before their latest messages, and whether these could be loaded', async ({ page }) => {
  const held = Promise.withResolvers<void>()
  await openMessages(page, {
    replies: {
      // One path serves several categories, told apart by templateType: 1 is cut off, 3 waits for
      // held, 4 is empty. A total of 100 is shown as 99+.
      [messages]: async (route: Route) => {
        const { searchParams } = new URL(route.request().url())
        const type = searchParams.get('templateType')
        if (type === '1') return route.abort()
        if (type === '3') await held.promise
        const list = type === '4' ? [] : [{ id: 7, templateContent: '返利已解锁' }]
        await route.fulfill({ json: { code: 0, data: { list, total: type === '4' ? 0 : 100 } } })
      },
    },
  })
  await expect(category(page, '平台公告')).toContainText('网络异常')
  await expect(category(page, '订单消息')).toHaveText('订单消息暂无消息')
  await expect(category(page, '收益提醒')).toHaveText('收益提醒')
  held.resolve()
  await expect(category(page, '收益提醒')).toHaveText('收益提醒返利已解锁99+')
})

test('a message is unread until it has been opened, also after a reload', async ({ page }) => {
  await openMessages(page)
  await expect(category(page, '订单消息')).toContainText('2')
  await category(page, '订单消息').tap()
  await expect(unread(page)).toHaveCount(2)
  await page
    .getByRole('button', { name: /顺丰速运/ })
    .first()
    .tap()
  await expect(page.getByRole('article')).toContainText('请保持电话畅通')
  await page.getByRole('button', { name: '关闭' }).tap()
  await expect(unread(page)).toHaveCount(1)
  await page.goBack()
  // The unread count is the last text of the button, so the pattern looks at its end; a digit
  // within the message wouldn't do.
  await expect(category(page, '订单消息')).toHaveText(/1$/)
  await restart(page)
  await category(page, '订单消息').tap()
  await expect(unread(page)).toHaveCount(1)
})

test("what could not be marked as read stays unread, and a list that can't be loaded again stays", async ({
  page,
}) => {
  await openMessages(page, { replies: { '/system/notify-message/app-update-read': noAnswer } })
  await category(page, '平台公告').tap()
  await page
    .getByRole('button', { name: /节假日期间/ })
    .first()
    .tap()
  await page.getByRole('button', { name: '关闭' }).tap()
  await expect(unread(page)).toHaveCount(1)
  // The list has been loaded before this, so just the reload by the pull fails, and the messages
  // already there have to survive it.
  await answer(page, messages, noAnswer)
  await pullDownInVain(page)
  await expect(page.getByText('刷新失败')).not.toBeInViewport()
  await expect(unread(page)).toHaveCount(1)
  await page.goBack()
  await expect(category(page, '平台公告')).toContainText('节假日期间')
})

test('the hint at notifications goes once the phone allows them', async ({ page }) => {
  await openMessages(page, { phone: { answers: { 'Push.areNotificationsEnabled': { value: false } } } })
  const hint = page.getByText('打开通知权限，不错过任何消息提醒~')
  await expect(hint).toBeVisible()
  await page.getByRole('button', { name: '关闭提示' }).tap()
  await expect(hint).toBeHidden()
  await page.getByRole('button', { name: '提醒设置' }).tap()
  await expect(hint).toBeVisible()
  // Takes the prepared refusal away, then fires the event that a return from the phone's settings
  // would bring, as a cue to ask again.
  await page.evaluate(() => {
    Object.assign(window, { phone: {} })
    document.dispatchEvent(new Event('visibilitychange'))
  })
  await expect(hint).toBeHidden()
})
