import type { Page } from './test.ts'

/**
 * Sets the time, for the phone and for the server. The sandbox goes on with the real one, so the application doesn't
 * get to read its `Date`. For a phone whose clock is wrong, set only `page.clock`.
 */
export async function setTime(page: Page, time: string | number) {
  await page.clock.install({ time })
  await page.addInitScript(() => {
    const { prototype } = XMLHttpRequest
    const readAll = prototype.getAllResponseHeaders
    prototype.getAllResponseHeaders = function () {
      return readAll.call(this).replace(/^date:.*\r\n/im, '')
    }
  })
}
