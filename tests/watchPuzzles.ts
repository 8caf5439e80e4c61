import { answer } from './openApp.ts'
import { drag } from './swipe.ts'
import { expect, type Page, type Route } from './test.ts'

/**
 * Learns where the gap of each captcha is. The returned function lays the piece there, or so far beside it.
 */
export async function watchPuzzles(page: Page) {
  let token = ''
  await answer(page, '/system/captcha/get', async (route: Route) => {
    const response = await route.fetch()
    token = (await response.json()).repData.token
    await route.fulfill({ response })
  })
  return async (besideGap = 0) => {
    const handle = page.getByRole('slider')
    await expect(handle).toHaveAttribute('aria-valuenow', '0')
    await expect(page.getByRole('dialog').locator('img')).toHaveCount(2)
    const gap: number = await (await page.request.get(`/testing/captcha/${token}`)).json()
    const { x, y, width, height } = (await handle.boundingBox()) as DOMRect
    const start: [number, number] = [x + width / 2, y + height / 2]
    // The handle is 42 units wide.
    await drag(page, start, [start[0] + ((gap + besideGap) * width) / 42, start[1]])
  }
}

/** A phone number that nobody has logged in with. */
export const newMobile = () => `137${Math.floor(10_000_000 + Math.random() * 90_000_000)}`

/** The code that the sandbox has sent to a number. */
export async function codeSentTo(page: Page, mobile: string): Promise<string> {
  return (await page.request.get(`/testing/sms/${mobile}`)).json()
}
