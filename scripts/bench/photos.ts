import type { Browser, Page } from '@playwright/test'

/**
 * Has pages get photos and icons as servers send them. The sandbox sends drawings, and each of these takes the browser
 * much longer to lay out and paint.
 */
export async function takePhotos(browser: Browser, application: string) {
  const darkroom = await browser.newPage()
  await darkroom.route(application, (route) => route.fulfill({ contentType: 'text/html', body: grain }))
  await darkroom.goto(application)
  const photos = new Map<string, Promise<string>>()

  return (page: Page) =>
    page.route('**/pictures/**', async (route) => {
      const { pathname } = new URL(route.request().url())
      const contentType = /goods|banner/.test(pathname) ? 'image/jpeg' : 'image/png'
      const photo = photos.get(pathname) ?? darkroom.evaluate(photoOf, { pathname, contentType })
      photos.set(pathname, photo)
      await route.fulfill({ contentType, body: Buffer.from(await photo, 'base64') })
    })
}

/** What makes a drawing as hard to compress as a photo. */
const grain = `
  <svg>
    <filter id="grain">
      <feTurbulence type="fractalNoise" baseFrequency="0.2" numOctaves="3" />
      <feComposite in2="SourceGraphic" operator="arithmetic" k1="0.5" k3="0.75" />
    </filter>
  </svg>
`

/** Runs in the page. */
async function photoOf({ pathname, contentType }: { pathname: string; contentType: string }) {
  const drawing = new Image()
  drawing.src = pathname
  await drawing.decode()
  const canvas = document.createElement('canvas')
  canvas.width = 2 * drawing.naturalWidth
  canvas.height = 2 * drawing.naturalHeight
  const context = canvas.getContext('2d')
  if (contentType === 'image/jpeg' && context) context.filter = 'url(#grain)'
  context?.drawImage(drawing, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL(contentType, 0.8).split(',')[1] ?? ''
}
