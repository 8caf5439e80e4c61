/*
 * Follows a search from the field through suggestions and history to the results of each platform.
 * platform makes a pretend shop that names its goods after the word asked for and records the
 * queries, so a test can tell from a title which search it came from, and from the record how
 * often and in which order the app asked. Promises held open by a test delay chosen replies, which
 * makes races between old and new answers repeatable.
 */
import { openApp, ownUser } from './openApp.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const noPopups = { '/app/activity/list': [] }
/** The operator has no page of his own for search results. */
const noResultPage = { ...noPopups, '/promotion/diy-page/get': {} }

type Query = Record<string, string>
const queryOf = (route: Route): Query => Object.fromEntries(new URL(route.request().url()).searchParams)

/** A platform whose goods are named after the word that was searched for. */
function platform(name: string, total = 10) {
  // The same array is handed to the test and goes on filling as requests arrive.
  const queries: Query[] = []
  const reply = (route: Route) => {
    const query = queryOf(route)
    queries.push(query)
    // Platforms name their page parameter differently, so the first one present counts. Pages
    // start at 1: with a total of 25, page 3 gives first = 20 and min(10, 5) = 5 goods, numbered
    // 21 to 25. Past the end the length is zero or negative, and Array.from makes an empty list of
    // it.
    const first = (Number(query.pageNo ?? query.pageId ?? query.page) - 1) * 10
    const list = Array.from({ length: Math.min(10, total - first) }, (_, index) => ({
      title: `${name}${query.keyWords ?? query.keyword}${first + index + 1}`,
      goodsId: `${first + index + 1}`,
      endPrice: 25.5,
      coupon: 3,
    }))
    return route.fulfill({ json: { code: 0, data: { list, total } } })
  }
  return { queries, reply }
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const resultsOf = (page: Page, name: string) => page.getByRole('tabpanel', { name, exact: true })

test('a search begins on the home page and leads to the page that the operator has for it', async ({
  page,
}) => {
  await openApp(page, { replies: noPopups })
  await page.getByRole('button', { name: '搜索', exact: true }).first().tap()
  const field = page.getByRole('textbox')
  await expect(field).toBeFocused()
  await field.pressSequentially('杯')
  await page.getByRole('button', { name: '陶瓷马克杯带盖勺' }).tap()
  await expect(page).toHaveURL(/customDirPage/)
  await expect(
    resultsOf(page, '精选')
      .getByText(/陶瓷马克杯带盖勺/)
      .first(),
  ).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/search/)
  // The word that was chosen must not be left in the field on return.
  await expect(field).toHaveValue('')
})

test('without such a page every platform shows what it has, to the end', { tag: '@old' }, async ({
  page,
}) => {
  const jd = platform('京东', 25)
  await openApp(page, { address: '/search', replies: { ...noResultPage, '/jd/goods/list': jd.reply } })
  const field = page.getByRole('textbox')
  await field.fill('保温杯')
  await field.press('Enter')
  await expect(page).toHaveURL(/searchResult/)
  for (const name of ['淘宝', '拼多多', '抖音', '唯品会']) {
    await tab(page, name).tap()
    await expect(
      resultsOf(page, name)
        .getByText(/保温杯/)
        .first(),
    ).toBeVisible()
  }
  await tab(page, '京东').tap()
  const results = resultsOf(page, '京东')
  // The list grows as pages arrive, so one jump to the bottom is not enough. The jump is repeated
  // until the last of the 25 goods is in view.
  await expect(async () => {
    await results
      .locator('[data-scroller]')
      .evaluate((scroller) => scroller.scrollTo(0, scroller.scrollHeight))
    await expect(results.getByText('京东保温杯25')).toBeInViewport({ timeout: 500 })
  }).toPass()
  await expect(results.getByText('我是有底线的')).toBeVisible()
  // Three pages hold 10, 10 and 5 goods. The exact list also rules out a page asked for twice and
  // a request beyond the end.
  expect(jd.queries.map(({ pageId }) => pageId)).toEqual(['1', '2', '3'])

  await page.getByRole('button', { name: '清空' }).tap()
  await expect(page).not.toHaveURL(/searchResult/)
  await expect(field).toBeFocused()
})

const byPriceAtJd = { sortName: 'price', sort: 'asc' }

