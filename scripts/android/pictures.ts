import { glob, readFile, rm } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { requireChromium } from '../chromium.ts'

/** Pixels for each unit of the design on screens of different density. */
const densities = { mdpi: 1, hdpi: 1.5, xhdpi: 2, xxhdpi: 3, xxxhdpi: 4 }

/** Width of the picture, width of the logo in it, and the picture's corner radius. */
const icons = {
  ic_launcher: [48, 48, 10],
  ic_launcher_round: [48, 48, 24],
  ic_launcher_foreground: [108, 66, 14],
} as const

/** The launcher's icons and the splash, from the logo; the splash is white, as the start picture after it. */
export async function drawPictures(folder: string) {
  const logo = await readFile('public/assets/images/logo.svg', 'utf8')
  const browser = await chromium.launch({ executablePath: requireChromium() })
  const page = await browser.newPage()

  async function draw(
    file: string,
    width: number,
    logoWidth: number,
    radius: number,
    background = 'transparent',
  ) {
    await page.setViewportSize({ width, height: width })
    await page.setContent(
      `<body style="margin:0;height:100vh;display:grid;place-items:center;background:${background}">` +
        `<img src="data:image/svg+xml,${encodeURIComponent(logo)}" width="${logoWidth}" style="border-radius:${radius}px">`,
    )
    await page.screenshot({ path: `${folder}/${file}.png`, omitBackground: true })
  }

  for (const [density, scale] of Object.entries(densities)) {
    for (const [name, [width, logoWidth, radius]] of Object.entries(icons)) {
      await draw(`mipmap-${density}/${name}`, width * scale, logoWidth * scale, radius * scale)
    }
  }
  for await (const orientation of glob(`${folder}/drawable-{land,port}-*`))
    await rm(orientation, { recursive: true })
  await draw('drawable/splash', 960, 200, 44, '#fff')
  await browser.close()
}
