/*
 * Takes goods to the confirmation page and checks the price, the choices that change it and the
 * order that results. The page asks for a settlement when it opens and again after a choice that
 * affects the price; the tests refuse, hold or lose such replies to bring about failures and late
 * answers. Where it matters what was sent, noteBodies collects the request bodies from the start,
 * and they are compared at the end. The cart of orderCart costs 213.90 yuan, which the coupon used
 * most here lowers to 183.90.
 */
import { loginPage, pageOf, spentBefore } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect, type Start } from './openApp.ts'
import { heldReply, loseReply, noAnswer, refuse, refuseToken } from './replies.ts'
import { putFinger, swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

const confirmation = (page: Page) => pageOf(page, '/mallOrderConfirmPage')
const cashier = (page: Page) => pageOf(page, '/mallCashierPage')
const sum = (page: Page) => confirmation(page).locator('footer strong')
/**
 * Disabled while a price is awaited, so tests wait for it to be enabled to know that a settlement
 * has arrived.
 */
const order = (page: Page) => confirmation(page).getByRole('button', { name: '提交订单' })
const points = (page: Page) => confirmation(page).getByRole('button', { name: '使用积分抵扣' })

/** What the server is asked, as it goes out. */
function noteBodies(page: Page, path: string) {
  // The list is handed out empty and filled by the listener, so this has to be called before the
  // first request that counts. A body is noted when its request is made, also if a route refuses
  // the request or cuts it off later.
  const bodies: Record<string, unknown>[] = []
  page.on('request', (request) => {
    if (new URL(request.url()).pathname === `/app-api${path}`) bodies.push(request.postDataJSON())
  })
  return bodies
}

/** A shirt, two notebooks and three pencils from the cart, for 213.90 yuan. */
async function orderCart(page: Page, replies?: Start['replies']) {
  // These replies hold from the first settlement on. A test that needs a price first calls answer
  // afterwards instead, because the route added last is asked first.
  await openApp(page, { preferences: ownUser(), address: '/mallCartPage', replies })
  await orderAll(page)
}

async function orderAll(page: Page) {
  await page.getByRole('button', { name: '全选' }).tap()
  await page.getByRole('button', { name: '去结算(3)' }).tap()
}

async function chooseCoupon(page: Page, name: string) {
  await confirmation(page).getByRole('button', { name: '优惠券' }).tap()
  await page.getByRole('button', { name }).first().tap()
  await page.getByRole('button', { name: '确认' }).tap()
}

async function chooseStore(page: Page) {
  await page.getByText('请选择自提门店', { exact: true }).tap()
  await page.getByText('南风生活馆·福田店').tap()
  await expect(confirmation(page).getByText('福华三路 268 号')).toBeVisible()
  await expect(order(page)).toBeEnabled()
}

test('a coupon that an order has taken is no longer offered on the page below', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/mallCouponListPage?tabIndex=1' })
  // Tied to the list page, which stays below the cart, the confirmation and the cashier. The count
  // has to fall from 3 to 2 there without the test going back to it.
  const coupons = pageOf(page, '/mallCouponListPage').getByText('年货节满减券')
  await expect(coupons).toHaveCount(3)
  await openAddress(page, '/mallCartPage')
  await orderAll(page)
  await chooseCoupon(page, '年货节满减券')
  await order(page).tap()
  await expect(cashier(page)).toBeVisible()
  await expect(coupons).toHaveCount(2)
})

