import { execSync, spawn } from 'node:child_process'
import { type Browser, chromium, type Page } from '@playwright/test'
import { requireChromium } from '../chromium.ts'
import { goodsPage, manyGoods } from './goods.ts'
import { countLateFrames, firstFrameAfterTap, noteWhenShown, shownAfter, typeLetters } from './inPage.ts'

/**
 * Measures the built application at a phone's size, the processor slowed four times. Times differ from
 * machine to machine, so each stands beside a floor measured in the same run.
 */
const runs = 5
const ports = { application: 4285, floor: 4286 }
const today = new Date()
const popupSeen = `${today.getFullYear()}${today.getMonth() + 1}${today.getDate()}_1`

execSync('vite build && vite build --mode floor', { stdio: 'ignore' })
const servers = [serve('dist', ports.application), serve('dist-floor', ports.floor)]
const browser = await chromium.launch({ executablePath: requireChromium() })
try {
  await waitForServers()
  const template = JSON.stringify(
    (await (await fetch(`${at('application')}/app-api/promotion/diy-template/used`)).json()).data,
  )
  console.table(await measure(browser, { agree: 'true', [popupSeen]: '1', mainTemplate: template }))
} finally {
  await browser.close()
  for (const server of servers) server.kill()
}

async function measure(browser: Browser, preferences: Record<string, string>) {
  const empty = await middle(() => onPage(browser, `${at('floor')}/floor.html`, {}, shownAfter))
  const start = await middle(() => onPage(browser, at('application'), preferences, shownAfter))
  const kilobytes = await onPage(browser, at('application'), preferences, loadedCode)
  const opening = await middle(() => onPage(browser, at('application'), preferences, openPage))
  const typing = await middle(() => onPage(browser, `${at('application')}/#/search`, preferences, typeSearch))
  const boxes = await middle(() => onPage(browser, `${at('floor')}/floor.html#boxes`, {}, countLateFrames))
  const goods = await middle(() =>
    onPage(browser, `${at('application')}/#/customDirPage?id=12`, preferences, scrollPhotos),
  )
  const drawings = await onPage(
    browser,
    `${at('application')}/#/customDirPage?id=12`,
    preferences,
    scrollDrawings,
  )
  const cards = await onPage(browser, `${at('application')}/#/customDirPage?id=12`, preferences, countCards)
  const heap = await onPage(browser, at('application'), preferences, openAndCloseOften)
  const row = (value: string, aim: string, floor = '') => ({ measured: value, aim, floor })
  return {
    'code before the first tab, compressed': row(`${kilobytes} KB`, 'under 200 KB'),
    'start with a stored template, without the ring': row(
      `${start - 1000} ms`,
      'under twice the floor',
      `${empty} ms`,
    ),
    'opening a page, tap to first frame': row(`${opening} ms`, 'under 100 ms'),
    'typing a search, key to letter': row(`${typing} ms`, 'under 50 ms'),
    'late frames, scrolling 10,000 goods for 3 s': row(`${goods}`, 'those of the bare list', `${boxes}`),
    'the same with the drawings of the sandbox': row(`${drawings}`, ''),
    'cards in the page meanwhile': row(`${cards}`, 'under 80'),
    'heap after opening and closing a page 200 times': row(`${heap} MB more`, 'under 5 MB'),
  }
}

type Measurement = (page: Page) => Promise<number>

/** Opens an address in a browser that has not seen it before. */
async function onPage(browser: Browser, url: string, preferences: Record<string, string>, run: Measurement) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
  })
  const page = await context.newPage()
  await page.addInitScript((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(`CapacitorStorage.${key}`, value)
  }, preferences)
  await page.addInitScript(noteWhenShown)
  await page.route('**/app-api/promotion/diy-page/get?id=12*', (route) => route.fulfill({ json: goodsPage }))
  await page.route('**/app-api/tao/goods/list*', (route) => route.fulfill({ json: manyGoods }))
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.goto(url)
  const result = await run(page)
  console.error(`${run.name}: ${Math.round(result)}`)
  await context.close()
  return Math.round(result)
}

async function loadedCode(page: Page) {
  await shownAfter(page)
  return page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const shown = Number(document.documentElement.dataset.shown)
    const code = files.filter((file) => file.startTime < shown && /\.(js|css)$/.test(file.name))
    return code.reduce((sum, file) => sum + file.encodedBodySize, 0) / 1000
  })
}

async function openPage(page: Page) {
  await page.getByText('淘宝', { exact: true }).first().waitFor()
  await page.waitForTimeout(3000)
  return firstFrameAfterTap(page, page.getByText('淘宝', { exact: true }).first())
}

async function typeSearch(page: Page) {
  await page.getByText('热门榜').waitFor()
  return middleOf(await typeLetters(page, page.getByRole('textbox'), 'baowenbei'))
}

/** Goods have photos. The sandbox draws them instead, which takes the browser much longer to paint. */
async function scrollPhotos(page: Page) {
  await page.goto(`${at('application')}/pictures/goods/dress-2.svg`)
  const photo = await page.screenshot({ type: 'jpeg' })
  await page.route('**/pictures/goods/*', (route) =>
    route.fulfill({ contentType: 'image/jpeg', body: photo }),
  )
  await page.goBack()
  return scrollDrawings(page)
}

async function scrollDrawings(page: Page) {
  await page.locator('[data-route="/customDirPage"]').getByText('已售').first().waitFor()
  return countLateFrames(page)
}

async function countCards(page: Page) {
  await scrollDrawings(page)
  return page.locator('[data-route="/customDirPage"] [data-list-items] [role="button"]').count()
}

async function openAndCloseOften(page: Page) {
  await page.getByText('淘宝', { exact: true }).first().waitFor()
  const session = await page.context().newCDPSession(page)
  const heapSize = async () => {
    await session.send('HeapProfiler.collectGarbage')
    return (await session.send('Runtime.getHeapUsage')).usedSize
  }
  await openAndClose(page, 10)
  const before = await heapSize()
  await openAndClose(page, 200)
  return ((await heapSize()) - before) / 1e6
}

async function openAndClose(page: Page, times: number) {
  for (let time = 0; time < times; time++) {
    await page.evaluate(() => {
      location.hash = '#/aboutUs'
    })
    await page.getByText('/aboutUs').waitFor()
    await page.goBack()
    await page.getByText('/aboutUs').waitFor({ state: 'detached' })
  }
}

async function middle(run: () => Promise<number>) {
  const results: number[] = []
  for (let time = 0; time < runs; time++) results.push(await run())
  return middleOf(results)
}

function middleOf(results: number[]) {
  return results.toSorted((a, b) => a - b)[Math.floor(results.length / 2)] ?? 0
}

function at(server: keyof typeof ports) {
  return `http://localhost:${ports[server]}`
}

function serve(folder: string, port: number) {
  return spawn('node', ['sandbox/server.ts', folder], {
    env: { ...process.env, PORT: String(port) },
    stdio: 'ignore',
  })
}

async function waitForServers() {
  for (const port of Object.values(ports)) {
    while (!(await fetch(`http://localhost:${port}`).catch(() => null))) {
      await new Promise((resolve) => setTimeout(resolve, 100))
    }
  }
}
