/*
 * Checks the menus and other components that an operator puts together on a server page: their
 * size and place, their links, the countdown and the running notice. Most tests hand a list of
 * component descriptions to openPageOf(), which serves them as one page and waits until it is
 * drawn, and then measure or tap the result. After a tap, expectOpened() checks the address and
 * goes back, so that the test can go on with the same page. The last test needs no app page; it
 * feeds gradientPairFromColor directly and uses the browser just to compare colours.
 */
import { gradientPairFromColor } from '../src/pages/menus/gradientPairFromColor.ts'
import { openApp } from './openApp.ts'
import { setTime } from './setTime.ts'
import { comeToRest, swipe } from './swipe.ts'
import { expect, type Locator, type Page, test } from './test.ts'

/** Opens a server page that has these components, and waits until they are there. */
async function openPageOf(page: Page, components: object[], replies = {}) {
  // A title bar is added behind the given components. Once its text is there, the page has been
  // built down to its end, even if a component before it shows nothing.
  const end = { id: 'TitleBar', property: { title: '到底了' } }
  const serverPage = { id: 70, property: { components: [...components, end] } }
  await openApp(page, {
    replies: { '/promotion/diy-page/get': serverPage, '/app/activity/list': [], ...replies },
    address: '/customDirPage?id=70',
  })
  await page.getByText('到底了').waitFor()
}

const entries = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ title: `入口${index + 1}`, url: `/fans?tabIndex=${index}` }))

async function expectOpened(page: Page, address: string) {
  // Only the start is compared, so an address may carry further parameters.
  await expect(page).toHaveURL((url) => url.hash.startsWith(`#${address}`))
  await page.goBack()
}

const heightOf = (view: Locator) => view.evaluate((element) => element.getBoundingClientRect().height)

test('a menu with tabs is as high as the tab in sight', async ({ page }) => {
  const tabs = [
    { name: '购物', list: entries(7) },
    { name: '生活', list: [{ title: '话费', url: '/listNine' }] },
  ]
  await openPageOf(page, [{ id: 'AppMenuTabGrid', property: { tabs } }])
  const entry = page.getByRole('button', { name: '话费' })
  // Every div around both tabs matches. The last one in document order is the innermost, which is
  // the view whose height changes.
  const pages = page
    .locator('div', { has: entry })
    .filter({ has: page.getByText('入口1') })
    .last()
  // The height may still be changing, so it is polled until it settles: 180 with seven entries in
  // sight, 86 with the single one.
  await expect.poll(() => heightOf(pages)).toBe(180)

  await page.getByRole('tab', { name: '生活' }).tap()
  await expect(entry).toBeInViewport({ ratio: 1 })
  await expect.poll(() => heightOf(pages)).toBe(86)
  // A tap during the slide could miss the entry.
  await comeToRest(page, entry)
  await entry.tap()
  await expectOpened(page, '/listNine')
  // Going back must keep the chosen tab instead of starting at the first.
  await expect(page.getByRole('tab', { selected: true })).toHaveText('生活')
})

test('a menu without entries of its own shows the built-in ones on pages to swipe', async ({ page }) => {
  await openPageOf(page, [{ id: 'AppMenuSwiper', property: {} }])
  const second = page.getByRole('button', { name: '大额优惠券' })
  await expect(second).not.toBeInViewport()
  await swipe(page, page.getByRole('button', { name: '低价好货' }), -250)
  await expect(second).toBeInViewport({ ratio: 1 })
  await second.tap()
  await expectOpened(page, '/listBigCoupon')
})

test('an entry for customer service asks first', async ({ page }) => {
  await openPageOf(page, [{ id: 'AppMenuList', property: { list: [{ title: '客服', url: '/customer' }] } }])
  await page.getByRole('button', { name: '客服' }).tap()
  await expect(page.getByText('联系微信客服')).toBeVisible()
})

test('pictures of a cube and links on a picture lie where the operator has put them', async ({ page }) => {
  const cube = {
    column: 4,
    row: 2,
    space: 10,
    list: [{ left: 2, top: 0, width: 2, height: 1, url: '/listTb' }],
  }
  const picture = {
    imgUrl: '/pictures/banner/750x320/a/b/dress/1.svg',
    list: [
      { left: 20, top: 30, url: '/listJd' },
      { left: 200, top: 100, url: '' },
    ],
  }
  await openPageOf(page, [
    { id: 'AppMagicCube', property: cube },
    { id: 'HotZone', property: picture },
  ])
  const cell = page.getByRole('button', { name: '图片 1' })
  const cubeTop = (await cell.boundingBox())?.y ?? 0
  // A page 375 wide with 4 columns has cells of 93.75. Left 2 starts at 187.5, and half the space
  // of 10 moves it to 192.5. The width is 2 × 93.75 − 10 = 177.5, the height 93.75 − 10 = 83.75.
  expect(await cell.locator('.network-image').boundingBox()).toEqual({
    x: 192.5,
    y: cubeTop + 5,
    width: 177.5,
    height: 83.75,
  })
  const link = page.getByRole('button', { name: /^链接/ })
  // The picture begins below the two rows of the cube, 2 × 93.75 = 187.5. Without a size of its
  // own a link measures 100 × 100. The box can be read only if one link matches, so the entry with
  // an empty url must not become a button.
  expect(await link.boundingBox()).toEqual({ x: 20, y: cubeTop + 187.5 + 30, width: 100, height: 100 })

  await cell.tap()
  await expectOpened(page, '/listTb')
  await link.tap()
  await expectOpened(page, '/listJd')
})

