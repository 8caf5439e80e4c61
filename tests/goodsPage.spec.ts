/*
 * Takes the goods pages of six shops through showing, marking, sharing and buying, both on the
 * usual page and on a layout of the operator. The table of shops supplies the addresses and the
 * expected targets, and loops turn it into tests. start opens the app and waits for the reply
 * about the layout, and openAddress then leads to further pages. watchTargets must be called
 * before the purchase it is to record, and install decides which apps the phone has and so which
 * way a purchase takes.
 */
import { allowClipboard, copiedText } from './copiedText.ts'
import { goodsPage, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser, type Start } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

interface Shop {
  list: string
  route: string
  app: string
  /** What the shop's app is given. */
  link: RegExp
  /** Where the goods open without that app. */
  otherwise: RegExp
}

/**
 * The keys also begin the ids of the goods, as in tb-100001, which is why the patterns end in tb-
 * or jd-. In the patterns two dots stand for the slashes. A value of otherwise that starts with
 * gh_ is a mini program, the others are web addresses.
 */
const shops: Record<string, Shop> = {
  tb: {
    list: '/listTb',
    route: '/detail',
    app: 'com.taobao.taobao',
    link: /^taobao:..s\.click\.taobao\.com\/tb-/,
    otherwise: /^https:..s\.tb\.cn\/tb-/,
  },
  jd: {
    list: '/listJd',
    route: '/detailJD',
    app: 'com.jingdong.app.mall',
    link: /^openapp\.jdmobile:.*product%2Fjd-/,
    otherwise: /^https:..item\.m\.jd\.com\/product\/jd-/,
  },
  pdd: {
    list: '/listPdd',
    route: '/detailPDD',
    app: 'com.xunmeng.pinduoduo',
    link: /^pinduoduo:.*goods_sign=pdd-/,
    otherwise: /^gh_.* pages\/goods\/goods\?goods_sign=pdd-/,
  },
  dy: {
    list: '/listDy',
    route: '/detailDY',
    app: 'com.ss.android.ugc.aweme',
    link: /^snssdk1128:..goods\?id=dy-/,
    otherwise: /^https:..v\.douyin\.com\/dy-/,
  },
  vip: {
    list: '/listVipShop',
    route: '/detailVIP',
    app: 'com.achievo.vipshop',
    link: /^vipshop:..goods\?id=vip-/,
    otherwise: /^gh_.* pages\/product\/product\?id=vip-/,
  },
  idleFish: {
    list: '/listIf',
    route: '/detailIf',
    app: 'com.taobao.idlefish',
    link: /^fleamarket:..item\?id=idleFish-/,
    otherwise: /^https:..m\.tb\.cn\/idleFish-/,
  },
}

const weChat = 'com.tencent.mm'
const noPopups = { '/app/activity/list': [] }

const layout = { components: [{ id: 'AppDetailBanner' }, { id: 'AppDetail' }, { id: 'AppDetailTabBar' }] }
/** The operator's layout for all goods; his other pages stay. */
const laidOut = {
  '/promotion/diy-page/get': (route: Route) =>
    route.request().url().includes('type=5')
      ? route.fulfill({ json: { code: 0, data: { id: 5, property: layout } } })
      : route.fallback(),
}

const goodsButton = (page: Page, name: string | RegExp) => goodsPage(page).getByRole('button', { name })
/**
 * The button has one of two names, depending on whether the goods bring a rebate.
 */
const buyButton = (page: Page) => goodsButton(page, /^(购买返|直达链接)/)

/** Where the application sends the user: links for other apps and pages of mini programs. */
function watchTargets(page: Page) {
  // The array is returned at once and keeps growing while the page logs, so callers have to poll
  // it.
  const ways: string[] = []
  page.on('console', async (message) => {
    if (!/AppLauncher.openUrl|launchMiniProgram/.test(message.text())) return
    // The second logged value holds the options of the call. Reading it from the page is
    // asynchronous, so a target can appear a little after the tap.
    const { url, userName, path } = (await message.args()[1]?.jsonValue()) ?? {}
    // A link is kept as it is. A mini program becomes its user name, a space and its path, the
    // form that the gh_ patterns expect.
    ways.push(url ?? `${userName} ${path}`)
  })
  return ways
}

function install(page: Page, ...installed: string[]) {
  // This replaces the whole phone object, so apps from an earlier call are gone: installing WeChat
  // after the shop's app leaves WeChat alone.
  return page.evaluate((phone) => Object.assign(window, { phone }), { installed })
}

