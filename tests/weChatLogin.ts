import type { Page } from './test.ts'

async function tapLogin(page: Page) {
  await page.getByRole('button', { name: '微信登录' }).tap()
  await page.getByRole('button', { name: '同意', exact: true }).tap()
}

/** Opens WeChat, by default to log in. Returns the state that WeChat's answer has to bring back. */
export async function askWeChat(page: Page, open = tapLogin): Promise<string> {
  await page.evaluate(() => {
    Object.assign(window, { phone: { answers: { 'WeChat.sendAuth': { value: true } } } })
  })
  const request = page.waitForEvent('console', (message) => message.text().includes('WeChat.sendAuth'))
  await open(page)
  const { state } = (await (await request).args()[1]?.jsonValue()) ?? {}
  return state
}

/** Comes back from WeChat, which has an account of its own for each code. */
export async function returnFromWeChat(page: Page, code: string, state: string) {
  const detail = { type: 'auth', errCode: 0, code, state }
  await page.evaluate((init) => dispatchEvent(new CustomEvent('WeChat.response', init)), { detail })
}

/** Logs in with WeChat: as somebody new, unless `code` is that of a known account. */
export async function logInWithWeChat(page: Page, code: string = crypto.randomUUID()) {
  await returnFromWeChat(page, code, await askWeChat(page))
}