test('three goods are sent, with a coupon and points, at the price in sight', { tag: '@old' }, async ({
  page,
}) => {
  const settled = noteBodies(page, '/trade/order/settlement')
  const created = noteBodies(page, '/trade/order/create')
  await orderCart(page)
  await expect(confirmation(page).getByRole('article')).toHaveCount(3)
  await expect(sum(page)).toHaveText('¥213.90')
  await chooseCoupon(page, '年货节满减券')
  await expect(sum(page)).toHaveText('¥183.90')
  // The expected sum is worked out from the points on the page, in fen: 18,390 is the price after
  // the coupon, so 1,000 points would leave 17,390, shown as ¥173.90.
  const held = await confirmation(page).getByText('当前积分').innerText()
  // A point is worth a fen.
  const left = ((18_390 - Number(held.replace('当前积分 ', ''))) / 100).toFixed(2)
  await confirmation(page).getByText('当前积分').tap({ force: true })
  await expect(sum(page)).toHaveText(`¥${left}`)
  await confirmation(page).getByLabel('备注').fill('周末送')
  await order(page).tap()
  await expect(cashier(page).getByText(left).first()).toBeVisible()
  await expect(confirmation(page)).toHaveCount(0)

  // One settlement on arrival and one for each of the two choices, the last carrying the coupon
  // along with the points. The remark changes no price and so asks for none.
  expect(settled.map(({ addressId, couponId, pointStatus }) => [addressId, couponId, pointStatus])).toEqual([
    [1, undefined, false],
    [1, 502, false],
    [1, 502, true],
  ])
  expect(created).toMatchObject([{ addressId: 1, couponId: 502, pointStatus: true, remark: '周末送' }])
  // The confirmation page is gone once the order exists, so the way back from the cashier leads
  // straight to the cart.
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(page.getByText('共0件商品')).toBeVisible()
})

test('ordered goods leave the cart before its new list has come', async ({ page }) => {
  await orderCart(page)
  // Held only now, when the cart has loaded its first list: the reload after the order has to
  // wait, and the count of 0 must come from the application itself.
  const list = heldReply((route) => route.continue())
  await answer(page, '/trade/cart/list', list.reply)
  await order(page).tap()
  await expect(cashier(page)).toBeVisible()
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(page.getByText('共0件商品')).toBeVisible()
  list.release()
  await expect(page.getByRole('article')).toHaveCount(1)
})

test('an order that is fetched needs a store and somebody to fetch it', async ({ page }) => {
  const settled = noteBodies(page, '/trade/order/settlement')
  const created = noteBodies(page, '/trade/order/create')
  await orderCart(page)
  await page.getByRole('button', { name: '到店自提' }).tap()
  await expect(order(page)).toBeEnabled()
  // The checks come one at a time: the store, then whether name and number are filled in, then the
  // length of the name, then the number. A name of one character and the number beginning with 128
  // are both wrong below, yet the name is complained about first.
  const orderAndHear = async (text: string) => {
    await order(page).tap()
    await expect(page.getByText(text)).toBeVisible()
  }
  await orderAndHear('请选择自提门店地址')
  await chooseStore(page)
  await orderAndHear('请填写联系人或联系人电话')
  await page.getByLabel('联系人').fill('林')
  await page.getByLabel('联系电话').fill('12800138000')
  await orderAndHear('联系人姓名需2-16个字符')
  await page.getByLabel('联系人').fill('林晓南')
  await orderAndHear('请输入正确的手机号码')
  await page.getByLabel('联系电话').fill('13800138000')
  await order(page).tap()
  await expect(cashier(page)).toBeVisible()

  expect(settled.map(({ addressId, pickUpStoreId }) => [addressId, pickUpStoreId])).toEqual([
    [1, undefined],
    [1, undefined],
    [1, 2],
  ])
  // The four taps that met a complaint sent nothing. The address went along with the settlements,
  // but an order to be fetched must not carry it.
  expect(created).toHaveLength(1)
  expect(created[0]).toMatchObject({ deliveryType: 2, pickUpStoreId: 2, receiverName: '林晓南' })
  expect(created[0]).not.toHaveProperty('addressId')
})