// The two pages differ in what sorting one platform does to the next: isShared means that the
// order chosen at the first also holds for the second.
for (const { owner, orders, address, isShared } of [
  { owner: 'the application', orders: 'one order', address: '/searchResult?keyword=杯', isShared: true },
  {
    owner: 'the operator',
    orders: 'an order for each platform',
    address: '/customDirPage?id=3&keyword=杯',
    isShared: false,
  },
]) {
  test(`results on the page of ${owner} have ${orders}, and keep their place`, async ({ page }) => {
    const [taobao, jd] = [platform('淘宝'), platform('京东')]
    const replies = { ...noPopups, '/tao/goods/search': taobao.reply, '/jd/goods/list': jd.reply }
    await openApp(page, { address, replies })
    await tab(page, '淘宝').tap()
    await expect(page.getByText('淘宝杯1', { exact: true })).toBeVisible()
    const byPrice = (name: string) => resultsOf(page, name).getByRole('button', { name: '价格' })
    await byPrice('淘宝').tap()
    // The tap returns before the sorted request has reached the route, so the newest query is
    // polled.
    await expect.poll(() => taobao.queries.at(-1)?.sort).toBe('price_asc')
    await page.getByText('淘宝杯8', { exact: true }).scrollIntoViewIfNeeded()
    // Counted after scrolling, so that the comparison at the end concerns nothing but the return
    // to this tab.
    const asked = taobao.queries.length

    await swipe(page, resultsOf(page, '淘宝'), -250)
    await expect(page.getByText('京东杯1', { exact: true })).toBeVisible()
    // A single query means that the second platform was asked at once in its proper order, not
    // first unsorted and then again.
    expect(jd.queries).toHaveLength(1)
    if (isShared) expect(jd.queries[0]).toMatchObject(byPriceAtJd)
    else expect(jd.queries[0]).not.toMatchObject(byPriceAtJd)
    await expect(byPrice('京东')).toHaveAttribute('aria-pressed', `${isShared}`)

    await tab(page, '淘宝').tap()
    await expect(page.getByText('淘宝杯8', { exact: true })).toBeInViewport()
    // Coming back must show the kept list at its old place without another request.
    expect(taobao.queries).toHaveLength(asked)
  })
}

test('a slow platform and one that fails leave the others alone', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const [jd, pdd] = [platform('京东'), platform('拼多多')]
  let isOffline = true
  await openApp(page, {
    address: '/searchResult?keyword=杯',
    replies: {
      ...noPopups,
      '/jd/goods/list': (route: Route) => late.promise.then(() => jd.reply(route)),
      '/pdd/goods/list': (route: Route) => (isOffline ? route.abort() : pdd.reply(route)),
      '/pdd/goods/detail': { title: '拼多多杯1' },
    },
  })
  await tab(page, '京东').tap()
  await tab(page, '拼多多').tap()
  const retry = resultsOf(page, '拼多多').getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  late.resolve()
  await expect(resultsOf(page, '京东').getByText('京东杯1', { exact: true })).toBeAttached()
  // The late answer of the neighbour must not push the failed platform's retry button out of
  // sight.
  await expect(retry).toBeInViewport()
  isOffline = false
  await retry.tap()
  // The lookahead keeps the name from also matching 拼多多杯10, which is on the same page of ten.
  const goods = resultsOf(page, '拼多多').getByRole('button', { name: /拼多多杯1(?!\d)/ })
  // The price shown has the coupon taken off: 25.5 − 3 = 22.50.
  await expect(goods).toContainText('22.50')
  // The wait begins before the tap, since a request sent earlier than the wait would be missed.
  const detail = page.waitForRequest(/pdd\/goods\/detail\?goodsId=1$/)
  await goods.tap()
  await detail
})

