/*
 * These tests load the list of free meal shops page by page, with replies that are filtered out,
 * late, lost or repeated. `openList` opens it for a user in 杭州 and hands every request, with its
 * body parsed, to the `reply` of the test. The list goes on with the `pagePvId` of the last answer
 * and ends when that is empty, when no shops come or when the same ones come again.
 */
import { answer, openApp, ownUser } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { comeToRest, pullDown } from './swipe.ts'
import { expect, type Locator, type Page, type Route, test } from './test.ts'

interface Query {
  lat: string
  name?: string
  sort?: number
  pagePvid?: string
}

/**
 * The commission counts hundredths: 1250 is 12.50, which the card rounds to 13元.
 */
const activity = (id: string, planActivityType: string | undefined, inventory = 3) => ({
  poiEventId: id,
  planActivityType,
  inventory,
  totalInventory: 5,
  userMaxCommission: 1250,
  userRatio: 550,
})
const shop = (name: string, activities = [activity(name, '1')]) => ({
  name,
  planActivityInfoList: activities,
})
/**
 * Builds a reply, not a browser page, which is why the tests call theirs `view`.
 */
const page = (poiList: unknown[], pagePvId = 'next') => ({ json: { code: 0, data: { poiList, pagePvId } } })

const queryOf = (route: Route): Query => route.request().postDataJSON()

async function openList(view: Page, reply: (route: Route, query: Query) => unknown) {
  await openApp(view, {
    preferences: {
      ...ownUser(),
      curCity: '杭州',
      latitude: '30.27',
      longitude: '120.16',
    },
    address: '/baodanListPage',
    replies: { '/baodan/tasks': (route: Route) => reply(route, queryOf(route)) },
  })
}

test('what is not shown is passed over, ten pages in one go', async ({ page: view }) => {
  let asked = 0
  await openList(view, (route) => {
    asked++
    // Keyed by the number of the request. All the others get a shop with 成人用品 in its name, which
    // the list does not show.
    const shown = {
      1: [shop('面馆')],
      25: [shop('粥铺', [activity('1', undefined), activity('2', '2')])],
      26: [],
    }
    return route.fulfill(page(shown[asked as keyof typeof shown] ?? [shop(`成人用品${asked}`)]))
  })
  const more = view.getByRole('button', { name: '上拉加载更多' })
  await expect(view.getByText('面馆')).toBeVisible()
  // The first reply shows 面馆, the next ten show nothing. Then the list stops by itself and leaves
  // it to the user to go on.
  await expect.poll(() => asked).toBe(11)
  await expect(more).toBeVisible()
  // Asked once more after the button has appeared, to see that no further request has slipped out.
  expect(asked).toBe(11)
  await view.getByRole('button', { name: '无需评价' }).tap()
  // The filter hides 面馆 and goes on from where the list was: ten more in vain, 12 to 21.
  await expect.poll(() => asked).toBe(21)
  await expect(view.getByText('暂无数据')).toBeVisible()
  await more.tap()
  await expect(view.getByText('没有更多了')).toBeVisible()
  // The tap brings requests 22 to 26: the shop comes with 25, and the empty 26 ends the list.
  expect(asked).toBe(26)
  const card = view.getByRole('article', { name: '粥铺' })
  // Only one of the two activities of this shop counts as shown.
  await expect(card).toContainText('共 1 个活动活动1无需评价最高返13元剩余3份')
})

