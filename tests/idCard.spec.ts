/*
 * Runs the camera page at /idCard with getUserMedia replaced before the app loads, since a test
 * browser has no real card to film. One test refuses the camera first and grants it later, the
 * other has none and chooses a file instead. Both end by checking that the page has closed.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, type Page, test } from './test.ts'

const closed = (page: Page) => expect(pageOf(page, '/idCard')).toHaveCount(0)

test('the camera opens once the user has allowed it, and takes the card with one tap', async ({ page }) => {
  await page.addInitScript(() => {
    let isAllowed = false
    navigator.mediaDevices.getUserMedia = async () => {
      // Only the first request is refused; the next one, made once the page counts as visible
      // again, gets the stream.
      if (!isAllowed) {
        isAllowed = true
        throw new DOMException('', 'NotAllowedError')
      }
      const canvas = document.createElement('canvas')
      const pen = canvas.getContext('2d')
      // A still picture is no film.
      setInterval(() => pen?.fillRect(0, 0, 300, 150), 50)
      return canvas.captureStream()
    }
  })
  await openApp(page, { address: '/idCard' })
  const settings = page.waitForEvent('console', (message) => message.text().includes('application_details'))
  await page.getByRole('button', { name: '去开启' }).tap()
  await settings
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  const film = page.locator('video')
  // A canvas without a set size is 300 by 150, so a width of 300 shows that its frames reach the
  // video.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.videoWidth)).toBe(300)
  await page.getByRole('button', { name: '拍照' }).tap()
  await closed(page)
})

test('without a camera a picture is chosen', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotFoundError'))
  })
  await openApp(page, { address: '/idCard' })
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: '从相册选择' }).tap()
  await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer: Buffer.from('…') })
  await closed(page)
})