/** Starts with the operator's layout for all goods, or without one. */
async function start(page: Page, hasLayout: boolean, { replies, ...options }: Start) {
  // The wait begins before the app opens, so that the reply cannot slip by. Awaiting it at the end
  // means that the tests open goods only after the app has been told whether there is a layout.
  const layoutCame = page.waitForResponse((response) => response.url().includes('diy-page/get?id=&type=5'))
  // Later entries win, so a test can override the layout and the empty activity list. With
  // hasLayout false, nothing is spread in its place.
  await openApp(page, { ...options, replies: { ...noPopups, ...(hasLayout && laidOut), ...replies } })
  await layoutCame
}

/** Returns which picture the card has. */
async function openFirstCard(page: Page, list: string) {
  const picture = pageOf(page, list)
    .getByRole('tabpanel')
    .first()
    .getByRole('button')
    .first()
    .locator('img')
    .first()
  // The address is read before the tap, while the card is still at hand, so that a test can look
  // for the same picture on the page of the goods.
  const address = await picture.getAttribute('src')
  await picture.tap()
  return address
}

/** Their detail brings more pictures. */
const expectLoaded = (page: Page) => expect(goodsButton(page, '第2张图片').first()).toBeAttached()

const looks = [
  { look: 'on their usual page', hasLayout: false },
  { look: 'on a page of the operator', hasLayout: true },
]

// Six shops and two looks make twelve tests, and the title names both so that it stays unique.
for (const [platform, { list, app, link, otherwise }] of Object.entries(shops)) {
  for (const { look, hasLayout } of looks) {
    test(`${look}, goods of ${platform} are marked, shared and bought`, async ({ page }) => {
      const targets = watchTargets(page)
      await start(page, hasLayout, {
        address: list,
        preferences: ownUser(),
        replies: { '/tk/user/tbchannel/authed': { auth: true }, '/pdd/auth/query': 1 },
      })
      await openFirstCard(page, list)
      await expectLoaded(page)
      await goodsButton(page, '收藏').tap()
      await expect(page.getByText('收藏成功')).toBeVisible()
      await expect(goodsButton(page, '收藏')).toHaveAttribute('aria-pressed', 'true')

      await goodsButton(page, '分享').tap()
      await expect(pageOf(page, '/sellPage')).toBeVisible()
      await page.goBack()

      // With the shop's app on the phone the purchase must go to that app.
      await install(page, app)
      await buyButton(page).tap()
      await expect.poll(() => targets.at(-1)).toMatch(link)

      // Now the shop's app is gone and the same button must take the other way. The route that
      // follows answers https requests with a stub, so the embedded page loads no real shop.
      await install(page, weChat)
      await page.route(/^https:/, (route) => route.fulfill({ body: 'a shop' }))
      await buyButton(page).tap()
      // The pattern itself tells where to look: a mini program shows up among the recorded
      // targets, a web address in the frame of the webview page.
      if (otherwise.source.startsWith('^gh_')) await expect.poll(() => targets.at(-1)).toMatch(otherwise)
      else await expect(pageOf(page, '/webview').locator('iframe')).toHaveAttribute('src', otherwise)
    })
  }
}

test('second-hand goods are only bought on a page of the operator', async ({ page }) => {
  await start(page, false, { address: '/detailIf?goodsId=idleFish-100001', preferences: ownUser() })
  await expectLoaded(page)
  // This is checked after the detail has loaded, since a page still waiting would lack these words
  // in any case.
  await expect(goodsPage(page).getByText(/约返|购买返|购买赚/)).toHaveCount(0)
  await buyButton(page).tap()
  await expect(page.getByText('该商品暂不支持购买')).toBeVisible()
})

