import type { Locator, Page } from '@playwright/test'

/**
 * Runs before the page: notes the moments after whose frames the tabs (or the empty page) and the content of the
 * home page are on screen. Until the start picture gives way, the tabs are only drawn.
 */
export function noteWhenShown() {
  const note = (name: string) => {
    const notes = document.documentElement.dataset
    if (name in notes) return
    notes[name] = ''
    // A timer would wait for whatever else is to be done.
    requestAnimationFrame(() => requestAnimationFrame((now) => (notes[name] = String(now))))
  }
  const look = () => {
    if (document.querySelector('#root nav')) note('drawn')
    if (document.querySelector('#start-picture:not([inert])')) return
    if (document.querySelector('#root nav, [data-scroller]')) note('shown')
    if (document.querySelector('.tab-pages')?.textContent) note('filled')
  }
  new MutationObserver(look).observe(document, { attributes: true, childList: true, subtree: true })
}

export const shownAfter = (page: Page) => noted(page, 'shown')
export const drawnAfter = (page: Page) => noted(page, 'drawn')
export const filledAfter = (page: Page) => noted(page, 'filled')

async function noted(page: Page, name: string): Promise<number> {
  const html = page.locator(`html[data-${name}]:not([data-${name}=""])`)
  await html.waitFor({ state: 'attached' })
  return Number(await html.getAttribute(`data-${name}`))
}

/** Waits until the start has finished its work, which would slow down what the user does. */
export const settle = (page: Page) => page.waitForTimeout(3000)

/** From the finger on the button to the first frame that shows the new page, or what one waits for on it. */
export async function firstFrameAfterTap(
  page: Page,
  button: Locator,
  shown = '.navigator-layer',
): Promise<number> {
  const measured = page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        let tapped = 0
        document.addEventListener('pointerup', () => (tapped = performance.now()), {
          capture: true,
          once: true,
        })
        const before = document.querySelectorAll(selector).length
        new MutationObserver((_, observer) => {
          if (document.querySelectorAll(selector).length <= before) return
          observer.disconnect()
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - tapped)))
        }).observe(document.body, { childList: true, subtree: true })
      }),
    shown,
  )
  await button.tap()
  return measured
}

/** From each event of a kind to the frame after it, while the actions run. */
export async function answerTimes(
  page: Page,
  event: 'keydown' | 'click',
  act: () => Promise<void>,
): Promise<number[]> {
  await page.evaluate(
    (kind) =>
      document.addEventListener(
        kind,
        ({ timeStamp: start }) =>
          requestAnimationFrame(() => setTimeout(() => performance.measure('answer', { start }))),
        { capture: true },
      ),
    event,
  )
  await act()
  return page.evaluate(() => performance.getEntriesByName('answer').map(({ duration }) => duration))
}

/** Scrolls for three seconds as a quick finger would and counts the frames, at most 180. */
export function countFrames(page: Page): Promise<number> {
  return page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const scrollers = [...document.querySelectorAll('#root *')].filter(
          (element) => element.scrollHeight > element.clientHeight * 3 && element.clientHeight > 300,
        )
        const scroller = scrollers.findLast((element) =>
          /auto|scroll/.test(getComputedStyle(element).overflowY),
        )
        if (!scroller) throw new Error('Nothing here scrolls')
        const start = performance.now()
        let frames = 0
        const step = (now: number) => {
          frames++
          scroller.scrollTop += 60
          if (now - start < 3000) requestAnimationFrame(step)
          else resolve(frames)
        }
        requestAnimationFrame(step)
      }),
  )
}