test('of quick choices the last one counts, and until it has a price nothing can be ordered', async ({
  page,
}) => {
  await orderCart(page)
  await expect(sum(page)).toHaveText('¥213.90')
  const late = Promise.withResolvers<void>()
  const lateHasCome = Promise.withResolvers<void>()
  const last = Promise.withResolvers<void>()
  // Choosing points sends pointStatus true and waits for late; taking them back sends false and
  // waits for last. As last is released first, the reply to the outdated choice arrives after the
  // valid one and must change neither the price nor the button.
  await answer(page, '/trade/order/settlement', async (route: Route) => {
    const response = await route.fetch()
    const isLate = route.request().postDataJSON().pointStatus
    await (isLate ? late : last).promise
    await route.fulfill({ response })
    if (isLate) lateHasCome.resolve()
  })
  await points(page).tap()
  await expect(order(page)).toBeDisabled()
  await points(page).tap()
  await expect(order(page)).toBeDisabled()
  last.resolve()
  await expect(order(page)).toBeEnabled()
  late.resolve()
  await lateHasCome.promise
  await expect(points(page)).toHaveAttribute('aria-pressed', 'false')
  await expect(sum(page)).toHaveText('¥213.90')
})

test('goods from the cart stay in sight while the server has no price for them', async ({ page }) => {
  await orderCart(page, { '/trade/order/settlement': refuse('库存不足') })
  await expect(confirmation(page).getByText('库存不足')).toBeVisible()
  await expect(confirmation(page).getByRole('article', { name: /./ })).toHaveCount(3)
  await expect(confirmation(page).getByText('¥0.00')).toHaveCount(0)
})

test('a refused settlement says why and is asked for again; refused points are taken back', async ({
  page,
}) => {
  await orderCart(page)
  await expect(sum(page)).toHaveText('¥213.90')
  // Points and a coupon fail in different ways. Refused points are switched back, and the earlier
  // price still stands; a refused coupon stays chosen, so no old price may be shown until the
  // retry, which brings 183.90.
  await answer(page, '/trade/order/settlement', refuse('优惠券已被使用'))
  await points(page).tap()
  await expect(page.getByText('积分抵扣设置失败，请重试')).toBeVisible()
  await expect(points(page)).toHaveAttribute('aria-pressed', 'false')
  await expect(order(page)).toBeEnabled()

  await chooseCoupon(page, '年货节满减券')
  await expect(page.getByRole('alert')).toHaveText('优惠券已被使用')
  await expect(confirmation(page).getByText('¥213.90')).toHaveCount(0)
  await answer(page, '/trade/order/settlement', (route: Route) => route.continue())
  await page.getByRole('button', { name: '点击重试' }).tap()
  await expect(sum(page)).toHaveText('¥183.90')
})

test('the failure of a choice goes with the next one, and a tap on it never orders', async ({ page }) => {
  const created = noteBodies(page, '/trade/order/create')
  await orderCart(page)
  await expect(sum(page)).toHaveText('¥213.90')
  await answer(page, '/trade/order/settlement', refuse('积分不足'))
  await points(page).tap()
  await expect(page.getByText('积分抵扣设置失败，请重试')).toBeVisible()
  const withCoupon = heldReply(noAnswer)
  await answer(page, '/trade/order/settlement', withCoupon.reply)
  await chooseCoupon(page, '年货节满减券')
  await expect(order(page)).toBeDisabled()
  withCoupon.release()

  const retry = page.getByRole('button', { name: '点击重试' })
  const { x = 0, y = 0 } = (await retry.boundingBox()) ?? {}
  // The finger comes down on the retry button, reconnect brings a price, and only then does it
  // lift, when ordering is possible again. That lift must not order: the tap that follows has to
  // send the single body counted below.
  const finger = await putFinger(page, [x + 20, y + 20])
  await answer(page, '/trade/order/settlement', (route: Route) => route.continue())
  await reconnect(page)
  await expect(order(page)).toBeEnabled()
  await finger.lift()
  await order(page).tap()
  await expect(cashier(page)).toBeVisible()
  expect(created).toHaveLength(1)
})