test('who has bought, and authorises the operator on another page, buys with a new link', async ({
  page,
}) => {
  const { route, app, link } = shops.pdd as Shop
  const dialog = page.getByRole('dialog')
  const targets = watchTargets(page)
  let links = 0
  await start(page, false, {
    address: `${route}?goodsId=pdd-100001`,
    preferences: ownUser(),
    phone: { installed: [app] },
    replies: {
      '/pdd/auth/query': noAnswer,
      '/pdd/goods/word': (route: Route) => {
        // Counts the request and leaves the answer to the usual handler.
        links++
        return route.fallback()
      },
    },
  })
  const buy = async (times: number) => {
    await buyButton(page).tap()
    // Purchases and requested links must agree each time, so a purchase that reused an earlier
    // link would fail the next check.
    await expect.poll(() => targets.filter((way) => link.test(way)).length).toBe(times)
    expect(links).toBe(times)
  }
  await buy(1)
  // Until now the query about the authorisation got no answer, and the first purchase went through
  // all the same. From here on it is let through to the server, so that the second page can ask
  // for the authorisation.
  await answer(page, '/pdd/auth/query', (route: Route) => route.continue())
  await openAddress(page, `${route}?goodsId=pdd-100002`)
  await goodsButton(page, '分享').tap()
  await dialog.getByRole('button', { name: '授权' }).tap()
  await expect(dialog).toHaveCount(0)
  await page.goBack()
  // Waits until the second page has closed. The button then belongs to the first goods, whose link
  // dates from before the authorisation and must be fetched anew.
  await expect(pageOf(page, route)).toHaveCount(1)
  await buy(2)
})

for (const { look, hasLayout } of looks) {
  for (const platform of ['tb', 'pdd'] as const) {
    test(`${look}, goods of ${platform} ask for the authorisation first`, async ({ page }) => {
      const { route, app, link } = shops[platform] as Shop
      const targets = watchTargets(page)
      // Counts only links that fit the shop's goods, so a target opened for another purpose is not
      // taken for a purchase.
      const bought = () => targets.filter((way) => link.test(way)).length
      const dialog = page.getByRole('dialog')
      await start(page, hasLayout, {
        address: `${route}?goodsId=${platform}-100001`,
        preferences: ownUser(),
        phone: { installed: [app] },
      })
      await buyButton(page).tap()
      await dialog.getByRole('button', { name: '不要返利，直接购买' }).tap()
      await expect.poll(bought).toBe(1)
      await goodsButton(page, '分享').tap()
      await dialog.getByRole('button', { name: '授权' }).tap()
      await expect(dialog).toHaveCount(0)
      await expect(goodsButton(page, '授权')).toHaveCount(0)
      // Authorising must not buy by itself, so the count stays at 1 from the purchase without
      // rebate. The next tap raises it to 2 with no dialog in between.
      expect(bought()).toBe(1)
      await buyButton(page).tap()
      await expect.poll(bought).toBe(2)
      await expect(pageOf(page, '/sellPage')).toHaveCount(0)
    })
  }

  test(`${look}, a guest logs in before anything else`, async ({ page }) => {
    await start(page, hasLayout, { phone: { installed: [weChat] } })
    for (const [platform, { route }] of Object.entries(shops)) {
      await openAddress(page, `${route}?goodsId=${platform}-100001`)
      await expectLoaded(page)
      for (const way of [buyButton(page), goodsButton(page, '分享'), goodsButton(page, '收藏')]) {
        await way.tap()
        await expect(pageOf(page, '/login')).toBeVisible()
        await page.goBack()
        // The login page must be gone before the next button is tried, or its visibility would
        // prove nothing about that tap.
        await expect(pageOf(page, '/login')).toHaveCount(0)
      }
      await page.goBack()
      await expect(goodsPage(page)).toHaveCount(0)
    }
  })
}

test('goods are shared with the word or the link that their shop has for them', async ({ page }) => {
  await start(page, false, {
    address: '/detail?goodsId=tb-100001',
    preferences: ownUser(),
    replies: { '/tk/user/tbchannel/authed': { auth: true } },
  })
  await expectLoaded(page)
  await allowClipboard(page)
  for (const [word, text] of [
    [{ longTpwd: '9￥口令￥' }, '9￥口令￥'],
    [{ shortUrl: 'https://s.tb.cn/7' }, 'https://s.tb.cn/7'],
  ] as const) {
    // The reply changes while the goods stay open, so the second round passes only if sharing asks
    // for the word again.
    await answer(page, '/tao/goods/word', word)
    await goodsButton(page, '分享').tap()
    await page.getByRole('button', { name: '复制链接' }).tap()
    await expect.poll(() => copiedText(page)).toContain(text)
    await page.goBack()
    await expect(pageOf(page, '/sellPage')).toHaveCount(0)
  }
})

/** Holds the detail back until `arrive` is called. */
function lateDetail() {
  const { promise, resolve } = Promise.withResolvers<void>()
  // Requests made before arrive wait for the promise, later ones pass straight through. fallback
  // leaves the reply itself to the usual handler.
  return { arrive: resolve, reply: (route: Route) => promise.then(() => route.fallback()) }
}

