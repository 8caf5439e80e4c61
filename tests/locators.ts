import type { Locator, Page } from './test.ts'

/** The open page of this name, or several of them. */
export const pageOf = (page: Page, route: string | undefined) => page.locator(`[data-route="${route}"]`)

/** All open pages, the one in sight last. */
export const openPages = (page: Page) => page.locator('[data-route]')

/** The page in sight. */
export const topPage = (page: Page) => openPages(page).last()

/** Goods of an outside platform, whichever it is. */
export const goodsPage = (page: Page) => page.locator('[data-route^="/detail"]')

/** Any of the pages with which a login begins. */
export const loginPage = (page: Page) => page.locator('[data-route^="/login"]')

/** A button by its whole name, or by a part of it as a pattern. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true })

/** Taps the arrow back of the page in sight. */
export const tapBack = (page: Page) => button(page, '返回').last().tap()

export const toast = (page: Page) => page.getByRole('status').locator('p').last()

/** The question to whoever has had no reply the last time that they have spent something. */
export const spentBefore = (page: Page) => page.getByRole('dialog').filter({ hasText: '可能已经成功' })
