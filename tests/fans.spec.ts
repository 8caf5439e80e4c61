/*
 * These tests run the fans page against mocked levels and lists. `openFans` opens it with the two
 * levels 直属 and 二级, and a test replaces the replies it cares about. `namedAsAsked` puts the level
 * and the word of a request into the name of the fan it returns, so the screen itself shows which
 * request filled it. That is how the tests tell a fresh list from a stale one.
 */
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const fansPath = '/trade/brokerage-user/child-summary-page'
const tabs = [
  { title: '直属', level: 1, hasHb: true },
  { title: '二级', level: 2 },
]

/**
 * The replies of the test are spread last, so they win over the defaults for the same path.
 */
async function openFans(page: Page, replies: Record<string, unknown>, address = '/fans') {
  await openApp(page, {
    preferences: ownUser(),
    address,
    replies: { '/tk/user/fans/tab': tabs, '/tk/user/parent': { nickname: '13812345678' }, ...replies },
  })
}

/** Answers each request with one fan, named after the level and the word in it, and notes these. */
function namedAsAsked(asked: string[], wait: (name: string) => Promise<void> | undefined = () => undefined) {
  return async (route: Route) => {
    const { searchParams } = new URL(route.request().url())
    // A missing parameter would read as `null` here, so a fan called `1级` also shows that the page
    // sends an empty `nickname` when there is no word.
    const name = `${searchParams.get('level')}级${searchParams.get('nickname')}`
    // Noted before the wait, so a request counts even while its reply is held back.
    asked.push(name)
    await wait(name)
    await route.fulfill({ json: { code: 0, data: { list: [{ uid: 7, nickname: name }], total: 1 } } })
  }
}

async function search(page: Page, word: string) {
  await page.getByLabel('搜索用户昵称').fill(word)
  // The double click must lead to one search only; a second one would show up in the noted
  // requests.
  await page.getByRole('button', { name: '搜索', exact: true }).dblclick()
}

/**
 * Exact, because `1级` is also the beginning of `1级小明`.
 */
const fan = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('a word searches the fans of every level once, until the field is empty or the page closes', async ({
  page,
}) => {
  const asked: string[] = []
  await openFans(page, { [fansPath]: namedAsAsked(asked) })
  await expect(fan(page, '1级')).toBeVisible()
  await page.getByRole('tab', { name: '二级' }).tap()
  await expect(fan(page, '2级')).toBeInViewport()
  // The spaces around the word must not be sent, or the fan would be called `2级 小明 `.
  await search(page, ' 小明 ')
  await expect(fan(page, '2级小明')).toBeVisible()
  // Emptying the field is enough to get everybody back, without a tap on the button.
  await page.getByLabel('搜索用户昵称').fill('')
  await expect(fan(page, '2级')).toBeVisible()
  await page.getByLabel('搜索用户昵称').fill('小红')
  await page.keyboard.press('Enter')
  await expect(fan(page, '2级小红')).toBeVisible()
  // Four rounds with two levels each make eight requests: no word, 小明, the emptied field and 小红.
  // They are sorted because the order in which the levels ask does not matter.
  expect(asked.sort()).toEqual(['1级', '1级', '1级小明', '1级小红', '2级', '2级', '2级小明', '2级小红'])

  await page.getByRole('button', { name: '返回' }).tap()
  // A page that is opened anew has forgotten 小红, so its first fan is `1级` again.
  await openAddress(page, '/fans')
  await expect(fan(page, '1级')).toBeVisible()
})

test('the late reply to an earlier word changes nothing', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  // Holds back the direct fans for 小明 only; for other names `undefined` is awaited, which does not
  // delay the reply.
  const wait = (name: string) => (name === '1级小明' ? late.promise : undefined)
  await openFans(page, { [fansPath]: namedAsAsked([], wait) })
  await expect(fan(page, '1级')).toBeVisible()
  // The listener is set before the search starts, and looks for the encoded word, since that is
  // how it stands in the address.
  const isLate = page.waitForResponse((response) => response.url().includes(encodeURIComponent('小明')))
  await search(page, '小明')
  // The old total must go while the new word is loading.
  await expect(page.getByText('共有')).toHaveCount(0)
  await search(page, '小红')
  await expect(fan(page, '1级小红')).toBeVisible()
  late.resolve()
  // Only once the late reply has arrived in full do the next two checks prove that it was ignored.
  await (await isLate).finished()
  await expect(fan(page, '1级小红')).toBeVisible()
  await expect(fan(page, '1级小明')).toHaveCount(0)
})