for (const { look, hasLayout } of looks) {
  test(`${look}, goods show at once what their card showed, and wait for the rest`, async ({ page }) => {
    const { arrive, reply } = lateDetail()
    const asked: string[] = []
    page.on('request', (request) => void asked.push(new URL(request.url()).pathname))
    await start(page, hasLayout, {
      address: '/listJd',
      preferences: ownUser(),
      replies: { '/jd/goods/detail': reply },
    })
    const picture = await openFirstCard(page, '/listJd')
    await expect(goodsPage(page).locator(`img[src="${picture}"]`)).toBeVisible()
    // These taps happen while the detail is held back, and they must have no effect yet.
    for (const name of ['收藏', '分享', /^购买返/]) await goodsButton(page, name).tap()
    arrive()
    await expectLoaded(page)
    // Checked only after the detail has come, so that taps which were saved up and carried out
    // then would be found too.
    expect(asked.filter((path) => /relation.create|goods.word/.test(path))).toEqual([])
    // The same button works now, which shows that the earlier silence was due to the missing
    // detail.
    await buyButton(page).tap()
    await expect.poll(() => asked.some((path) => path.endsWith('/jd/goods/word'))).toBe(true)
  })

  test(`${look}, goods that got no answer are asked for again`, async ({ page }) => {
    let isOffline = true
    await start(page, hasLayout, {
      address: '/detail?goodsId=tb-100001&title=猫砂',
      replies: { '/tao/goods/detail': (route: Route) => (isOffline ? route.abort() : route.fallback()) },
    })
    const retry = goodsButton(page, '网络异常 点击重试')
    await expect(retry).toBeVisible()
    isOffline = false
    await retry.tap()
    await expectLoaded(page)
    await expect(retry).toHaveCount(0)
  })

  test(`${look}, goods that were taken down say so and close their page`, async ({ page }) => {
    await start(page, hasLayout, { address: '/listTb' })
    await expect(pageOf(page, '/listTb')).toBeVisible()
    // Two ways to have no goods: an id that the shop does not know, and an address without any id.
    for (const address of ['/detail?goodsId=tb-100404&title=猫砂', '/detailJD?title=猫砂']) {
      await openAddress(page, address)
      await expect(page.getByText('商品已下架')).toBeVisible()
      await expect(goodsPage(page)).toHaveCount(0)
      // The message must vanish before the next address opens, or the second round could pass on
      // the message of the first.
      await expect(page.getByText('商品已下架')).toBeHidden()
    }
    await expect(pageOf(page, '/listTb')).toBeVisible()
  })
}

test('Vipshop says in place of goods that they were taken down', async ({ page }) => {
  await start(page, false, { address: '/detailVIP?goodsId=vip-100404&title=猫砂' })
  // Here the page stays open and carries the message itself, and the title from the address must
  // not be shown beside it.
  await expect(goodsPage(page).getByText('商品已下架')).toBeVisible()
  await expect(goodsPage(page).getByText('猫砂')).toHaveCount(0)
})

test('a bar leads to the parts of a long page', async ({ page }) => {
  await start(page, false, { address: '/detail?goodsId=tb-100001' })
  // The page scrolls inside this element and not in the window, so positions are set and read
  // here.
  const scroller = goodsPage(page).locator('[data-scroller]')
  const scrollTo = (top: number) => scroller.evaluate((element, to) => element.scrollTo(0, to), top)
  const tab = (name: string) => page.getByRole('tab', { name })
  await expect(page.getByText('热销同款')).toBeAttached()
  // The bar appears at exactly 100 pixels: at 99 it has no tabs, one pixel further 商品 is selected.
  await scrollTo(99)
  await expect(tab('详情')).toHaveCount(0)
  await scrollTo(100)
  await expect(tab('商品')).toHaveAttribute('aria-selected', 'true')
  for (const [name, part] of [
    ['同款', '热销同款'],
    ['详情', '商品详情'],
  ] as const) {
    await tab(name).tap()
    await expect(tab(name)).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByText(part, { exact: true })).toBeInViewport()
  }
  await tab('商品').tap()
  // This tab leads back to the top, where the bar disappears along with it. The position is polled
  // because the scrolling may take a moment.
  await expect(tab('商品')).toHaveCount(0)
  await expect.poll(() => scroller.evaluate((element) => element.scrollTop)).toBe(0)
})
