/*
 * Tests the page "我的": the amounts and entries it shows, how it behaves for guests and without a
 * network, and when it loads its data again. openMePage serves a layout made of the given
 * components with userReplies behind it, and waits for the tab bar. Tests about moving between
 * real tabs call openApp directly. Later steps swap replies with answer and then set off a refresh
 * by a pull, a return to the page, a change of visibility or a new connection. The order matters:
 * a reply has to be swapped before the step that asks for it.
 */
import { allowClipboard, copiedText } from './copiedText.ts'
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser, reconnect } from './openApp.ts'
import { heldReply, noAnswer } from './replies.ts'
import { pullDown, pullDownInVain } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const goodsPath = '/tao/goods/list'
const user = { id: 7, nickname: '南风', avatar: '', mobile: '13800138000', point: 320 }

/** What the server says of this user; a test replaces what it is about. */
const userReplies = {
  '/tk/user/get': user,
  '/tk/user/code': { spreadUid: 5, inviteCode: 'NF1280' },
  '/tk/user/fee': { today: 12.6, month: 386.45 },
  '/tk/user/hasUnlockOrder': true,
  '/trade/brokerage-user/get': { brokeragePrice: 1234, frozenPrice: 66 },
  '/pay/wallet/get': { balance: 12345 },
  '/promotion/coupon/page': (route: Route) => {
    // The two totals differ so that a test can tell which was asked for: 15 appears only if the
    // page sends status=1.
    const usable = new URL(route.request().url()).searchParams.get('status') === '1'
    return route.fulfill({ json: { code: 0, data: { list: [], total: usable ? 15 : 24 } } })
  },
}

/**
 * The default layout has no list of goods; tests about goods add AppProductList themselves.
 */
const ownComponents = [
  { id: 'AppUserCard' },
  { id: 'AppNotification' },
  { id: 'AppUserWallet' },
  { id: 'AppMenuSwiper', property: { list: [{ title: '订单中心', url: '/orderList' }] } },
  { id: 'UserWallet' },
  { id: 'UserOrder' },
  { id: 'UserCoupon' },
]

interface Opening {
  components?: unknown[]
  /**
   * Laid over the usual replies path by path, so a test names only what differs.
   */
  replies?: Record<string, unknown>
  /**
   * An empty string makes the start that of a guest.
   */
  accessToken?: string
  /**
   * What the phone answers, keyed by plugin and method.
   */
  answers?: Record<string, unknown>
  /** The layout that the phone has kept of the last run. */
  kept?: object
}

/** The application whose only tab is "我的". */
async function openMePage(page: Page, opening: Opening = {}) {
  // Defaults replace undefined only, so an empty accessToken stays empty.
  const { components = ownComponents, accessToken = 'token', replies, answers = {}, kept } = opening
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '我的', url: '/mePage' }] }
  // Later spreads win, so the replies of a test come last and can even replace the layout.
  // Spreading an empty accessToken adds nothing, which leaves a guest without the user's replies.
  await openApp(page, {
    preferences: { agree: 'true', accessToken, ...(kept && { mainTemplate: JSON.stringify(kept) }) },
    replies: {
      '/promotion/diy-template/used': { property: { tabBar }, user: { components } },
      ...(accessToken && userReplies),
      ...replies,
    },
    phone: { answers },
  })
  await expect(page.getByRole('navigation')).toBeVisible()
}

/**
 * The whole text has to match, or 15 would also be found inside longer numbers. Playwright ignores
 * exact for a regular expression.
 */
const text = (page: Page, shown: string | RegExp) => page.getByText(shown, { exact: true })
/**
 * The refusal is in the code of the body; the HTTP status stays 200.
 */
const refuse = (route: Route) => route.fulfill({ json: { code: 500, msg: '系统繁忙' } })

test('everything shows that comes, whatever else is late, lost or refused', async ({ page }) => {
  // Three ways to fail at once: the first request is never settled, the second gets no answer and
  // the third is refused. None of them may hold up the rest.
  await openMePage(page, {
    replies: {
      '/tk/user/code': () => {},
      '/tk/user/fee': noAnswer,
      '/pay/wallet/get': refuse,
    },
  })
  await expect(text(page, '南风')).toBeVisible()
  // The commission and its frozen part are added up in cents: 1234 + 66 = 1300, shown as 13.00.
  await expect(page.getByText('13.00')).toBeVisible()
  await expect(text(page, '15')).toBeVisible()
  await expect(text(page, '320')).toBeVisible()
  await expect(text(page, '红包').first()).toBeVisible()
  // It doesn't say that the user has nothing.
  await expect(page.getByText('0.00', { exact: true })).toHaveCount(0)
  await answer(page, '/pay/wallet/get', { balance: 12345 })
  await pullDown(page)
  await expect(text(page, '123.45')).toBeVisible()
})

