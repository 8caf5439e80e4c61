import type { Page } from './test.ts'

/** Lets an open page use the clipboard. The application looks there for goods, so an earlier test's text goes. */
export async function allowClipboard(page: Page) {
  await page.context().grantPermissions(['clipboard-write'])
  await page.evaluate(() => navigator.clipboard.writeText(''))
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
}

export const copiedText = (page: Page) => page.evaluate(() => navigator.clipboard.readText())