for (const [name, reply] of [
  ['is refused', refuse('优惠券已被使用')],
  [
    'takes nothing off any longer',
    async (route: Route) => {
      // Drops the coupon on the way, so the server answers with the full price. The application
      // has to notice that the coupon had no effect although the reply is a success.
      const { couponId: _, ...order } = route.request().postDataJSON()
      await route.fulfill({ response: await route.fetch({ postData: order }) })
    },
  ],
] as const) {
  test(`a chosen coupon that ${name} is none any longer, and the order goes on without it`, async ({
    page,
  }) => {
    const created = noteBodies(page, '/trade/order/create')
    await orderCart(page)
    await chooseCoupon(page, '年货节满减券')
    await expect(sum(page)).toHaveText('¥183.90')
    // Only settlements with a coupon meet the failure. fallback hands the others on to earlier
    // routes or the server, so the full price can come back: 183.90 + 30.00 = 213.90.
    await answer(page, '/trade/order/settlement', (route: Route) =>
      route.request().postDataJSON().couponId ? reply(route) : route.fallback(),
    )
    await page.getByRole('button', { name: '到店自提' }).tap()
    await expect(page.getByText(/^(优惠券已被使用|该优惠券已不可用)$/)).toBeVisible()
    await expect(sum(page)).toHaveText('¥213.90')
    await page.getByRole('button', { name: '快递配送' }).tap()
    await order(page).tap()
    await expect(cashier(page)).toBeVisible()
    expect(created.map(({ couponId }) => couponId)).toEqual([undefined])
  })
}

test('a server that is asked too often takes no choice away', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/mallCartPage' })
  const askTooOften = async () => {
    const reply = (route: Route) => route.fulfill({ json: { code: 429, msg: '请求过于频繁' } })
    // With times: 1 the route is used up by one request, so the retry reaches the sandbox. Had the
    // coupon been dropped as after a refusal, the last price would be 213.90 and not 183.90.
    await page.route('**/trade/order/settlement', reply, { times: 1 })
  }
  await askTooOften()
  await orderAll(page)
  await page.getByRole('button', { name: '点击重试' }).tap()
  await expect(sum(page)).toHaveText('¥213.90')
  await askTooOften()
  await chooseCoupon(page, '年货节满减券')
  await page.getByRole('button', { name: '点击重试' }).tap()
  await expect(sum(page)).toHaveText('¥183.90')
})

test('whose session ends before the order logs in again and finds it as it was', async ({ page }) => {
  const preferences = ownUser()
  const { accessToken } = preferences
  await openApp(page, { preferences, address: '/mallCartPage' })
  await page.getByRole('button', { name: '去结算' }).tap()
  await confirmation(page).getByLabel('备注').fill('周末送')
  await answer(page, '/trade/order/create', refuseToken)
  await answer(page, '/tk/user/get', refuseToken)
  await order(page).tap()
  await expect(loginPage(page)).toBeVisible()
  // The refusals have to go before the login, or they would meet the new session as well. The
  // login then yields the same token, so it is the same user with the same cart.
  await page.unrouteAll()
  await answer(page, '/member/auth/social-login', { accessToken, expiresTime: 1, mobile: '13800138000' })
  await logInWithWeChat(page)
  const created = page.waitForRequest('**/trade/order/create')
  await order(page).tap()
  expect((await created).postDataJSON().remark).toBe('周末送')
  await expect(cashier(page)).toBeVisible()
})

test('the discount of activities is shown line by line, without that of members', async ({ page }) => {
  const preferences = ownUser()
  // A phone that members get cheaper and an umbrella at a lower price, both also in an activity for all of their kind.
  for (const skuId of [10_001_700, 10_000_500]) {
    await page.request.post('/app-api/trade/cart/add', {
      headers: { authorization: `Bearer ${preferences.accessToken}` },
      data: { skuId, count: 1 },
    })
  }
  await openApp(page, { preferences, address: '/mallCartPage' })
  await page.getByRole('button', { name: '去结算(4)' }).tap()
  await chooseCoupon(page, '新人无门槛券')
  await points(page).tap()
  await confirmation(page).getByRole('button', { name: '活动优惠' }).tap()
  // 80.00 + 6.11 = 86.11: the coupon and the points chosen above add nothing here. The array below
  // also fixes the number and the order of the lines.
  await expect(page.getByText('共优惠')).toHaveText('共优惠 ¥86.11')
  await expect(page.getByRole('listitem').filter({ hasText: '-¥' })).toHaveText([
    /胶囊口袋伞.*-¥6\.11/,
    /智能手机.*-¥80\.00/,
  ])
})

