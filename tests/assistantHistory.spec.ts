/*
 * Drives the assistant's chat history in a browser: searching for and opening an old conversation,
 * deleting the open one, reopening one while its messages cannot be fetched, and rating an answer
 * again after a refusal. The history is reached through small locator helpers, and `row` looks
 * only inside `panel`. Server trouble is staged by registering a reply before the tap that causes
 * the request, and `refuseOnce` gives way to the ordinary reply after its first use.
 */
import { ask, openAssistant, talk } from './assistant.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { heldReply, noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const paths = {
  list: '/ai/app/chat/conversation/list',
  delete: '/ai/app/chat/conversation/delete',
  kept: '/ai/app/chat/message/list',
  rate: '/ai/app/message/feedback',
}

const address = '/aiAssistantPage'
const panel = (page: Page) => page.getByRole('dialog', { name: '历史会话' })
const row = (page: Page, name: string) => panel(page).getByRole('button', { name, exact: true })
const openHistory = (page: Page) => page.getByRole('button', { name: '历史会话' }).tap()

/** The server refuses the first time. */
function refuseOnce(page: Page, path: string) {
  // The array holds a single refusal and belongs to this one call. The first request pops it and
  // gets code 1; the second pops `undefined` and falls back to whatever would have answered
  // without this handler.
  const refusals = [{ code: 1, msg: '请稍后再试', data: null }]
  return answer(page, path, (route: Route) => {
    const json = refusals.pop()
    return json ? route.fulfill({ json }) : route.fallback()
  })
}

test('an old conversation is searched for on all pages and opened', async ({ page }) => {
  const { release, reply } = heldReply((route) => route.fallback())
  await openApp(page, { preferences: ownUser(), address })
  await expect(talk(page)).toContainText('为您比较了淘宝、京东和拼多多的保温杯')
  // Page 2 of the list is held back before the history opens, so the first page can be searched
  // while the rest is still on its way.
  await page.route(/conversation\/list\?pageNo=2/, reply)
  await openHistory(page)
  await expect(panel(page)).toContainText('每日坚果')
  const search = panel(page).getByRole('textbox')
  await search.fill('airpods')
  await expect(row(page, 'AirPods')).toBeVisible()
  await search.fill('没有聊过的')
  // Waiting for the row to vanish proves that the list has reacted to the new text. Without it,
  // the next check could pass on the results of the previous search.
  await expect(row(page, 'AirPods')).toHaveCount(0)
  // As long as a page is outstanding, the panel must not claim that nothing matches; only after
  // `release()` may it say so.
  await expect(panel(page)).not.toContainText('未找到匹配会话')
  release()
  await expect(panel(page)).toContainText('未找到匹配会话')
  await search.fill('猫粮')
  await row(page, '猫粮').tap()
  await expect(panel(page)).toHaveCount(0)
  await expect(talk(page)).toContainText('为您比较了淘宝、京东和拼多多的猫粮')
  await expect(talk(page)).not.toContainText('保温杯')
})

test('after the open conversation is deleted the next question begins a new one', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address })
  await expect(talk(page)).toContainText('保温杯')
  await refuseOnce(page, paths.delete)
  await openHistory(page)
  // A locator is resolved anew on every tap. The refused deletion leaves the list as it was, so
  // the second tap meets the same conversation again.
  const latest = panel(page).getByRole('button', { name: /^删除/ }).first()
  await latest.tap()
  await expect(page.getByText('删除失败：请稍后再试')).toBeVisible()
  await expect(panel(page)).toContainText('妈妈')
  await latest.tap()
  await expect(panel(page)).not.toContainText('妈妈')
  await panel(page).getByRole('button', { name: '关闭' }).tap()
  await expect(page.getByText('你的省钱管家')).toBeVisible()
  await ask(page, '你好')
  // The pattern is anchored at the start, so nothing of the deleted conversation may stand before
  // the new question.
  await expect(talk(page)).toHaveText(/^你好您好，我在呢/)
  await openHistory(page)
  await expect(panel(page).getByRole('region', { name: '今天' })).toContainText('你好')
  await expect(panel(page)).toContainText(/你好.*每日坚果/)
})

test('what has arrived is there when its conversation is opened again, whatever the server says', async ({
  page,
}) => {
  await openAssistant(page)
  await ask(page, '跑鞋')
  await expect(talk(page)).toContainText('约返')
  // Taken only once '约返' has arrived, and later compared with `useInnerText`, because the default
  // comparison reads `textContent`, which can differ in whitespace and hidden text.
  const whole = await talk(page).innerText()
  await openHistory(page)
  await panel(page).getByRole('button', { name: '新建会话' }).tap()
  await expect(page.getByText('你的省钱管家')).toBeVisible()

  // From here on the stored messages get no answer, so the reopened talk can only match from what
  // the page already holds. '每日坚果' was not opened before in this test and therefore ends at the
  // retry button.
  await answer(page, paths.kept, noAnswer)
  await openHistory(page)
  await row(page, '跑鞋').first().tap()
  await expect(talk(page)).toHaveText(whole, { useInnerText: true })
  await openHistory(page)
  await row(page, '每日坚果').tap()
  const retry = page.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  // The routes go before the retry is tapped, otherwise it would run into the same failure.
  await page.unrouteAll()
  await retry.tap()
  await expect(talk(page)).toContainText('每日坚果')
})

test('a rating that was refused can be given again', async ({ page }) => {
  await openAssistant(page)
  await refuseOnce(page, paths.rate)
  await ask(page, '你好')
  await talk(page).getByRole('button', { name: '不满意' }).tap()
  await expect(page.getByText('反馈提交失败：请稍后再试')).toBeVisible()
  // The wait starts before the tap, so that a quick response is not missed.
  const rated = page.waitForResponse(`**${paths.rate}?*`)
  // `exact` is needed because '不满意' contains '满意'. The last check leaves it out on purpose of the
  // match: it then covers both buttons, and neither may remain.
  await talk(page).getByRole('button', { name: '满意', exact: true }).tap()
  await expect(talk(page)).toContainText('感谢反馈')
  expect((await rated).url()).toContain('feedback=like')
  await expect(talk(page).getByRole('button', { name: '满意' })).toHaveCount(0)
})
