/*
 * Opens the list pages of the application with replies set for each request path, and checks what
 * a page then asks for and shows. Two tables are looped over to make one test per row, and a third
 * is walked within a single test. Some replies are handlers that read a variable of their test at
 * every request, so changing that variable midway changes the next answer. A request to be checked
 * is waited for from before the tap that sends it.
 */
import { goodsPage, pageOf } from './locators.ts'
import { openAddress, ownUser } from './openApp.ts'
import { openList, scrollToEnd, shelfPage } from './shelf.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** Two categories as a channel names them. */
const categories = (id: string, second = '食品') => [
  { title: '女装', [id]: 1 },
  { title: second, [id]: 6 },
]

/**
 * Here the category travels inside a query string: `cids` 6 becomes `?cids=6`, which the list
 * request carries encoded as `params=%3Fcids%3D6`.
 */
const floors = categories('cids').map(({ title, cids }) => ({ title, config: { url: `?cids=${cids}` } }))

/**
 * The ids are wrapped as objects, and the custom page joins them again for its request: `[100_002,
 * 100_003]` is asked for as `item=100002%2C100003`.
 */
const block = (appName: string, ids: number[]) => ({
  type: 'list',
  _attr: { appName, name: '食品', auto_form: { sort: 1 }, goodsList: ids.map((id) => ({ id })) },
})

/** A page, the request that brings its tabs with the answer, and what the second tab asks for. */
const channels: [address: string, path: string, reply: unknown, asks: string][] = [
  [
    '/listTop',
    '/tao/cms/ranking/cate',
    categories('cid'),
    '/tao/ranking/list?rankType=1&pageId=1&cid=6&pageSize=10',
  ],
  [
    '/listTop',
    '/tao/cms/ranking/cate',
    categories('cid', '全天榜'),
    '/tao/ranking/list?rankType=2&pageId=1&cid=6&pageSize=10',
  ],
  [
    '/listRanking',
    '/tao/cms/ranking/cate',
    categories('cid'),
    '/tao/ranking/list?rankType=1&pageId=1&cid=6&pageSize=20',
  ],
  [
    '/listJdRanking',
    '/jd/rank/cate',
    categories('rankId'),
    '/jd/rank/list?pageId=1&pageSize=20&rankId=6&sortType=1',
  ],
  [
    '/listBigCoupon',
    '/tao/cms/largecoupon/cate',
    { floor: [{ title: '大图' }, ...floors] },
    '/tao/cms/largecoupon/list?page=1&params=%3Fcids%3D6&size=',
  ],
  ['/listNine', '/tao/cms/nine/cate', categories('id'), '/tao/cms/nine/list?pageId=1&pageSize=10&cid=6'],
  [
    '/kuCustomPage?link=7',
    '/ku/custom/cate',
    { content: [{ type: 'banner' }, block('坚果', [100_001]), block('', [100_002, 100_003])] },
    '/ku/custom/list?sort=1&item=100002%2C100003',
  ],
  [
    '/listPickLeak',
    '/ku/pick/cate',
    [{ title: '全部', cid: 0, type: 0 }, ...categories('cid')],
    '/ku/pick/list?pageId=1&cateId=6',
  ],
]

// Two tabs are expected for every row, so the entries without a category of their own must be left
// out: the banner, the floor without a `config`, and the category with `cid` 0. The two `/listTop`
// rows differ only in the title of the second category, and that alone moves `rankType` from 1 to
// 2.
for (const [address, path, reply, asks] of channels) {
  test(`${address}: tabs that did not arrive can be asked for again, and the second asks for ${asks}`, async ({
    page,
  }) => {
    // Read at each request for the tabs: the first is aborted, the one after the tap on the retry
    // button gets `reply`.
    let isOnline = false
    await openList(page, address, {
      [path]: (route: Route) =>
        isOnline ? route.fulfill({ json: { code: 0, data: reply } }) : route.abort(),
    })
    const retry = page.getByRole('button', { name: '网络异常 点击重试' })
    await expect(retry).toBeInViewport({ ratio: 1 })
    isOnline = true
    await retry.tap()
    await expect(page.getByRole('tab')).toHaveCount(2)

    // Set up before the tap, since a request sent at once would otherwise be missed. `endsWith`
    // compares the whole query, so a changed order or an additional parameter at the end fails
    // too.
    const request = page.waitForRequest((sent) => sent.url().endsWith(`/app-api${asks}`))
    await page.getByRole('tab').last().tap()
    await request
    // Opening goods from the second tab and going back must not reset the page to its first tab.
    await page.getByRole('tabpanel').last().getByRole('button').first().tap()
    await expect(goodsPage(page)).toBeVisible()
    await page.goBack()
    await expect(page.getByRole('tab').last()).toHaveAttribute('aria-selected', 'true')
  })
}

