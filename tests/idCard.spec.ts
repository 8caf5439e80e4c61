import { expect, type Page, test } from '@playwright/test'
import { openApp } from './openApp.ts'

const closed = (page: Page) => expect(page.locator('[data-route="/idCard"]')).toHaveCount(0)

test('the card in front of the camera is taken with one tap', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = document.createElement('canvas')
      const pen = canvas.getContext('2d')
      // A still picture is no film.
      setInterval(() => pen?.fillRect(0, 0, 300, 150), 50)
      return canvas.captureStream()
    }
  })
  await openApp(page, { address: '/idCard' })
  const film = page.locator('video')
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