test('a reply for another word or city comes too late', async ({ page: view }) => {
  const late: (() => void)[] = []
  await openList(view, async (route, { name, lat }) => {
    // Holds back each request for 火锅. The comparison is exact, so the spaces typed around the word
    // must be gone.
    if (name === '火锅') await new Promise<void>((resolve) => late.push(resolve))
    await route.fulfill(page([shop(`${name ?? '全部'} ${lat}`)], ''))
  })
  await expect(view.getByText('全部 30.27')).toBeVisible()
  const field = view.getByRole('textbox', { name: '搜索店铺名称' })
  await field.fill(' 火锅 ')
  await field.press('Enter')
  await expect.poll(() => late.length).toBe(1)
  await view.getByRole('button', { name: '城市：杭州' }).tap()
  await view.getByRole('button', { name: '上海' }).first().tap()
  // The new city asks again for the same word, which makes two replies that wait.
  await expect.poll(() => late.length).toBe(2)
  await view.getByRole('button', { name: '清空' }).tap()
  // Without a word `name` has to be left out of the request; an empty one would not become 全部.
  await expect(view.getByText('全部 31.23')).toBeVisible()
  for (const reply of late) {
    // Set before the reply is let go, so that each late reply has arrived before the list is
    // looked at.
    const hasArrived = view.waitForEvent('requestfinished')
    reply()
    await hasArrived
  }
  await expect(view.getByText('全部 31.23')).toBeVisible()
  await expect(view.getByText('火锅')).toHaveCount(0)
})

test('a list that can not be loaded is asked for again with a tap', async ({ page: view }) => {
  let isLost = true
  await openList(view, (route) => (isLost ? route.abort() : route.fulfill(page([shop('川渝小馆')], ''))))
  const retry = view.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  isLost = false
  await retry.tap()
  await expect(view.getByText('川渝小馆')).toBeVisible()
  await expect(view.getByText('没有更多了')).toBeVisible()
})

test('the sheet of shops can be loaded again, too', async ({ page: view }) => {
  let isLost = true
  // Comes before the gallery opens, so that the first request of the shops already fails.
  await answer(view, '/baodan/tasks', (route: Route) =>
    isLost ? route.abort() : route.fulfill(page([shop('川渝小馆')], '')),
  )
  await openGallery(view, 'freeMeals')
  await view.getByRole('button', { name: '查看更多' }).tap()
  const sheet = view.getByRole('dialog')
  const retry = sheet.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  isLost = false
  await retry.tap()
  await expect(sheet.getByRole('article', { name: '川渝小馆' })).toContainText('剩余3份')
})

test('the shops go on after a pull in vain, until the server sends the last page again', async ({
  page: view,
}) => {
  let isLost = false
  // The first request carries no `pagePvid` and so counts as page 1.
  await openList(view, (route, { pagePvid = '1' }) => {
    // From page 6 on, the shops of page 5 come again, though with a new number to go on with. The
    // list must notice by the shops that nothing new arrives, or it would ask for ever.
    const number = Math.min(Number(pagePvid), 5)
    const shops = Array.from({ length: 10 }, (_, place) => shop(`${number}-${place}`))
    return isLost ? route.abort() : route.fulfill(page(shops, `${Number(pagePvid) + 1}`))
  })
  const scroller = view.locator('[data-scroller]').last()
  // One scroll reaches only the end of what has loaded so far, so it is repeated until the wanted
  // element is seen. The short timeout keeps each attempt brief.
  const scrollUntil = (seen: Locator) =>
    expect(async () => {
      await scroller.evaluate((list) => list.scrollTo(0, list.scrollHeight))
      await expect(seen).toBeInViewport({ timeout: 100 })
    }).toPass()
  await scrollUntil(view.getByRole('article', { name: '3-9' }))
  await scroller.evaluate((list) => list.scrollTo(0, 0))
  // The pull should start from a list that lies still at its top.
  await comeToRest(view, scroller)
  isLost = true
  const failure = view.waitForEvent('requestfailed')
  await pullDown(view)
  // The refresh has failed by now; the pages loaded before and the place to go on from must both
  // survive it.
  await failure
  isLost = false
  await scrollUntil(view.getByText('没有更多了'))
  // The locator accepts a single match, so this also fails if the repeated page was added twice.
  await expect(view.getByRole('article', { name: '5-9' })).toBeVisible()
})