// A reply counts as empty in two ways: a list with nothing in it, and a floor whose one entry has
// no `config`.
for (const [address, path, reply, word] of [
  ['/listRanking', '/tao/cms/ranking/cate', [], '暂无榜单数据'],
  ['/listBigCoupon', '/tao/cms/largecoupon/cate', { floor: [{ title: '大图' }] }, '暂无数据'],
] as const) {
  test(`${address} without categories says so`, async ({ page }) => {
    await openList(page, address, { [path]: reply })
    await expect(page.getByText(word)).toBeVisible()
  })
}

/**
 * The parameter does not count everywhere. `/listRanking` has no arrow unless asked,
 * `/listBrandSale` has one unless told otherwise, `/listTop` keeps its arrow even with `false`,
 * and the keep-alive pages have none even with `true`.
 */
const backArrows: [address: string, hasArrow: boolean][] = [
  ['/listRanking', false],
  ['/listRanking?showArrowBack=true', true],
  ['/listRankingKeepAlivePage?showArrowBack=true', false],
  ['/listTop?showArrowBack=false', true],
  ['/listTopKeepAlivePage', false],
  ['/listBrandSale', true],
  ['/listBrandSale?showArrowBack=false', false],
]

test('pages have an arrow back where they are opened with one', async ({ page }) => {
  // One running application opens all the addresses in turn, so earlier pages may still be in the
  // document; hence the last layer is looked at.
  await openList(page, '/listTb', {})
  for (const [address, hasArrow] of backArrows) {
    await openAddress(page, address)
    const opened = page.locator('.navigator-layer').last()
    await expect(opened).toHaveAttribute('data-route', address.split('?')[0] ?? '')
    // An arrow that is not expected has a count of 0 on a page that is still blank as well, so the
    // tabs must be there before the arrows are counted.
    await expect(opened.getByRole('tab').first()).toBeVisible()
    // The address is passed as the message, because a failure inside the loop would not show which
    // row it belongs to.
    await expect(opened.getByRole('button', { name: '返回' }), address).toHaveCount(hasArrow ? 1 : 0)
  }
})

test('the goods that the operator has picked come in one page; an arrow leads back to the first', async ({
  page,
}) => {
  let loads = 0
  await openList(page, '/kuCustomPage?link=7', {
    '/ku/custom/cate': { content: [block('坚果', [1])] },
    '/ku/custom/list': (route: Route) => {
      loads++
      return route.fulfill(shelfPage('坚果', 30, 1, 20))
    },
  })
  const first = page.getByText('坚果第1件')
  const arrow = page.getByRole('button', { name: '回到顶部' })
  await expect(first).toBeVisible()
  await expect(arrow).toHaveCount(0)
  await scrollToEnd(page)
  await expect(page.getByText('我是有底线的')).toBeVisible()
  await arrow.tap()
  await expect(first).toBeInViewport()
  await expect(arrow).toHaveCount(0)
  // Reaching the end and returning to the top must not have sent another request for goods.
  expect(loads).toBe(1)
})

/**
 * The page on which a converted link opens; its presence or absence tells whether the user was led
 * out.
 */
const openedLink = (page: Page) => pageOf(page, '/webview')

