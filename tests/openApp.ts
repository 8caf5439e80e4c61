import type { Page, Route } from '@playwright/test'
import type { PretendedPhone } from '../src/bridge/phonePlugin.ts'

export interface Start {
  /**
   * What the phone has kept from an earlier run. By default the user has agreed to the privacy policy. An
   * `accessToken` of `demo-` and a word is an account of the sandbox with orders, messages and favourites.
   */
  preferences?: Record<string, string>
  /** Replies in place of the sandbox's, by path under `/app-api`: the `data`, or a function that answers. */
  replies?: Record<string, unknown>
  /** What the phone has and answers: see `src/bridge/phonePlugin.ts`. */
  phone?: Partial<PretendedPhone>
  /** A page on top of the index page, such as `/listTb`. */
  address?: string
}

/** The preferences of a user whom no other test has: with orders, messages and favourites, see `Start`. */
export const ownUser = () => ({ agree: 'true', accessToken: `demo-${crypto.randomUUID()}` })

/** Starts the application in a browser that has not seen it before. */
export async function openApp(page: Page, start: Start = {}) {
  const preferences = start.preferences ?? { agree: 'true' }
  await page.addInitScript((entries) => {
    if (sessionStorage.getItem('prepared')) return
    sessionStorage.setItem('prepared', 'yes')
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(`CapacitorStorage.${key}`, value)
  }, preferences)
  await page.addInitScript((phone) => Object.assign(window, { phone }), start.phone)
  for (const [path, reply] of Object.entries(start.replies ?? {})) await answer(page, path, reply)
  await page.goto(start.address ? `/#${start.address}` : '/')
}

export async function answer(page: Page, path: string, reply: unknown) {
  await page.route(
    (url) => url.pathname === `/app-api${path}`,
    (route) =>
      typeof reply === 'function'
        ? (reply as (route: Route) => Promise<void>)(route)
        : route.fulfill({ json: { code: 0, msg: '', data: reply } }),
  )
}
