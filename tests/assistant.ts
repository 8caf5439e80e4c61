import { openApp, ownUser, type Start } from './openApp.ts'
import { expect, type Page } from './test.ts'

/** Opens the assistant as if the user had not talked with it yet. */
export async function openAssistant(page: Page, start: Start = {}) {
  const nothing = { code: 0, msg: '', data: { list: [], total: 0 } }
  await page.route('**/conversation/list?*', (route) => route.fulfill({ json: nothing }), { times: 1 })
  await openApp(page, { preferences: ownUser(), address: '/aiAssistantPage', ...start })
  await expect(page.getByText('你的省钱管家')).toBeVisible()
}

export const field = (page: Page) => page.getByRole('textbox', { name: '问题' })
export const talk = (page: Page) => page.getByRole('log')

export async function ask(page: Page, question: string) {
  await field(page).fill(question)
  await page.getByRole('button', { name: '发送' }).tap()
  await expect(field(page)).toHaveValue('')
}

/** An answer that comes whole, as events of a stream. What is no text comes beside it, such as goods. */
export const stream = (...parts: (string | object)[]) => ({
  contentType: 'text/event-stream',
  body: parts
    .map((part) => (typeof part === 'string' ? { content: part } : part))
    .map((receive) => `data:${JSON.stringify({ code: 0, data: { receive } })}\n\n`)
    .join(''),
})