test('levels or fans that do not load are no empty list', async ({ page }) => {
  await openFans(page, { '/tk/user/fans/tab': noAnswer, [fansPath]: noAnswer })
  await expect(page.getByText('网络异常')).toBeVisible()
  // The levels answer from now on but the fans still do not, so the failure moves from the whole
  // page into the panel of a level.
  await answer(page, '/tk/user/fans/tab', tabs)
  await page.getByText('点击重试').tap()
  await expect(page.getByRole('tabpanel').getByText('网络异常')).toBeVisible()
  // No total may stand beside a failure; `共有0人` is right only after the server has sent a total of
  // 0.
  await expect(page.getByText('共有')).toHaveCount(0)
  await answer(page, fansPath, { list: [], total: 0 })
  await page.getByText('点击重试').tap()
  await expect(page.getByText('共有0人')).toBeVisible()
  await expect(page.getByText('暂无数据')).toBeVisible()
})

test('an empty list of levels says so', async ({ page }) => {
  await openFans(page, { '/tk/user/fans/tab': [] })
  await expect(page.getByText('暂无数据')).toBeVisible()
})

test('a fan shows with the date of this place, and the inviter only above direct fans', async ({ page }) => {
  // 20:00 UTC on 8 March is 04:00 on 9 March eight hours further east, so the expected date only
  // comes out in local time.
  const joined = { brokerageTime: Date.parse('2026-03-08T20:00:00Z'), brokerageUserCount: 3 }
  const list = [
    { ...joined, nickname: '13912345678', level: 5 },
    { ...joined, nickname: '小明', level: 1 },
  ]
  await openFans(page, { [fansPath]: { list, total: 2 } })
  const direct = page.getByRole('tabpanel', { name: '直属' })
  await expect(direct.getByText('我的邀请人：138****5678')).toBeVisible()
  // A nickname that is a phone number loses its middle digits, 13912345678 becoming 139****5678,
  // while 小明 stays whole.
  await expect(direct.getByRole('article')).toHaveText([
    /139\*{4}5678加入日期：2026年03月09日用户数量：3$/,
    /小明加入日期：2026年03月09日用户数量：3$/,
  ])
  await expect(direct.getByRole('img', { name: '5级会员' })).toHaveCount(1)
  await page.getByRole('tab', { name: '二级' }).tap()
  const second = page.getByRole('tabpanel', { name: '二级' })
  await expect(second.getByText('共有2人')).toBeVisible()
  await expect(second.getByText('我的邀请人')).toHaveCount(0)
})

// The earnings must be asked for with 7 in both cases: `uid` wins over `id` where both exist, and
// `id` serves where it is alone.
for (const known of [{ uid: 7, id: 1 }, { id: '7' }]) {
  test(`what a fan with ${Object.keys(known)} may bring leads to their earnings`, async ({ page }) => {
    const list = [{ ...known, phone: '13912345678', fee: '￥1.5-3#2', updateTime: '2026-03-08 20:00' }]
    await openFans(page, { [fansPath]: { list, total: 1 } }, '/fansDetailPage?showName=小明')
    await expect(page.getByRole('heading', { name: '小明的用户' })).toBeVisible()
    await expect(fan(page, '13912345678')).toBeVisible()
    const asked = page.waitForRequest(/feedetail/)
    // The part after `#` in the fee is added to both ends of the range: 1.5 + 2 gives 3.50, and 3
    // + 2 gives 5.00.
    await page.getByRole('button', { name: '近30天预估 3.50-￥5.00' }).tap()
    await expect(page.getByRole('heading', { name: '139****5678的收益' })).toBeVisible()
    expect(new URL((await asked).url()).searchParams.get('uid')).toBe('7')
  })
}