test('goods that are only handed out at a store and cost too many points: the reason is shown', async ({
  page,
}) => {
  // Refuses delivery, deliveryType 1, for one reason and pickup for another. The test taps
  // neither, so the page has to try pickup by itself after delivery has failed, and the second
  // reason is the one to be seen.
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallGoodsDetailPage?id=100003&activityId=1000039&type=point',
    replies: {
      '/trade/order/settlement': (route: Route) =>
        refuse(route.request().postDataJSON().deliveryType === 1 ? '不支持快递配送' : '积分不足')(route),
    },
  })
  await page.getByRole('button', { name: '立即兑换' }).tap()
  await page.getByRole('button', { name: '立即兑换' }).last().tap()
  await expect(confirmation(page).getByText('积分不足')).toBeVisible()
  await expect(confirmation(page).getByRole('article')).toHaveCount(1)
})

test('goods for points are not ordered again unasked after an order without a reply', async ({ page }) => {
  const created = noteBodies(page, '/trade/order/create')
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallGoodsDetailPage?id=100086&activityId=1000869&type=point',
    replies: { '/trade/order/create': loseReply },
  })
  await page.getByRole('button', { name: '立即兑换' }).tap()
  await page.getByRole('button', { name: '立即兑换' }).last().tap()
  await order(page).tap()
  await page.getByRole('button', { name: '留在本页' }).tap()
  await order(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  expect(created).toHaveLength(1)
})

test('goods for points that are only handed out at a store: nothing is to pay, and a lost connection changes nothing', async ({
  page,
}) => {
  let isLost = true
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallGoodsDetailPage?id=100003&activityId=1000039&type=point',
    replies: {
      '/trade/order/settlement': (route: Route) => (isLost ? route.abort() : route.continue()),
    },
  })
  await page.getByRole('button', { name: '立即兑换' }).tap()
  await page.getByRole('button', { name: '立即兑换' }).last().tap()
  const way = (name: string) => confirmation(page).getByRole('button', { name })
  await expect(confirmation(page).getByText('网络异常')).toBeVisible()
  await expect(way('快递配送')).toHaveAttribute('aria-pressed', 'true')
  const held = heldReply(noAnswer)
  // This newer route takes one settlement, that for pickup, and holds it; later ones go to the
  // route that aborts while isLost is true. The old message has to vanish as soon as a new answer
  // is awaited.
  await page.route('**/trade/order/settlement', held.reply, { times: 1 })
  await way('到店自提').tap()
  await expect(confirmation(page).getByText('网络异常')).toHaveCount(0)
  await way('快递配送').tap()
  held.release()
  await expect(confirmation(page).getByText('网络异常')).toBeVisible()
  isLost = false
  await confirmation(page).getByText('点击重试').tap()
  // Delivery was chosen last, but these goods can't be sent: the first reply that gets through
  // moves the choice to pickup.
  await expect(way('到店自提')).toHaveAttribute('aria-pressed', 'true')
  await expect(confirmation(page).getByText('兑换积分1600')).toBeVisible()
  await expect(sum(page)).toHaveText('¥0.00')
  await chooseStore(page)
  await page.getByLabel('联系人').fill('林晓南')
  await page.getByLabel('联系电话').fill('13800138000')
  await order(page).tap()
  await expect(pageOf(page, '/mallOrderDetailPage')).toBeVisible()
})