test('a brand leads to its shop, or says that there is no way there', async ({ page }) => {
  // While this is null, `link && { link }` makes the answer `data: null`, a success without a
  // link. Once it is set, the same handler answers with `{ link }`.
  let link: string | null = null
  await openList(
    page,
    '/listBrandSale',
    {
      '/tk/user/tbchannel/authed': { auth: true },
      '/tao/shop/convert': (route: Route) => route.fulfill({ json: { code: 0, data: link && { link } } }),
    },
    ownUser(),
  )
  const brand = page.getByRole('button', { name: '林间集' }).first()
  await brand.tap()
  await expect(page.getByText('转链失败，请稍后再试')).toBeVisible()
  link = 'https://shop.example/7000'
  // The first tap has had its answer by now, as its message was seen, so this catches the request
  // of the second tap.
  const request = page.waitForRequest(/shop\/convert/)
  await brand.tap()
  expect(new URL((await request).url()).searchParams.get('shopId')).toBe('7000')
  await expect(openedLink(page)).toBeVisible()
})

test('small packs open in the Taobao app once the user agrees, and not without an id', async ({ page }) => {
  // The handler reads this at each request, so the assignment further down takes effect with the
  // next tap that the user confirms.
  let shortUrl = ''
  // The second pack becomes `{ endPrice: 1 }`: it has a price and a button, but no `goodsId`.
  const data = [{ goodsId: 'tb-100001' }, {}].map((pack) => ({ ...pack, endPrice: 1 }))
  await openList(
    page,
    '/listMini',
    {
      '/ku/mini/list': (route: Route) => route.fulfill({ json: { code: 0, data } }),
      '/tk/user/tbchannel/authed': { auth: true },
      '/tao/goods/word': (route: Route) => route.fulfill({ json: { code: 0, data: { shortUrl } } }),
    },
    ownUser(),
  )
  const packs = page.getByRole('button', { name: '立即抢' })
  // The last button belongs to the pack without an id, which must end in a message.
  await packs.last().tap()
  await expect(page.getByText('商品已下架')).toBeVisible()
  const pack = packs.first()
  await pack.tap()
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText('Vantrel想要打开【淘宝APP】，是否继续？')
  await dialog.getByRole('button', { name: '取消' }).tap()
  await expect(dialog).toHaveCount(0)
  await expect(openedLink(page)).toHaveCount(0)

  // Agreement is not remembered: the dialog has to be confirmed again at each tap, also after a
  // conversion that failed.
  await pack.tap()
  await dialog.getByRole('button', { name: '继续' }).tap()
  await expect(page.getByText('转链失败，请稍后再试')).toBeVisible()
  shortUrl = 'https://s.example/1'
  await pack.tap()
  await dialog.getByRole('button', { name: '继续' }).tap()
  await expect(openedLink(page)).toBeVisible()
})

test('all categories of the picked deals stand in a sheet, with the present one marked', async ({ page }) => {
  await openList(page, '/listPickLeak', {})
  await page.getByRole('tab', { name: '男装' }).tap()
  await page.getByRole('button', { name: '全部分类' }).tap()
  const dialog = page.getByRole('dialog')
  // `pressed` is how the sheet marks the present category, so exactly one button may carry it.
  await expect(dialog.getByRole('button', { pressed: true })).toHaveText('男装')
  await dialog.getByRole('button', { name: '文具' }).tap()
  await expect(dialog).toHaveCount(0)
  await expect(page.getByRole('tab', { selected: true })).toHaveText('文具')
  // The chosen tab may lie outside the visible part of the bar, so selecting it has to scroll it
  // wholly into sight.
  await expect(page.getByRole('tab', { selected: true })).toBeInViewport({ ratio: 1 })
})

test('the names of the columns stay in sight while the picked deals scroll', async ({ page }) => {
  await openList(page, '/listPickLeak', {})
  // The column name stands in the page more than once. At the top the first one is in sight and
  // the last one is not; after scrolling, the last one must be.
  const names = page.getByText('到手价')
  await expect(names.first()).toBeInViewport({ ratio: 1 })
  await expect(names.last()).not.toBeInViewport()
  await scrollToEnd(page)
  await expect(names.last()).toBeInViewport({ ratio: 1 })
})