test('what the server leaves out of its answer about the wallet is 0', async ({ page }) => {
  await openMePage(page, {
    components: [{ id: 'UserWallet' }],
    replies: { '/pay/wallet/get': { point: 3 }, '/promotion/coupon/page': { list: [] } },
  })
  // The ^ is needed, as 10.00元 would pass without it.
  await expect(page.getByRole('button', { name: '账户余额' })).toHaveText(/^0\.00元/)
  await expect(page.getByRole('button', { name: '优惠券' })).toHaveText(/^0张/)
})

test('a guest sees no amounts, asks the server for none, and is led to the login', async ({ page }) => {
  const asked: string[] = []
  // Listening starts before the app opens, so that the requests of the start are included.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  await openMePage(page, { accessToken: '' })
  await expect(text(page, '****')).toHaveCount(3)
  await expect(text(page, '0.00')).toBeVisible()
  for (const entry of ['点击登录', '立即提现>', '待付款', '已领取', '账户余额']) {
    await text(page, entry).tap()
    await expect(loginPage(page)).toBeVisible()
    await page.goBack()
    // The login must be gone before the next entry is tapped.
    await expect(loginPage(page)).toHaveCount(0)
  }
  // The request for the user itself isn't in the pattern; the test is about amounts, codes and
  // orders.
  expect(
    asked.filter((path) => /\/(tk\/user\/(fee|code|has)|pay|trade|promotion\/coupon)/.test(path)),
  ).toEqual([])
})

test('a login shows at once, on the page where it began', async ({ page }) => {
  const ready = { code: 2000 }
  let loads = 0
  page.on('request', (request) => void (request.url().endsWith('/pay/wallet/get') && loads++))
  await openMePage(page, {
    accessToken: '',
    answers: { 'OneClickLogin.init': ready, 'OneClickLogin.getPhoneInfo': ready },
  })
  // Waiting starts before the first tap, or the call could be missed.
  const opensLogin = page.waitForEvent('console', (message) => message.text().includes('openLoginAuth'))
  // The tap is repeated until one leaves the app's own login page closed, which is the sign that
  // the phone's login has taken over.
  await expect(async () => {
    await text(page, '点击登录').tap()
    await expect(loginPage(page)).toHaveCount(0, { timeout: 100 })
  }).toPass()
  await opensLogin
  // Plays the part of the phone, which reports the result of its login as an event on the window.
  await page.evaluate(() => {
    const detail = { code: 1000, token: '13800138000' }
    dispatchEvent(new CustomEvent('OneClickLogin.loginResult', { detail }))
  })
  await expect(text(page, '南风')).toBeVisible()
  await expect(text(page, '1286.50')).toBeVisible()
  await expect(text(page, '****')).toHaveCount(0)
  // The guest's start asks for no balance and the login asks once, so 1 also rules out a double
  // load.
  expect(loads).toBe(1)
})

test('a new name and an inviter show as soon as the user is back', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/mePage', tabs: 'real' })
  const me = pageOf(page, '/mePage')
  await me.getByText('绑定', { exact: true }).tap()
  await page.getByRole('button', { name: '昵称' }).tap()
  await page.getByLabel('请输入昵称').fill('北岸')
  await page.getByRole('button', { name: '保存' }).tap()
  await page.getByRole('button', { name: '邀请码绑定' }).tap()
  await page.getByLabel('请输入邀请码或者邀请人手机号').fill('NF1280')
  await page.getByRole('button', { name: '提交' }).tap()
  // The binding has to be finished before the way back, since the first page is checked right
  // afterwards.
  await expect(page.getByRole('button', { name: '邀请码绑定' })).toContainText('已绑定')
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(me.getByText('北岸')).toBeVisible()
  await expect(me.getByText('绑定', { exact: true })).toHaveCount(0)
})

test('a start without a connection says so, and the user comes with the network', async ({ page }) => {
  await openMePage(page, { replies: { '/tk/user/get': noAnswer } })
  const retry = page.getByRole('button', { name: /网络异常/ })
  await expect(retry).toBeVisible()
  // An unknown user isn't a guest, so the page must not offer a login.
  await expect(text(page, '点击登录')).toHaveCount(0)
  await pullDownInVain(page)
  await answer(page, '/tk/user/get', user)
  // Nobody taps the retry here: the return of the network alone has to bring the user.
  await reconnect(page)
  await expect(text(page, '南风')).toBeVisible()
  await expect(text(page, '123.45')).toBeVisible()
})

