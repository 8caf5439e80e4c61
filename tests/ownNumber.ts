import { openApp } from './openApp.ts'
import type { Locator, Page } from './test.ts'
import { newMobile } from './watchPuzzles.ts'

// The login with the phone's own number, which leaves the page open that has led to it.

const callFrom = (page: Page, call: string) =>
  page.waitForEvent('console', (message) => message.text().includes(call))

/** Opens a page as a guest whose phone knows its number. */
export async function openAsGuest(page: Page, address: string) {
  const ready = { code: 2000 }
  const isPrepared = callFrom(page, 'Push.setup')
  await openApp(page, {
    phone: { answers: { 'OneClickLogin.init': ready, 'OneClickLogin.getPhoneInfo': ready } },
    address,
  })
  await isPrepared
}

/** Logs in as somebody new on the carrier's page, to which a tap leads. */
export async function logInFrom(page: Page, way: Locator) {
  const isOpen = callFrom(page, 'openLoginAuth')
  await way.tap()
  await isOpen
  await page.evaluate((token) => {
    const detail = { code: 1000, token }
    dispatchEvent(new CustomEvent('OneClickLogin.loginResult', { detail }))
  }, newMobile())
}
