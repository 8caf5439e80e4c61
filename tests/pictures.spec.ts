/*
 * Checks that pictures, banners, videos and animations show, recover and rest properly as the
 * network, the tab or the page changes. The tests build a template of components, hand it to the
 * application as a server reply, and then judge the rendered page. Routes, listeners and init
 * scripts are set up before openApp, because the application asks for its pictures as soon as it
 * opens.
 */
import { readFileSync } from 'node:fs'
import { openAddress, openApp, reconnect } from './openApp.ts'
import { drag } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const tabs = [
  { text: '首页', url: '/customHomePage' },
  { text: '我的', url: '/mePage' },
]

/** The ways in which a user gets a picture that failed before. */
const comebacks: Record<string, (page: Page) => Promise<void>> = {
  'the network returns': async (page) => {
    await reconnect(page)
  },
  'the page is refreshed': (page) => drag(page, [180, 250], [180, 650]),
  'its tab comes back into sight': async (page) => {
    // Waiting for the title of the other tab, which the user template supplies, makes sure that
    // the home tab has really left sight before it returns.
    await page.getByRole('button', { name: '我的' }).tap()
    await expect(page.getByText('个人中心')).toBeVisible()
    await page.getByRole('button', { name: '首页' }).tap()
  },
  'its page comes back into sight': async (page) => {
    await openAddress(page, '/mePage')
    await expect(page.getByText('个人中心')).toBeVisible()
    await page.goBack()
  },
}

for (const [way, comeBack] of Object.entries(comebacks)) {
  test(`a picture that failed is asked for again when ${way}`, async ({ page }) => {
    let isLost = true
    // isLost is read anew for each request, so flipping it later changes the outcome without
    // another route.
    await page.route('**/pictures/**', (route) => (isLost ? route.abort() : route.fallback()))
    const components = [
      { id: 'AppImageActivity', property: { imgUrl: '/pictures/goods/fruit-8.svg' } },
      {
        id: 'AppMenuList',
        property: { list: [{ title: '卡包', iconUrl: '/pictures/icon/bag-0.svg', iconColor: '#e1251b' }] },
      },
    ]
    const user = { components: [{ id: 'TitleBar', property: { title: '个人中心' } }] }
    const template = { property: { tabBar: { items: tabs } }, home: { components }, user }
    await openApp(page, {
      replies: { '/app/activity/list': [], '/promotion/diy-template/used': template },
    })
    // One activity picture and one menu icon make 2. Both must have failed before isLost flips, or
    // a picture could load at its first attempt and prove nothing.
    await expect(page.locator('[data-state=failed]')).toHaveCount(2)
    isLost = false
    await comeBack(page)
    await expect(page.locator('[data-state=failed]')).toHaveCount(0)
  })
}