test('the flash rounds count down to the next one', async ({ page }) => {
  await setTime(page, '2026-01-05T10:29:58+08:00')
  const goods = [
    { img: '/pictures/goods/dress-1.svg', labels: ['直降', '包邮'], endPrice: 19.9, sales: 23000 },
  ]
  // The statuses become 0, 1, 2, 2, so the round of 10 o'clock is the one with status 1.
  const roundsList = [9, 10, 11, 12].map((hour, index) => ({
    ddqTime: `2026-01-05 ${String(hour).padStart(2, '0')}:00:00`,
    status: Math.min(index, 2),
  }))
  await openPageOf(page, [{ id: 'AppTopMagicCube' }], {
    '/tao/home/hot': { list: goods },
    '/tao/home/ddq': { goodsList: goods, roundsList },
  })
  await expect(page.getByRole('button', { name: '实时榜单' })).toContainText('2小时抢2.3万')
  const rounds = page.getByRole('button', { name: '整点好货' })
  await expect(rounds).toContainText('直降包邮')
  // The clock stops three seconds before 11, so the display cannot move on between the checks.
  await page.clock.pauseAt(new Date('2026-01-05T10:59:57+08:00'))
  await expect(rounds).toContainText('10点场0:00:03')
  await page.clock.runFor(2000)
  await expect(rounds).toContainText('10点场0:00:01')
  // From 10:59:59 a minute leads to 11:00:59. The next round has begun, and 59:01 are left until
  // 12.
  await page.clock.runFor(60_000)
  await expect(rounds).toContainText('11点场0:59:01')
  await page.clock.resume()
  await rounds.tap()
  await expectOpened(page, '/listDdq')
})

test.describe('with motion', () => {
  // The notice runs as an animation, which a preference for reduced motion could suppress.
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  test('a notice of more than 20 characters runs, unless the operator holds it', async ({ page }) => {
    const notice = (text: string, scrollable?: boolean) => ({
      id: 'NoticeBar',
      property: { contents: [{ text, url: '/helpPage' }, { text: '第二条' }], scrollable },
    })
    await openPageOf(page, [
      notice('甲'.repeat(20)),
      notice('乙'.repeat(21)),
      notice('丙'.repeat(21), false),
      notice(''),
    ])
    const runs = (text: string) =>
      page.getByText(text).evaluate((element) => element.getAnimations().length > 0)
    await expect(page.getByText('甲')).toBeVisible()
    // Exactly 20 characters stand still and 21 run, unless scrollable is false.
    expect([await runs('甲'), await runs('乙'), await runs('丙')]).toEqual([false, true, false])
    // Only the first text of a notice counts; the second does not step in even where the first is
    // empty.
    await expect(page.getByText('第二条')).not.toBeAttached()
  })
})

test('soft cells start at the colour of the theme and go round', async ({ page }) => {
  const painted = (colours: string[]) =>
    page.evaluate(
      (values) =>
        values.map((value) => {
          // A fresh canvas for each value keeps colours apart: an unreadable value would leave the
          // dot black instead of repeating the one before. Reading the dot back makes the
          // comparison independent of how the colour is written.
          const context = new OffscreenCanvas(1, 1).getContext('2d')
          if (!context) throw new Error('No canvas')
          context.fillStyle = value
          context.fillRect(0, 0, 1, 1)
          return [...context.getImageData(0, 0, 1, 1).data.slice(0, 3)]
        }),
      colours,
    )
  // Index 4 moves the hue of index 0 by a third of the circle, so the channels change places: 250,
  // 247, 244 becomes 244, 250, 247. The grey at the end has no hue of its own and must still give
  // a pair.
  const cases: [string, number, number[][]][] = [
    [
      '#ff7800',
      0,
      [
        [250, 247, 244],
        [247, 239, 212],
      ],
    ],
    [
      '#ff7800',
      4,
      [
        [244, 250, 247],
        [212, 247, 239],
      ],
    ],
    [
      '#016a7a',
      11,
      [
        [244, 250, 248],
        [212, 247, 245],
      ],
    ],
    [
      '#b3bac4',
      0,
      [
        [244, 247, 250],
        [218, 221, 241],
      ],
    ],
    [
      '#808080',
      1,
      [
        [250, 250, 244],
        [240, 247, 212],
      ],
    ],
  ]
  for (const [colour, index, pair] of cases)
    expect(await painted(gradientPairFromColor(colour, index))).toEqual(pair)
})
