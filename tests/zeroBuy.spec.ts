/*
 * Follows goods with gift money from the list to their detail page and on to Taobao, and checks
 * what the pages do when replies are missing, late or refusing. The app starts at a given address
 * with Taobao installed, and with ownUser() unless other preferences are passed. Replies given at
 * the start can be replaced later by answer. One page can lie beneath another, so the locators for
 * list and detail look inside the page of their route.
 */
import { noteLaunches } from './launches.ts'
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser, type Start } from './openApp.ts'
import { heldReply, noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const taobao = 'com.taobao.taobao'
const list = (page: Page) => pageOf(page, '/zeroBuyPage')
const detail = (page: Page) => pageOf(page, '/zeroDetailPage')
const goods = (page: Page, title: string | RegExp) => list(page).getByRole('button', { name: title })
const buy = (page: Page) => page.getByRole('button', { name: '领券购买' })
const empty = (route: Route) => route.fulfill({ json: { code: 0, data: {} } })

function open(page: Page, address: string, replies = {}, preferences: Start['preferences'] = ownUser()) {
  return openApp(page, {
    preferences,
    phone: { installed: [taobao] },
    address,
    replies: { '/app/activity/list': [], ...replies },
  })
}

test('goods that cost nothing lead from their block to Taobao, and count as taken afterwards', async ({
  page,
}) => {
  const launches = noteLaunches(page)
  const property = { components: [{ id: 'AppZeroBuyImageBar', property: {} }] }
  await open(page, '/customDirPage?id=9', { '/promotion/diy-page/get': { property } })
  await pageOf(page, '/customDirPage').getByText('今日领取补贴').tap()
  const wanted = goods(page, /豆腐猫砂除臭 6L/)
  await expect(wanted).not.toContainText('已领补贴')
  await wanted.tap()
  await expect(detail(page).getByText('新人到手￥0.00')).toBeVisible()
  await buy(page).tap()
  await page.getByRole('button', { name: '确认授权' }).tap()
  await expect(page.getByLabel('淘宝授权')).toHaveCount(0)
  // The first tap ended in the authorisation, so buying takes a second one. The launches are
  // compared as a whole: exactly one may come of both taps.
  await buy(page).tap()
  await expect.poll(() => launches).toEqual([{ url: 'taobao://s.click.taobao.com/tb-100001' }])
  await page.goBack()
  await expect(wanted).toHaveCount(1)
  await expect(wanted).toContainText('已领补贴')
})

test('whoever comes back from goods finds their place in the list', async ({ page }) => {
  await open(page, '/zeroBuyPage')
  const far = list(page)
    .getByRole('button', { name: /先付款/ })
    .filter({ hasNotText: '已领完' })
    .last()
  const thirdPage = page.waitForResponse(/tlj\/goods\/list\?pageId=3/)
  // Each round scrolls by 600 and waits up to 300 ms. If the third page has not come by then, the
  // race yields undefined, the check fails and toPass begins another round.
  await expect(async () => {
    await list(page)
      .locator('[data-scroller]')
      .evaluate((scroller) => scroller.scrollBy(0, 600))
    expect(await Promise.race([thirdPage, page.waitForTimeout(300)])).toBeDefined()
  }).toPass()
  // Further goods may still come below, so the last ones don't stay the last.
  const wanted = list(page)
    .getByRole('button', { name: /先付款/ })
    .filter({ hasText: (await far.textContent()) ?? '' })
  await wanted.scrollIntoViewIfNeeded()
  const place = () =>
    list(page)
      .locator('[data-scroller]')
      .evaluate((scroller) => scroller.scrollTop)
  const before = await place()
  await wanted.tap()
  await expect(detail(page)).toBeVisible()
  // The list loads again on the way back, which could move it. Its place is therefore compared
  // only after the third page has come once more.
  const isLoadedAgain = page.waitForResponse(/tlj\/goods\/list\?pageId=3/)
  await page.goBack()
  await isLoadedAgain
  await expect(wanted).toBeInViewport()
  expect(await place()).toBe(before)
})

test('only an answer without goods says that they are gone, and closes exactly their page', async ({
  page,
}) => {
  const gone = page.getByText('商品已下架')
  // These preferences take the place of ownUser(), which is why buying leads to the login page
  // further down.
  await open(page, '/zeroBuyPage', { '/tao/goods/detail': noAnswer }, { agree: 'true' })
  await goods(page, /豆腐猫砂除臭 6L/).tap()
  const retry = detail(page).getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  await expect(gone).toBeHidden()

  const { release, reply } = heldReply(empty)
  await answer(page, '/tao/goods/detail', reply)
  await retry.tap()
  // Tapped while the reply is still held, so the login page already lies over the detail page when
  // the news comes that the goods are gone.
  await buy(page).tap()
  const login = loginPage(page)
  await expect(login).toBeVisible()
  release()
  await expect(gone).toBeVisible()
  await expect(detail(page)).toHaveCount(0)
  await expect(login).toBeVisible()
  // One step back leads to the list, as the detail page was taken out from beneath the login page.
  await page.goBack()
  await expect(goods(page, /豆腐猫砂除臭 6L/)).toBeVisible()
})

test('a purchase waits until it is known whether Taobao is authorised', async ({ page }) => {
  const asked: string[] = []
  page.on('request', (request) => request.url().includes('/tlj/goods/word') && asked.push(request.url()))
  const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 0, data: { auth: false } } }))
  await open(page, '/zeroDetailPage?goodsId=tb-100001', { '/tk/user/tbchannel/authed': reply })
  await buy(page).tap()
  await expect(page.getByRole('status', { name: /./ })).toBeVisible()
  release()
  await expect(page.getByRole('button', { name: '确认授权' })).toBeVisible()
  // The word may be asked for neither while the reply was held nor after it said that auth is
  // false.
  expect(asked).toEqual([])
})

