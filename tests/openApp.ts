import type { PretendedPhone } from '../src/bridge/phonePlugin.ts'
import { expect, historyHasFollowed, type Page, type Route } from './test.ts'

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
  /** A page on top of the index page, such as `/listTb`. The index page then is empty, see `tabs`. */
  address?: string
  /** The tabs, the home page and "我的" are those of the server, also with an `address`. */
  tabs?: 'real'
  /** The ring over the start picture counts its second by the clock that the test sets, instead of being tapped at once. */
  ring?: 'counts'
  /** Taps follow each other as fast as the test has them, instead of a second apart. */
  taps?: 'quick'
  /** The code of pages that are probably opened next is fetched, too. */
  preloads?: boolean
}

/** What the phone has kept of the last run: one tab with nothing in it. */
const emptyIndexPage = JSON.stringify({
  property: { tabBar: { items: [{ url: '/blankPage', text: '空白' }] } },
  home: {},
})

/** The preferences of a user whom no other test has: with orders, messages and favourites, see `Start`. */
export const ownUser = () => ({ agree: 'true', accessToken: `demo-${crypto.randomUUID()}` })

export type User = ReturnType<typeof ownUser>

/** The preferences of somebody who has just registered: nothing has happened in their account yet. */
export async function newUser(page: Page): Promise<User> {
  const token = `139${String(Math.random()).slice(2, 10)}`
  const reply = await page.request.post('/app-api/member/auth/shanyan-login', { data: { token } })
  return { agree: 'true', accessToken: (await reply.json()).data.accessToken }
}

/** Asks the sandbox as this user, without the application. */
export async function askAs(page: Page, { accessToken }: User, path: string) {
  const headers = { authorization: `Bearer ${accessToken}` }
  return (await (await page.request.get(`/app-api${path}`, { headers })).json()).data
}

/** Starts the application in a browser that has not seen it before. */
export async function openApp(page: Page, start: Start = {}) {
  const isIndexPageEmpty = start.address && start.tabs !== 'real'
  const preferences = {
    ...(isIndexPageEmpty && { mainTemplate: emptyIndexPage }),
    ...(start.preferences ?? { agree: 'true' }),
  }
  await page.addInitScript((entries) => {
    if (sessionStorage.getItem('prepared')) return
    sessionStorage.setItem('prepared', 'yes')
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(`CapacitorStorage.${key}`, value)
  }, preferences)
  await page.addInitScript((phone) => Object.assign(window, { phone }), start.phone)
  await page.addInitScript(start.ring === 'counts' ? putTasksOnTimers : tapRing)
  await page.addInitScript(lookBeforeTapping)
  if (start.taps !== 'quick') await page.addInitScript(tapAtLeisure)
  if (!start.preloads) await page.addInitScript(skipPreloads)
  for (const [path, reply] of Object.entries(start.replies ?? {})) await answer(page, path, reply)
  await page.goto(start.address ? `/#${start.address}` : '/')
}

/** Starts the application again. The browser drops a reload that meets its way back from a closed page or dialog. */
export const restart = (page: Page) => expect(() => page.reload()).toPass()

/** Types an address while the application runs. */
export async function openAddress(page: Page, address: string) {
  await page.waitForFunction(historyHasFollowed)
  // The address follows the history a task later.
  await page.evaluate((hash) => void setTimeout(() => location.assign(hash)), `#${address}`)
}

/**
 * Tells the application that the network has returned. An interruption of the browser's own would also cut off
 * code on its way, which a phone has with it.
 */
export const reconnect = (page: Page) => page.evaluate(() => dispatchEvent(new Event('online')))

/** Runs in the page: skips the second of the start picture. */
function tapRing() {
  new MutationObserver((_changes, observer) => {
    const ring = document.querySelector<HTMLElement>('[aria-label="跳过"]')
    if (!ring) return
    observer.disconnect()
    ring.click()
  }).observe(document, { childList: true, subtree: true })
}

/** Runs in the page: the clock of a test moves timers only. */
function putTasksOnTimers() {
  scheduler.postTask = (run, { delay } = {}) =>
    new Promise((resolve) => setTimeout(() => resolve(run()), delay))
}

/** Runs in the page: it never gets to the work that can wait for ever. */
function skipPreloads() {
  const wait = window.requestIdleCallback
  window.requestIdleCallback = (run, options) => (options?.timeout ? wait(run, options) : 0)
}

/** Runs in the page: to the application, what a tap meets has been there for long. */
export function lookBeforeTapping() {
  const isTapping = () => window.event?.type === 'pointerdown'
  const look = () => {
    // A test may put another clock in its place.
    const clock = performance
    const { now } = clock
    if (now.name === 'laterInTaps') return
    clock.now = function laterInTaps() {
      return now.call(clock) + (isTapping() ? 1e6 : 0)
    }
  }
  addEventListener('pointerdown', look, true)
}

/**
 * Runs in the page: to the application a second lies between two taps. No user has looked at what a tap has brought
 * and taps again as fast as a test does, so these would pass for double taps.
 */
export function tapAtLeisure() {
  let taps = 0
  const setTime = (event: Event) => Object.defineProperty(event, 'timeStamp', { value: ++taps * 1000 })
  addEventListener('pointerdown', setTime, true)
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
