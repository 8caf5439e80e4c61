/*
 * Changes the assistant's preferences through their sheets and checks the effect in three places:
 * the bodies of the PUT requests, the labels on the preferences page, and the next question in the
 * chat. The second test replaces the preference endpoint with two sets of replies and switches
 * between them while the page is open, to show what stays visible when loading or saving fails.
 */
import { ask, openAssistant, talk } from './assistant.ts'
import { button, tapBack } from './locators.ts'
import { answer } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const path = '/ai/app/preference'

const sheet = (page: Page) => page.getByRole('dialog')
const openPreferences = (page: Page) => button(page, '偏好设置').tap()

test('what is chosen counts from the next question on, and the next time', async ({ page }) => {
  await openAssistant(page)
  const changes: unknown[] = []
  // Listens before the preferences open and keeps the body of each PUT in order, whatever its
  // path. Other methods are skipped by the `&&`.
  page.on('request', (request) => request.method() === 'PUT' && changes.push(request.postDataJSON()))
  await openPreferences(page)

  await button(page, '你的称呼 请输入').tap()
  // A name of blanks closes the sheet but changes nothing: the label still reads '请输入', and the
  // list of changes below has no entry for it.
  await sheet(page).getByRole('textbox').fill('  ')
  await button(page, '保存').tap()
  await expect(sheet(page)).toHaveCount(0)
  await button(page, '你的称呼 请输入').tap()
  // Ten characters are typed and eight are kept, both in the label and in the request:
  // '一二三四五六七八九十' becomes '一二三四五六七八'.
  await sheet(page).getByRole('textbox').pressSequentially('一二三四五六七八九十')
  await button(page, '保存').tap()
  await expect(button(page, '你的称呼 一二三四五六七八')).toBeVisible()

  await button(page, /管家的称呼/).tap()
  await button(page, '阿福').tap()
  // Tapping a suggestion fills the field; the name is saved by the tap on '保存' that follows.
  await expect(sheet(page).getByRole('textbox')).toHaveValue('阿福')
  await button(page, '保存').tap()
  await expect(button(page, '管家的称呼 阿福')).toBeVisible()

  await button(page, '管家人设 幽默毒舌').tap()
  await sheet(page).getByRole('radio', { name: '理性中立' }).check()
  await button(page, '确认').tap()
  await expect(button(page, '管家人设 理性中立')).toBeVisible()

  await page.getByRole('switch').tap()
  await expect(page.getByRole('switch', { checked: true })).toBeVisible()
  // The whole list is compared, so each change must send its own field alone, once, and in this
  // order.
  expect(changes).toEqual([
    { userNickname: '一二三四五六七八' },
    { butlerName: '阿福' },
    { persona: 'rational' },
    { memoryEnabled: true },
  ])

  await tapBack(page)
  await expect(page.getByText('我是阿福，')).toBeVisible()
  // The request is awaited from before the question is asked. With memory switched on above, it
  // has to carry `useContext: true`.
  const question = page.waitForRequest('**/send-stream')
  await ask(page, '你好')
  expect((await question).postDataJSON()).toMatchObject({ useContext: true })
  await expect(talk(page)).toContainText('我在呢')
  // Reloading discards the state in the page's memory, so the name has to come back from somewhere
  // that outlives it.
  await page.reload()
  await openPreferences(page)
  await expect(button(page, '管家的称呼 阿福')).toBeVisible()
})

test('preferences that are not known are loaded again, and what is refused stays as it was', async ({
  page,
}) => {
  const answers = {
    lost: noAnswer,
    // A GET returns known preferences. Any other method gets code 0 with `data: false`, so the
    // refusal shows in the data and not in the code.
    kept: (route: Route) =>
      route.request().method() === 'GET'
        ? route.fulfill({ json: { code: 0, data: { butlerName: '老张', memoryEnabled: true } } })
        : route.fulfill({ json: { code: 0, msg: '今天不能再改了', data: false } }),
  }
  // The route reads `now` on each request, so an assignment changes the replies without
  // registering anything again.
  let now: keyof typeof answers = 'lost'
  await openAssistant(page, { replies: { [path]: (route: Route) => answers[now](route) } })
  await openPreferences(page)
  const retry = button(page, '网络异常 点击重试')
  await expect(retry).toBeVisible()
  await expect(button(page, /管家的称呼/)).toHaveCount(0)
  now = 'kept'
  await retry.tap()
  await expect(button(page, '管家的称呼 老张')).toBeVisible()
  await page.getByRole('switch').tap()
  await expect(page.getByText('今天不能再改了')).toBeVisible()
  // Checked after the message has appeared, when the refused change has been dealt with; the
  // switch must still be on, as loaded.
  await expect(page.getByRole('switch', { checked: true })).toBeVisible()

  // What is known stays when it can't be loaded anew.
  now = 'lost'
  // The personas fail as well, so their sheet offers a retry while the page behind it keeps the
  // name '老张'.
  await answer(page, '/ai/app/personas', noAnswer)
  await tapBack(page)
  await openPreferences(page)
  await button(page, /管家人设/).tap()
  await expect(sheet(page)).toContainText('点击重试')
  await button(page, '取消').tap()
  await expect(button(page, '管家的称呼 老张')).toBeVisible()
})