test('what was found for the word before never shows under a new one', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const taobao = platform('淘宝')
  const answerLate = async (route: Route) => {
    // The old word alone is held back; the new one is answered at once and so overtakes it.
    if (queryOf(route).keyWords === '杯') await late.promise
    await taobao.reply(route)
  }
  await openApp(page, {
    address: '/searchResult?keyword=杯',
    replies: { ...noPopups, '/tao/goods/search': answerLate },
  })
  const field = page.getByRole('textbox')
  await field.fill('跑鞋')
  await field.press('Enter')
  await expect(page.getByText('淘宝跑鞋1', { exact: true })).toBeVisible()
  // Set up before the release, so the late response cannot slip by. Once it has arrived, the check
  // below tests something: the old goods had their chance to appear.
  const reply = page.waitForResponse((response) => response.url().includes(encodeURIComponent('杯')))
  late.resolve()
  await reply
  await expect(page.getByText('淘宝杯1', { exact: true })).not.toBeAttached()
  await expect(page.getByText('淘宝跑鞋1', { exact: true })).toBeVisible()
})

test('an empty field without a hot word searches nothing', async ({ page }) => {
  await openApp(page, { address: '/search', replies: { ...noPopups, '/tao/cms/hot-words': [] } })
  await expect(page.getByText('猜你想搜')).toBeVisible()
  await page.getByRole('textbox').press('Enter')
  // More than one button can bear this name, and a tap needs exactly one match, so the visible one
  // is picked.
  await page.getByRole('button', { name: '搜索', exact: true }).locator('visible=true').tap()
  await expect(page.getByRole('textbox')).toBeFocused()
  await expect(page).toHaveURL(/search$/)
})

test('only the newest suggestions show', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const suggest = async (route: Route) => {
    const { keyword } = queryOf(route)
    // The first letter's reply is held until the test releases it. The request for 杯 stays
    // unanswered, so whatever shows after it cannot come from its reply.
    if (keyword === '保') await late.promise
    if (keyword === '杯') return
    await route.fulfill({ json: { code: 0, data: [{ keyword: `${keyword}…` }] } })
  }
  await openApp(page, { address: '/search', replies: { ...noPopups, '/ku/associational/word': suggest } })
  const field = page.getByRole('textbox')
  const first = page.waitForRequest((request) => request.url().endsWith(encodeURIComponent('保')))
  await field.pressSequentially('保')
  // The second letter waits until the first request is really under way; typed together, the two
  // might lead to a single request and no race.
  await first
  await field.pressSequentially('温')
  await expect(page.getByRole('button', { name: '保温…' })).toBeVisible()
  // The address for 保温 ends in the code of 温, so this matches the older request alone.
  const reply = page.waitForResponse((response) => response.url().endsWith(encodeURIComponent('保')))
  late.resolve()
  await reply
  await expect(page.getByRole('button', { name: '保…' })).not.toBeAttached()

  await page.getByRole('button', { name: '清空' }).tap()
  await field.pressSequentially('杯')
  // The old suggestions must go without the help of a new reply, since none comes.
  await expect(page.getByRole('button', { name: '保温…' })).not.toBeAttached()
})

test('the history keeps its words until the server has cleared it', async ({ page }) => {
  let refuses = true
  // A refusal carries a message for the user; afterwards the request falls through to the usual
  // answer.
  const clear = (route: Route) =>
    refuses ? route.fulfill({ json: { code: 1, msg: '操作太频繁' } }) : route.fallback()
  await openApp(page, {
    address: '/search',
    preferences: ownUser(),
    replies: { ...noResultPage, '/tk/user/history/clear': clear },
  })
  // The button shows a shortened word, while the field must receive the full one.
  const long = page.getByRole('button', { name: '儿童保温杯 316不锈钢 大容量...' })
  await long.tap()
  await expect(page.getByRole('textbox')).toHaveValue('儿童保温杯 316不锈钢 大容量 带吸管')
  await page.goBack()

  await page.getByRole('button', { name: '清空搜索历史' }).tap()
  await expect(page.getByText('操作太频繁')).toBeVisible()
  await expect(long).toBeVisible()
  refuses = false
  await page.getByRole('button', { name: '清空搜索历史' }).tap()
  await expect(page.getByText('搜索历史')).toHaveCount(0)

  await page.getByRole('button', { name: '螺蛳粉' }).tap()
  await expect(
    resultsOf(page, '淘宝')
      .getByText(/螺蛳粉/)
      .first(),
  ).toBeVisible()
  await page.goBack()
  await expect(page.getByText('搜索历史')).toBeVisible()
  // With the history gone the word stood on one button, or the tap above would have failed. Now
  // the fresh entry in the history adds a second.
  await expect(page.getByRole('button', { name: '螺蛳粉' })).toHaveCount(2)
})