test('the invitation code shows when it is asked for, and is copied only when there is one', async ({
  page,
}) => {
  await openMePage(page)
  await expect(text(page, '邀请码：******')).toBeVisible()
  await allowClipboard(page)
  await page.getByRole('button', { name: '显示邀请码' }).tap()
  await expect(text(page, '邀请码：NF1280')).toBeVisible()
  // spreadUid is 5, so there is an inviter already and nothing to bind. With 0 further down, the
  // entry appears.
  await expect(text(page, '绑定')).toHaveCount(0)
  await text(page, '复制').tap()
  await expect(text(page, '复制成功')).toBeVisible()
  expect(await copiedText(page)).toBe('NF1280')

  // Without a code there is nothing to copy, so the button has to go as well.
  await answer(page, '/tk/user/code', { spreadUid: 0, inviteCode: null })
  await pullDown(page)
  await expect(text(page, '绑定')).toBeVisible()
  await expect(text(page, '复制')).toHaveCount(0)
})

test('the prompt for notifications goes when it is closed, until the next refresh', async ({ page }) => {
  await openMePage(page, { answers: { 'Push.areNotificationsEnabled': { value: false } } })
  const prompt = text(page, '关闭通知会收不到现金到账提醒')
  await expect(prompt).toBeVisible()
  await page.getByRole('button', { name: '关闭' }).tap()
  await expect(prompt).toHaveCount(0)
  // Closing the prompt holds only until a refresh, because the phone still says that notifications
  // are off.
  await pullDown(page)
  await expect(prompt).toBeVisible()
  const settings = page.waitForEvent('console', (message) =>
    message.text().includes('NativeSettings.openAndroid'),
  )
  await text(page, '立即开启').tap()
  await settings
  // The phone's answer is still false; opening the settings is enough to take the prompt away.
  await expect(prompt).toHaveCount(0)
})

test('the operator can put other menus into the corner, and they can be seen in the dark', async ({
  page,
}) => {
  await page.emulateMedia({ colorScheme: 'dark' })
  // Builds a route handler for an icon. The attributes go into the svg element, so an icon may
  // come with a colour of its own or without one.
  const svg = (attributes: string) => (route: Route) =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" ${attributes}><path d="M4 4h16v16H4z"/></svg>`,
    })
  await page.route('**/plain.svg?v=2', svg(''))
  await page.route('**/red.svg', svg('fill="#e1251b"'))
  // The customer entry gets an icon but no url, so it keeps its dialog, while the settings entry
  // is led to another page.
  const property = {
    showSign: false,
    customerData: { icon: '/plain.svg?v=2' },
    settingData: { icon: '/red.svg', url: '/listTb' },
  }
  await openMePage(page, { components: [{ id: 'AppUserCard', property }] })
  const customer = page.getByRole('button', { name: '客服' })
  const settings = page.getByRole('button', { name: '设置' })
  // In the dark, the icon without a colour is redrawn in white by a shadow. The red one has its
  // own colour and must stay as it is.
  await expect(customer.locator('img')).toHaveCSS('filter', /drop-shadow\(rgb\(255, 255, 255\)/)
  await expect(settings.locator('img')).toHaveCSS('filter', 'none')
  await expect(page.getByRole('button', { name: '签到' })).toHaveCount(0)
  await customer.tap()
  await expect(page.getByRole('dialog')).toContainText('联系微信客服')
  await page.goBack()
  await settings.tap()
  await expect(pageOf(page, '/listTb')).toBeVisible()
})

// The type of the goods may stand in the property itself or in the first entry of a list; paging
// has to work with both.
for (const [name, property] of Object.entries({
  'the goods below go on': { dataType: 'listTbGoods' },
  'the first of several lists goes on': { showTabBar: true, list: [{ dataType: 'listTbGoods' }, {}] },
})) {
  test(`${name} with page 2`, async ({ page }) => {
    const goods = (route: Route) => {
      // The page number becomes part of each title, so the text shows which request the goods came
      // from. With 10 a page and a total of 20, page 2 is the last.
      const number = new URL(route.request().url()).searchParams.get('pageId')
      const list = Array.from({ length: 10 }, (_, index) => ({
        goodsId: `${number}-${index}`,
        title: `第${number}页商品${index}`,
      }))
      return route.fulfill({ json: { code: 0, data: { list, total: 20 } } })
    }
    const components = [{ id: 'AppUserCard' }, { id: 'AppProductList', property }]
    await openMePage(page, { components, replies: { '/tao/goods/list': goods } })
    await expect(page.getByText('第1页商品0')).toBeVisible()
    // One scroll may come too early to load more, so it is repeated until the last goods of page 2
    // are there.
    await expect(async () => {
      await page.locator('[data-scroller]').evaluate((scroller) => scroller.scrollBy(0, 900))
      await expect(page.getByText('第2页商品9')).toBeVisible({ timeout: 300 })
    }).toPass()
  })
}