test('banners go on turning by themselves for whoever wants no motion', async ({ page }) => {
  const items = ['red', 'lime', 'blue'].map((colour) => ({ imgUrl: `/pictures/${colour}` }))
  const components = [{ id: 'AppCarousel', property: { autoData: false, interval: 0.5, items } }]
  const template = { property: { tabBar: { items: tabs } }, home: { components } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  // Nothing is tapped or dragged between the two checks, so the carousel itself has to bring
  // banner 2 and then banner 3 into view.
  await expect(page.getByRole('button', { name: '广告 2' })).toBeInViewport({ ratio: 0.9 })
  await expect(page.getByRole('button', { name: '广告 3' })).toBeInViewport({ ratio: 0.9 })
})

/**
 * As a data URL the video needs no request over the network, so it can have loaded before the page
 * is ready for it.
 */
const videoUrl = `data:video/webm;base64,${readFileSync('src/gallery/frame/video.webm', 'base64')}`

test('a video shows that has loaded before its page', async ({ page }) => {
  const components = [{ id: 'VideoPlayer', property: { videoUrl } }]
  const template = { property: { tabBar: { items: tabs } }, home: { components } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  await expect(page.getByRole('button', { name: '播放' })).toBeVisible()
})

test('videos rest out of sight, and only one that had begun by itself goes on @old', async ({ page }) => {
  const components = [true, false].map((autoplay) => ({
    id: 'VideoPlayer',
    property: { videoUrl, autoplay },
  }))
  const template = { property: { tabBar: { items: tabs } }, home: {}, user: { components } }
  // Media events do not bubble, so the listener on window has to capture, and it must be there
  // before the first play event. Looping matters because a video that reaches its end fires a
  // pause of its own, which would spoil the recorded sequence.
  await page.addInitScript(() => {
    const note = ({ type, target }: Event) => {
      const video = target as HTMLVideoElement
      video.loop = true
      video.dataset.events = `${video.dataset.events ?? ''}${type} `
    }
    for (const type of ['play', 'pause']) addEventListener(type, note, true)
  })
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  const [itself, tapped] = [page.locator('video').first(), page.locator('video').last()]
  const goAway = () => page.getByRole('button', { name: '首页' }).tap()
  const comeBack = () => page.getByRole('button', { name: '我的' }).tap()
  await comeBack()
  await expect(itself).toHaveAttribute('data-events', 'play ')
  await page.getByRole('button', { name: '播放', exact: true }).tap()
  await expect(tapped).toHaveAttribute('data-events', 'play ')
  await goAway()
  await expect(itself).toHaveAttribute('data-events', 'play pause ')
  await expect(tapped).toHaveAttribute('data-events', 'play pause ')
  await comeBack()
  await expect(itself).toHaveAttribute('data-events', 'play pause play ')
  await openAddress(page, '/blankPage')
  await expect(itself).toHaveAttribute('data-events', 'play pause play pause ')
  await page.goBack()
  await page.getByRole('button', { name: '暂停', exact: true }).tap()
  await goAway()
  await comeBack()
  // Both videos rest now, so two buttons carry this name and last() picks the second video.
  await page.getByRole('button', { name: '播放', exact: true }).last().tap()
  await expect(tapped).toHaveAttribute('data-events', 'play pause play ')
  // Checked at the very end, so that a wrong restart has had time to show. Tab away, page on top
  // and the user's own pause make three pairs; the return after that pause adds no play.
  await expect(itself).toHaveAttribute('data-events', 'play pause play pause play pause ')
})

test('an animation brings its pictures, but no styles for the application, and what is none shows nothing', async ({
  page,
}) => {
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  const asked: string[] = []
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  const fPath = '/animations/font.css'
  // The three fonts differ in origin but share one path, so a single look for that path covers
  // them. The asset's folder and name join to images/cup.svg, resolved against /animations/, where
  // the JSON lies.
  const animation = {
    v: '5.7.0',
    ...{ fr: 25, ip: 0, op: 25, w: 50, h: 50 },
    fonts: { list: [1, 2, 3].map((origin) => ({ origin, fPath, fName: 'A', fFamily: 'A', fStyle: '' })) },
    assets: [{ id: 'cup', w: 50, h: 50, u: 'images/', p: 'cup.svg', e: 0 }],
    layers: [{ ty: 2, refId: 'cup', ks: {}, ip: 0, op: 25, st: 0, sr: 1 }],
  }
  // Only cup.json is an animation; the others must neither show anything nor raise an error in the
  // page.
  const files: Record<string, string> = {
    'page.json': '<!doctype html>',
    'refusal.json': '{"code":404}',
    'nothing.json': 'null',
    'cup.json': JSON.stringify(animation),
  }
  await page.route('**/animations/*.json', (route) =>
    route.fulfill({ body: files[route.request().url().split('/').at(-1) ?? ''] }),
  )
  const list = Object.keys(files).map((name) => ({ title: name, iconUrl: `/animations/${name}` }))
  const template = {
    property: { tabBar: { items: tabs } },
    home: { components: [{ id: 'AppMenuList', property: { list } }] },
  }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  // The drawn cup proves that the animation has been processed, so the absence of the font request
  // afterwards means something.
  await expect(page.locator('svg image').last()).toHaveAttribute('href', /\/animations\/images\/cup\.svg$/)
  expect(asked).toContain('/animations/images/cup.svg')
  expect(asked).not.toContain(fPath)
  expect(faults).toEqual([])
})
