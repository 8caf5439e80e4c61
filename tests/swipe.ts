import type { Locator, Page } from '@playwright/test'

/** Draws a finger across the middle of something: to the left when the distance is below 0. */
export async function swipe(page: Page, target: Locator, distance: number) {
  await target.scrollIntoViewIfNeeded()
  const box = await target.boundingBox()
  if (!box) throw new Error('Nothing to swipe')
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) => {
    const x = box.x + box.width / 2 - distance / 2 + (moved ?? 0)
    const touchPoints = moved === undefined ? [] : [{ x, y: box.y + box.height / 2 }]
    return session.send('Input.dispatchTouchEvent', { type, touchPoints })
  }
  await touch('touchStart', 0)
  for (let step = 1; step <= 8; step++) await touch('touchMove', (distance * step) / 8)
  await touch('touchEnd')
}