test('after-sale requests are no orders: they have a page of their own', async ({ page }) => {
  await openMePage(page)
  await text(page, '售后单').tap()
  await expect(pageOf(page, '/mallAfterSaleListPage')).toBeVisible()
})

test('every entry of the page opens something', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/mePage',
    tabs: 'real',
    replies: {
      '/tao/goods/list': { list: [], total: 0 },
      // The reward for the day would lie over the page that has brought it.
      '/member/sign-in/record/create': refuse,
    },
  })
  const me = pageOf(page, '/mePage')
  // evaluateAll and count don't wait for elements, so the content has to be there first.
  await expect(me.getByText('红包', { exact: true }).first()).toBeVisible()
  // Tabs and the buttons that show or copy the code act on the spot and open nothing.
  const entries = me.locator('button:not([role=tab], [aria-label=显示邀请码], :text("复制"))')
  // A page with few or no entries would pass the loop below without testing anything.
  expect(await entries.count()).toBeGreaterThan(40)
  const dead = await entries.evaluateAll(async (buttons) => {
    // This collection is live, so its length is right at each frame without a new search.
    const layers = document.getElementsByClassName('navigator-layer')
    // Waits up to 200 frames for the number of layers and tells whether it was reached.
    const reach = async (count: number) => {
      for (let frame = 0; frame < 200 && layers.length !== count; frame++) {
        await new Promise(requestAnimationFrame)
      }
      return layers.length === count
    }
    const names: (string | null)[] = []
    for (const button of buttons as HTMLElement[]) {
      button.click()
      // At rest there are 2 layers, and an entry that works adds a third. After going back, the
      // loop waits for 2 again, or the next click would be judged by the layer of the last one.
      if (await reach(3)) history.back()
      else names.push(button.ariaLabel ?? button.textContent)
      await reach(2)
    }
    return names
  })
  expect(dead).toEqual([])
  // The goods are no search.
  await expect(me.getByText('换个关键词试试吧')).toHaveCount(0)
})

test('money, points and coupons are as new as the page that one comes from, and the goods stay', async ({
  page,
}) => {
  const asked: string[] = []
  // The prefix is cut off so that the paths can be compared with the keys of userReplies.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname.replace('/app-api', '')))
  const timesAsked = (path: string) => asked.filter((other) => other === path).length
  const goods = { id: 'AppProductList', property: { dataType: 'listTbGoods' } }
  const items = [
    { text: '我的', url: '/mePage' },
    { text: '空白', url: '/blankPage' },
  ]
  // These replies replace the layout of openMePage, as a second tab is needed to leave the page
  // without closing it.
  await openMePage(page, {
    replies: {
      '/promotion/diy-template/used': {
        property: { tabBar: { style: { tabStyle: '7' }, items } },
        user: { components: [...ownComponents, goods] },
      },
      [goodsPath]: { list: [{ goodsId: '1', title: '保温杯' }], total: 1 },
      '/pay/wallet-recharge/create': null,
    },
  })
  const shows = async (...amounts: string[]) => {
    for (const amount of amounts) await expect(text(page, amount)).toBeVisible()
  }
  await shows('123.45', '320', '15', '保温杯')
  const ownPaths = Object.keys(userReplies).filter((path) => path !== '/tk/user/get')
  // The path is compared along with the count so that a failure names the request.
  for (const path of ownPaths) expect([path, timesAsked(path)]).toEqual([path, 1])

  await text(page, '账户余额').tap()
  await page.getByText('充值', { exact: true }).first().tap()
  await page.getByPlaceholder('自定义金额').fill('30')
  await page.getByRole('button', { name: '确认充值' }).tap()
  await expect(page.getByText('充值成功')).toBeVisible()
  await page.goBack()
  // Set while the wallet still covers the page: the second step back is what asks again, and it
  // must meet the new answers.
  await answer(page, '/pay/wallet/get', { balance: 27126 })
  await answer(page, '/tk/user/get', { ...user, point: 300 })
  await answer(page, '/promotion/coupon/page', { list: [], total: 14 })
  const asksAgain = page.waitForRequest(/tk\/user\/code/)
  await page.goBack()
  await asksAgain
  await shows('271.26', '300', '14')

  const before = asked.length
  await page.getByRole('button', { name: '空白' }).tap()
  await expect(text(page, '271.26')).toBeHidden()
  // Idle time lets work that is still pending finish, so that a late request would be noticed
  // below.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 5000 })))
  // While another tab is shown, becoming visible must not make this page load anything.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await answer(page, '/pay/wallet/get', { balance: 9900 })
  expect(asked.slice(before).filter((path) => path in userReplies)).toEqual([])
  await page.getByRole('button', { name: '我的' }).tap()
  await shows('99.00')

  await answer(page, '/pay/wallet/get', { balance: 100 })
  // The same event with the tab in view does load again: 100 cents show as 1.00.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await shows('1.00')
  // One request for goods in all: returning, switching tabs and the refresh of the amounts have
  // left the list alone.
  expect(timesAsked(goodsPath)).toBe(1)
})