test('whoever may have no gift money sees how to earn some; a lost answer is no refusal', async ({
  page,
}) => {
  await open(page, '/zeroDetailPage?goodsId=tb-100001', {
    '/tk/user/tbchannel/authed': { auth: true },
    '/tao/tlj/goods/word': noAnswer,
  })
  await buy(page).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // Without a reply nobody has refused, so no dialog may open. The code 1 below is a refusal, and
  // the dialog shows its msg.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await answer(page, '/tao/tlj/goods/word', (route: Route) =>
    route.fulfill({ json: { code: 1, msg: '领取次数已用完' } }),
  )
  await buy(page).tap()
  await expect(page.getByRole('dialog').getByText('领取次数已用完')).toBeVisible()
  await page.getByRole('button', { name: '去邀请>' }).tap()
  await expect(pageOf(page, '/sharePage')).toBeVisible()
})

test('what the user has taken decides what a tap does', async ({ page }) => {
  // The title doubles as goodsId, which makes the two items named 新的 the same goods.
  const item = (title: string, flags = {}) => ({ goodsId: title, title, startPrice: 20, coupon: 5, ...flags })
  const taken = { tljSend: true, tljGet: true }
  const items = [
    item('新的'),
    item('用过的', { ...taken, tljUse: true }),
    item('绑定的', { ...taken, tljUse: true, tljBind: true }),
    item('过期的', { ...taken, tljExpired: true }),
    item('新的', taken),
  ]
  // '/tao/tlj/use' gets no answer here, so taps on goods already taken have to be decided by their
  // flags alone.
  await open(page, '/zeroBuyPage', {
    '/tao/tlj/goods/list': { list: items },
    '/tao/tlj/use': noAnswer,
  })
  // Goods with gift money are not listed a second time without it.
  await expect(goods(page, /新的/)).toHaveCount(1)
  await goods(page, /过期的/).tap()
  await expect(page.getByText('补贴已过期', { exact: true }).last()).toBeVisible()
  // 绑定的 carries tljUse as well as tljBind, so being bound has to count before being used.
  // Otherwise its tap would ask for an order, as that on 用过的 does.
  for (const [title, answerTo, route] of [
    ['绑定的', '去查看>', '/orderList'],
    ['用过的', '去提交>', '/orderRetrieval'],
  ] as const) {
    await goods(page, title).tap()
    await page.getByRole('button', { name: answerTo }).tap()
    await expect(pageOf(page, route)).toBeVisible()
    await page.goBack()
  }
  await expect(detail(page)).toHaveCount(0)
})

test('an order that was handed in is not asked for again', async ({ page }) => {
  await open(page, '/zeroBuyPage')
  const bought = goods(page, /已购买/).first()
  await bought.tap()
  await page.getByRole('button', { name: '去提交>' }).tap()
  await page.getByPlaceholder('请输入或粘贴订单号').fill('260002375800001')
  // Waiting starts before the tap that causes the loading. The list has to be in before the second
  // tap on the goods, which could otherwise still meet their old state.
  const isLoadedAgain = page.waitForResponse(/tlj\/goods\/list/)
  await page.getByRole('button', { name: '提交订单' }).tap()
  await isLoadedAgain
  await page.goBack()
  await bought.tap()
  await expect(page.getByText('已绑定订单')).toBeVisible()
})

test('whether the user may buy is asked again by a tap', async ({ page }) => {
  await open(page, '/zeroBuyPage', { '/tao/tlj/use': noAnswer })
  const wanted = goods(page, /豆腐猫砂除臭 6L/)
  await wanted.tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(detail(page)).toHaveCount(0)
  // Here canBuy stands beside code, not inside data. The failure of the first tap must not be
  // kept: the second has to ask again to reach the detail page.
  await answer(page, '/tao/tlj/use', (route: Route) => route.fulfill({ json: { code: 0, canBuy: true } }))
  await wanted.tap()
  await expect(detail(page)).toBeVisible()
})