test('who is typing when the first price comes goes on typing', async ({ page }) => {
  await orderCart(page, { '/trade/order/settlement': noAnswer })
  await expect(confirmation(page).getByText('网络异常')).toBeVisible()
  const priced = heldReply((route: Route) => route.continue())
  await answer(page, '/trade/order/settlement', priced.reply)
  await page.getByRole('button', { name: '到店自提' }).tap()
  await page.getByLabel('联系人').tap()
  await page.keyboard.type('林')
  priced.release()
  await expect(order(page)).toBeEnabled()
  // Typed to whatever has the focus, not into the field by its label: if the arriving price
  // rebuilt the field or took the focus away, these characters would be missing.
  await page.keyboard.type('晓南')
  await expect(page.getByLabel('联系人')).toHaveValue('林晓南')
})

test('an address that is changed or deleted on the way to another one is never shown as it was', async ({
  page,
}) => {
  const settled = noteBodies(page, '/trade/order/settlement')
  await orderCart(page)
  const list = pageOf(page, '/addressList')
  const receiver = (name: string) => confirmation(page).getByRole('button', { name })
  const leaveList = () => list.getByRole('button', { name: '返回' }).tap()
  await receiver('林晓南').tap()
  await list.getByRole('button', { name: '编辑' }).first().tap()
  await page.getByLabel('收货人').fill('周小北')
  // Held so that the time between saving and the new list can be seen: the page must show that it
  // is loading.
  const changed = heldReply((route) => route.continue())
  await answer(page, '/member/address/list', changed.reply)
  await page.getByText('保存').tap()
  await expect(list).toBeVisible()
  await expect(page.getByRole('status', { name: '加载中' })).toBeVisible()
  changed.release()
  await expect(list.getByText('周小北')).toBeVisible()
  await leaveList()
  await receiver('周小北').tap()
  await swipe(page, list.getByText('周小北'), -180)
  await list.getByRole('button', { name: '删除' }).first().tap()
  await expect(list.getByText('周小北')).toHaveCount(0)
  await leaveList()
  await expect(receiver('请选择收货地址')).toBeVisible()
  await expect(order(page)).toBeEnabled()
  // Settlements on arrival, after the change and after the deletion. The address keeps its id 1
  // when it is changed, so comparing ids alone would not reveal that a new price is needed.
  expect(settled.map(({ addressId }) => addressId)).toEqual([1, 1, undefined])
})

test('an address that was chosen before the usual one has come gets the goods', async ({ page }) => {
  const created = noteBodies(page, '/trade/order/create')
  // The first attempt fails for all three, which leaves the page without an address and a price.
  // The retry then waits for one shared held reply, so a single release lets them all through.
  const needed = ['/trade/config/get', '/member/address/get-default', '/trade/order/settlement']
  await orderCart(page, Object.fromEntries(needed.map((path) => [path, noAnswer])))
  await expect(confirmation(page).getByText('网络异常')).toBeVisible()
  const usual = heldReply((route) => route.continue())
  for (const path of needed) await answer(page, path, usual.reply)
  await confirmation(page).getByText('点击重试').tap()
  await confirmation(page).getByRole('button', { name: '请选择收货地址' }).tap()
  // Listens before the release so that the response can't be missed. The usual address arrives
  // while the list is still open and must not displace the choice that follows.
  const usualCame = page.waitForResponse(/get-default/)
  usual.release()
  await usualCame
  await pageOf(page, '/addressList').getByText('林建国').tap()
  await expect(confirmation(page).getByText('林建国')).toBeVisible()
  await order(page).tap()
  await expect(cashier(page)).toBeVisible()
  expect(created).toMatchObject([{ addressId: 2 }])
})

test('where no goods are sent, a choice that fails brings back no earlier price', async ({ page }) => {
  await orderCart(page)
  await expect(sum(page)).toHaveText('¥213.90')
  await answer(page, '/trade/order/settlement', refuse('该地区不配送'))
  // The refusal belongs to the new address, while the only known price was for the old one. So
  // failed points lead back to that refusal, and the order button is absent instead of disabled.
  await confirmation(page).getByRole('button', { name: '林晓南' }).tap()
  await pageOf(page, '/addressList').getByText('林建国').tap()
  await expect(page.getByRole('alert')).toHaveText('该地区不配送')
  await points(page).tap()
  await expect(page.getByText('积分抵扣设置失败，请重试')).toBeVisible()
  await expect(page.getByRole('alert')).toHaveText('该地区不配送')
  await expect(order(page)).toHaveCount(0)
})

