import { readFile } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { requireChromium } from '../chromium.ts'
import { nativeHttpAddress, openOnPhone } from './openOnPhone.ts'

/** The server need not allow web pages of other origins, so the phone itself has to send the requests. */
export async function checkHttp(assets: string) {
  const config = JSON.parse(await readFile(`${assets}/capacitor.config.json`, 'utf8'))
  const browser = await chromium.launch({ executablePath: requireChromium() })
  const page = await browser.newPage()
  const firstRequest = page.waitForRequest(/app-api/)
  await openOnPhone(page, { folder: `${assets}/public`, config })
  const address = (await firstRequest).url()
  await page.unrouteAll({ behavior: 'ignoreErrors' })
  await browser.close()
  if (address.startsWith(nativeHttpAddress)) return
  throw new Error(`The application asks its server as a web page, which that may refuse: ${address}`)
}
