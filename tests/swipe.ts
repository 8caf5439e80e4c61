import type { Locator, Page } from './test.ts'

type Point = [x: number, y: number]

/** Puts a finger on the screen; it stays there until it is lifted. */
export async function putFinger(page: Page, start: Point) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) })
  let [x, y] = start
  await touch('touchStart', start)
  return {
    async moveTo(end: Point, steps = 8) {
      const [startX, startY] = [x, y]
      for (let step = 1; step <= steps; step++) {
        x = startX + ((end[0] - startX) * step) / steps
        y = startY + ((end[1] - startY) * step) / steps
        await touch('touchMove', [x, y])
      }
    },
    lift: () => touch('touchEnd'),
  }
}

/** Draws a finger from one point to another and lifts it. */
export async function drag(page: Page, start: Point, end: Point) {
  const finger = await putFinger(page, start)
  await finger.moveTo(end)
  await finger.lift()
}

/** Refreshes the page under the finger. */
export const pullDown = (page: Page) => drag(page, [180, 250], [180, 650])

/** Pulls the page down in vain. The words for that stand there so briefly that `expect` could look away meanwhile. */
export async function pullDownInVain(page: Page) {
  const isToldSo = page.waitForFunction(() =>
    [...document.querySelectorAll('[data-scroller] *')].some((element) => {
      const { top, bottom } = element.getBoundingClientRect()
      return element.textContent === '刷新失败' && top >= 0 && bottom <= innerHeight
    }),
  )
  await pullDown(page)
  await isToldSo
}

/** Draws a finger across the middle of something, to the left when the distance is below 0, and waits for its end. */
export async function swipe(page: Page, target: Locator, distance: number) {
  await target.scrollIntoViewIfNeeded()
  const box = await target.boundingBox()
  if (!box) throw new Error('Nothing to swipe')
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  await drag(page, [x - distance / 2, y], [x + distance / 2, y])
  await comeToRest(page, target)
}

/** The browser drops a tap on something that still glides, or whose content does. */
export async function comeToRest(page: Page, target: Locator) {
  const placeNow = () =>
    target.evaluate((element) => {
      const { x, y } = element.getBoundingClientRect()
      const scrolled = [element, ...element.querySelectorAll('*')].map((part) => [
        part.scrollLeft,
        part.scrollTop,
      ])
      return String([x, y, ...scrolled])
    })
  let place: string
  do {
    place = await placeNow()
    await page.waitForTimeout(100)
  } while ((await placeNow()) !== place)
}