test('the goods stay where they are when it turns out who the user is', async ({ page }) => {
  // The answer about the user is held back until release is called, so the goods load and scroll
  // before it.
  const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 0, data: user } }))
  let name = '保温杯'
  await openMePage(page, {
    components: [...ownComponents, { id: 'AppProductList', property: { dataType: 'listTbGoods' } }],
    replies: {
      '/tk/user/get': reply,
      [goodsPath]: (route: Route) => {
        // The number of the first goods on a page: page 3 gives 10 * 3 - 9 = 21, so 保温杯23 is the
        // third there.
        const first = 10 * Number(new URL(route.request().url()).searchParams.get('pageId')) - 9
        const list = Array.from({ length: 10 }, (_, index) => ({ title: `${name}${first + index}` }))
        return route.fulfill({ json: { code: 0, data: { list, total: 30 } } })
      },
    },
  })
  await expect(async () => {
    await page.locator('[data-scroller]').evaluate((scroller) => scroller.scrollBy(0, 600))
    await expect(text(page, '保温杯23')).toBeInViewport({ timeout: 300 })
  }).toPass()
  // Changed before the release, so the new name proves that the goods were loaded again. Number 23
  // is on page 3, so it stays in view only if the pages above return as well.
  name = '焖烧杯'
  release()
  await expect(text(page, '焖烧杯23')).toBeInViewport()
})

test('a pull that tells who the user is ends once all has come', async ({ page }) => {
  let isPulled = false
  const goodsAsked: Promise<void>[] = []
  // Settled by the second request for goods after the pull. Until then both replies are held, so a
  // pull that makes one request only would never end.
  const second = Promise.withResolvers<void>()
  await openMePage(page, {
    components: [...ownComponents, { id: 'AppProductList', property: { dataType: 'listTbGoods' } }],
    replies: {
      '/tk/user/get': (route: Route) =>
        isPulled ? route.fulfill({ json: { code: 0, data: user } }) : route.abort(),
      [goodsPath]: async (route: Route) => {
        if (isPulled) {
          goodsAsked.push(second.promise)
          if (goodsAsked.length > 1) second.resolve()
          await second.promise
        }
        await route.fulfill({ json: { code: 0, data: { list: [{ title: '保温杯' }], total: 1 } } })
      },
    },
  })
  await expect(text(page, '保温杯')).toBeVisible()
  // Set once the first goods are visible, so that the opening itself isn't held up.
  isPulled = true
  await pullDown(page)
  await expect(text(page, '成功了')).toBeInViewport()
})

test('a newer layout without this page leaves it empty, and another try asks for the next one', async ({
  page,
}) => {
  // Without an argument, user is undefined and drops out of the JSON, which gives a layout that
  // knows nothing of this page.
  const template = (user?: object) => ({
    property: { tabBar: { style: { tabStyle: '7' }, items: [{ text: '我的', url: '/mePage' }] } },
    user,
  })
  const layout = { components: [{ id: 'UserWallet' }] }
  // The phone has kept a layout with the page, but the server's newer one counts, even though it
  // leaves the page empty.
  await openMePage(page, {
    replies: { '/promotion/diy-template/used': template() },
    kept: template(layout),
  })
  await expect(page.getByText('暂无数据')).toBeVisible()
  await answer(page, '/promotion/diy-template/used', template(layout))
  // The retry has to ask for the layout itself again, not only for the data of its components.
  await page.getByText('点击重试').tap()
  await expect(text(page, '123.45')).toBeVisible()
})