test('whose session has ended meanwhile is led to the login', async ({ page }) => {
  await orderCart(page)
  await expect(sum(page)).toHaveText('¥213.90')
  const unknown = (route: Route) => route.fulfill({ json: { code: 401, msg: '账号未登录' } })
  await answer(page, '/tk/user/get', unknown)
  await answer(page, '/trade/order/settlement', unknown)
  await page.getByRole('button', { name: '到店自提' }).tap()
  await expect(page.getByRole('alert')).toHaveText('请先登录')
  await page.getByRole('button', { name: '点击登录' }).tap()
  await expect(loginPage(page)).toBeVisible()
})

test('a refused order can be tried again, and two quick taps place one', async ({ page }) => {
  const created = noteBodies(page, '/trade/order/create')
  await orderCart(page, { '/trade/order/create': refuse('活动太火爆') })
  await order(page).tap()
  await expect(page.getByText('创建订单失败：活动太火爆')).toBeVisible()
  await answer(page, '/trade/order/create', (route: Route) => route.continue())
  await expect(order(page)).toBeEnabled()
  // Both clicks happen in one task, which leaves no time to draw the button as disabled between
  // them. It has to be enabled beforehand, as click does nothing on a disabled button. The two
  // bodies counted below are the refused attempt and one for both clicks.
  await order(page).evaluate((button) => {
    for (let tap = 0; tap < 2; tap++) (button as HTMLElement).click()
  })
  await expect(cashier(page)).toBeVisible()
  expect(created).toHaveLength(2)
})

test('an order without an answer may be there: the user is led to the list', async ({ page }) => {
  await orderCart(page, {
    '/trade/order/create': loseReply,
  })
  await order(page).tap()
  await expect(page.getByText('订单可能已经创建')).toBeVisible()
  // A touch at a bare point, whatever lies there. The offer to see the orders has to outlast it,
  // as the next tap needs it.
  await page.touchscreen.tap(187, 790)
  await page.getByText('查看订单', { exact: true }).tap()
  await expect(pageOf(page, '/mallOrderListPage')).toBeVisible()
})

test('an order that was created stays when it can not be loaded what there is to pay', async ({ page }) => {
  // answer wraps a plain object as a successful reply, so the order counts as created although its
  // details can't be loaded. The user has to hear of the success and land on the order's page.
  await orderCart(page, {
    '/trade/order/create': { id: 9, payOrderId: 0 },
    '/trade/order/get-detail': noAnswer,
  })
  await order(page).tap()
  await expect(page.getByText('订单创建成功')).toBeVisible()
  await expect(pageOf(page, '/mallOrderDetailPage')).toBeVisible()
})

for (const { type, id, activityId, button, price } of [
  { type: 'seckill', id: 100_001, activityId: 1_000_011, button: '立即抢购', price: '¥28.20' },
  { type: 'combination', id: 100_002, activityId: 1_000_023, button: '立即开团', price: '¥11.25' },
]) {
  test(`goods in an activity are ordered at its price: ${type}`, async ({ page }) => {
    const created = noteBodies(page, '/trade/order/create')
    await openApp(page, {
      preferences: ownUser(),
      address: `/mallGoodsDetailPage?id=${id}&activityId=${activityId}&type=${type}`,
    })
    await page.getByRole('button', { name: button }).tap()
    await page.getByRole('button', { name: button }).last().tap()
    await expect(sum(page)).toHaveText(price)
    await expect(confirmation(page).getByRole('button', { name: '优惠券' })).toHaveCount(0)
    await order(page).tap()
    await expect(cashier(page)).toBeVisible()
    // The key is made from the type: seckill gives seckillActivityId with the value 1000011. The
    // single entry also shows that one order was sent.
    expect(created).toMatchObject([{ [`${type}ActivityId`]: activityId }])
  })
}
