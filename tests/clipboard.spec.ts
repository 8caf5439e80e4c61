/*
 * Checks what the application does with text the user copied elsewhere. `openWithCopied` starts
 * it, puts a text on the clipboard and signals the return; the application then posts the text to
 * `/tao/parse/content` and offers the result in a dialog. Replies that are held back, refused or
 * lost show that a text is not forgotten before it has been dealt with, and that one already
 * offered does not come up again. Clipboard permissions belong to the browser context, and reading
 * is allowed only once a test has written its own text.
 */
import { button, pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { heldReply, noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

/**
 * A bar with two entries. `openWithCopied` takes the visible bar as the sign that the application
 * has started.
 */
const template = {
  property: {
    tabBar: {
      style: { tabStyle: '7' },
      items: [
        { text: 'AI', url: '/aiAssistantPage' },
        { text: '我的', url: '/blankPage' },
      ],
    },
  },
  home: { page: {} },
}

/** Only now may the application read: until here an earlier test's text lies on the clipboard. */
async function copy(page: Page, text: string) {
  await page.context().grantPermissions(['clipboard-write'])
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
  await page.context().grantPermissions(['clipboard-read'])
}

/** The user comes back from another application. */
const resume = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
/**
 * Works only after `copy`, which grants the permission to read.
 */
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText())

/**
 * Without `preferences` the user has agreed to the terms but is a guest; tests that need an
 * account pass `ownUser()`. The given replies are spread last, so they can replace the template as
 * well.
 */
async function openWithCopied(
  page: Page,
  text: string,
  replies: Record<string, unknown> = {},
  preferences: Record<string, string> = { agree: 'true' },
) {
  await openApp(page, {
    preferences,
    replies: { '/promotion/diy-template/used': template, ...replies },
  })
  // The order matters: an event sent before the application listens for it would be lost, and the
  // text would not be looked up.
  await expect(page.getByRole('navigation')).toBeVisible()
  await copy(page, text)
  await resume(page)
}

const claim = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '领取优惠' }).tap()

// `authorisation` is the button of a further question and is set only where one comes before the
// goods. A row without `replies` passes undefined, for which `openWithCopied` takes its default.
// The last row sets its own answer, whose `platType` 9 leads to the general `/detail`.
for (const { platform, text, replies, authorisation, opened } of [
  {
    platform: 'Taobao',
    text: '复制这条 https://m.tb.cn/h.5xYz 去淘宝',
    authorisation: '确认授权',
    opened: '/webview',
  },
  { platform: 'JD', text: 'https://item.m.jd.com/product/100012.html', opened: '/detailJD' },
  {
    platform: 'Pinduoduo',
    text: 'https://mobile.yangkeduo.com/goods.html?goods_id=7',
    authorisation: '不要返利，直接购买',
    opened: '/detailPDD',
  },
  {
    platform: 'an unknown platform',
    text: 'https://shop.example/7.html',
    replies: { '/tao/parse/content': { title: '保温杯', goodsId: 'tb-100001', platType: 9 } },
    opened: '/detail',
  },
]) {
  test(`a copied link of ${platform} leads to its goods`, async ({ page }) => {
    await openWithCopied(page, text, replies, ownUser())
    await expect(page.getByText('已为您找到')).toBeVisible()
    // Polled, because the clipboard may change a moment after the dialog appears.
    await expect.poll(() => clipboard(page)).toBe('')
    await claim(page)
    if (authorisation) await page.getByRole('button', { name: authorisation }).tap()
    await expect(pageOf(page, opened)).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  })
}

test('what is copied while an earlier text is looked up is offered next', async ({ page }) => {
  const path = '/tao/parse/content'
  // Holds back the look-up of the first text until `release`, so that the second can be copied in
  // between.
  const { release, reply } = heldReply((route) => route.fallback())
  const isLookedUp = page.waitForRequest(`**${path}`)
  await openWithCopied(page, 'https://item.jd.com/7.html', { [path]: reply })
  // The first text must have been read and sent before the clipboard is overwritten, or it would
  // never be looked up.
  await isLookedUp
  await copy(page, '轻薄羽绒服')
  release()
  await expect(page.getByText('已为您找到')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // The second text was copied during the look-up, so finishing the first must have left it on the
  // clipboard. Coming back then posts it.
  const next = page.waitForRequest(`**${path}`)
  await resume(page)
  expect((await next).postDataJSON()).toEqual({ content: '轻薄羽绒服' })
})

test('an invitation with goods keeps its code and shows the goods', async ({ page }) => {
  const request = page.waitForRequest('**/tao/parse/content')
  // The copied text holds both a code and a link: `VIP88` is stored, and only the link goes into
  // the look-up.
  await openWithCopied(page, '%VIP88$%$https://item.jd.com/7.html%')
  expect((await request).postDataJSON()).toEqual({ content: 'https://item.jd.com/7.html' })
  await expect(page.getByText('已为您找到')).toBeVisible()
  // Waits for the value, as it may be stored later than the dialog appears.
  await page.waitForFunction(() => localStorage.getItem('CapacitorStorage.inviteCode') === 'VIP88')
})

test('a guest logs in and finds the goods offered again', async ({ page }) => {
  await openWithCopied(page, 'https://item.jd.com/7.html')
  await claim(page)
  await expect(pageOf(page, '/login')).toBeVisible()
  // Giving up the login must bring the dialog back, so that the goods can be claimed a second
  // time.
  await page.goBack()
  await claim(page)
  await logInWithWeChat(page)
  await expect(pageOf(page, '/login')).toHaveCount(0)
  // After the login the offer is still open, and this time claiming leads to the goods.
  await claim(page)
  await expect(pageOf(page, '/detailJD')).toBeVisible()
  // Once the goods were opened the offer is settled, so going back must not show it again.
  await page.goBack()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('the price of copied goods can be watched', async ({ page }) => {
  await openWithCopied(page, 'https://item.jd.com/7.html', {}, ownUser())
  await page.getByRole('dialog').getByRole('button', { name: '降价提醒' }).tap()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  // Setting the alert turns the button for it into this one, which leads to the list of alerts.
  await page.getByRole('button', { name: '已监控' }).tap()
  await expect(pageOf(page, '/priceAlertPage').getByText('监控价').first()).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

// Each row has a page, a text that shows it has loaded, and the text expected once the alert is
// set.
for (const [address, before, after] of [
  ['/priceAlertPage?tabIndex=1', '监控价:', '监控价: ¥6.54'],
  ['/detailJD?goodsId=jd-100176', '降价提醒', '已监控'],
] as const) {
  test(`an alert for copied goods shows under their dialog, on ${address}`, async ({ page }) => {
    await openApp(page, { preferences: ownUser(), address })
    // Pages are found by their path, so the query is cut off: `/priceAlertPage?tabIndex=1` gives
    // `/priceAlertPage`.
    const below = pageOf(page, address.split('?')[0] ?? '')
    await expect(below.getByText(before).first()).toBeVisible()
    await copy(page, 'https://item.jd.com/7.html')
    await resume(page)
    const dialog = page.getByRole('dialog')
    await dialog.getByRole('button', { name: '降价提醒' }).tap()
    await dialog.getByRole('textbox').fill('6.54')
    await dialog.getByRole('button', { name: '确定' }).tap()
    // The page under the dialog has to take over the new alert without being opened again.
    await expect(below.getByText(after)).toBeVisible()
  })
}

// Four answers that all mean nothing was found: a plain error, a missing login, an error whose
// data has only null fields, and a success without data.
for (const nothing of [
  { code: 1, msg: '没有找到' },
  { code: 401, msg: '账号未登录' },
  { code: 1, msg: '没有找到', data: { title: null, originContent: null } },
  { code: 0, data: null },
]) {
  test(`after ${JSON.stringify(nothing)} a text can be searched for; without an answer it is offered the next time`, async ({
    page,
  }) => {
    // Used up one by one: the first look-up gets no answer, the second a body that is not JSON,
    // and later ones get `nothing`. A handler in this queue must return a promise; if it returned
    // undefined, `??` would answer the same route a second time.
    const replies = [noAnswer, (route: Route) => route.fulfill({ body: '<html>' })]
    await openWithCopied(page, '轻薄羽绒服', {
      '/tao/parse/content': (route: Route) => replies.shift()?.(route) ?? route.fulfill({ json: nothing }),
    })
    // The number of returns needed is not fixed, so each round signals another one and waits
    // briefly for the dialog.
    await expect(async () => {
      await resume(page)
      await expect(page.getByText('暂无优惠')).toBeVisible({ timeout: 500 })
    }).toPass()
    // Proves that both failed look-ups really took place before the text was offered.
    expect(replies).toEqual([])
    await page.getByRole('button', { name: '全网搜索' }).tap()
    await expect(page.getByRole('textbox', { name: '搜索' })).toHaveValue('轻薄羽绒服')
  })
}

test('goods without an offer are searched for by their title, not by the link that was copied', async ({
  page,
}) => {
  // `originContent` equals the copied link, so the search box shows which of the two fields was
  // used.
  const goods = { title: '保温杯', originContent: 'https://item.jd.com/7.html' }
  await openWithCopied(page, goods.originContent, {
    '/tao/parse/content': (route: Route) =>
      route.fulfill({ json: { code: 1, msg: '暂无优惠', data: goods } }),
  })
  await expect(page.getByRole('dialog').getByText('保温杯')).toBeVisible()
  await page.getByRole('button', { name: '全网搜索' }).tap()
  await expect(page.getByRole('textbox', { name: '搜索' })).toHaveValue('保温杯')
})

test("a parcel's number for which nothing is found can still be pasted, and is offered again only when it is copied anew", async ({
  page,
}) => {
  const parcel = 'SF1234567890123'
  await openWithCopied(page, parcel, { '/tao/parse/content': refuse() })
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText(parcel)
  // Only the first line break is removed before comparing, so the text may differ from the copied
  // one by one added break and nothing else.
  await expect.poll(async () => (await clipboard(page)).replace('\n', '')).toBe(parcel)
  await page.goBack()
  await expect(dialog).toHaveCount(0)
  // Counting starts after the first look-up, so the final 1 stands for the new number alone.
  // Coming back with the old one must send nothing.
  let lookUps = 0
  await answer(page, '/tao/parse/content', (route: Route) => {
    lookUps++
    return refuse()(route)
  })
  await resume(page)
  await copy(page, `${parcel}4`)
  await resume(page)
  await expect(dialog).toContainText(`${parcel}4`)
  expect(lookUps).toBe(1)
})

test('a link that was copied before the session ended is offered the next time', async ({ page }) => {
  const path = '/tao/parse/content'
  let isRefused = false
  await openWithCopied(
    page,
    'https://item.jd.com/7.html',
    {
      [path]: async (route: Route) => {
        // The flag is set after the refusal has been sent, so the poll below passes only once the
        // application has its answer. From then on requests fall through to the usual reply.
        if (isRefused) return route.fallback()
        await refuseToken(route)
        isRefused = true
      },
    },
    ownUser(),
  )
  await expect.poll(() => isRefused).toBe(true)
  await expect(async () => {
    await resume(page)
    await expect(page.getByRole('dialog')).toBeVisible({ timeout: 500 })
  }).toPass()
  await expect(page.getByText('已为您找到')).toBeVisible()
})

test('nor is a copied link lost on whose session turns out to have ended after the start', async ({
  page,
}) => {
  const path = '/tao/parse/content'
  // The request for the user is held, so the application starts as if the session were still good.
  const user = heldReply(refuseToken)
  const refusal = page.waitForResponse(`**${path}`)
  const replies = {
    '/tk/user/get': user.reply,
    // Only requests that carry the session are refused. The link can therefore be found only after
    // the application has dropped the session and asks as a guest.
    [path]: (route: Route) =>
      route.request().headers().authorization ? refuseToken(route) : route.fallback(),
  }
  await openWithCopied(page, 'https://item.jd.com/7.html', replies, ownUser())
  // The look-up is refused first, and the held request for the user after it.
  await refusal
  user.release()
  await expect(async () => {
    await resume(page)
    await expect(page.getByRole('dialog')).toBeVisible({ timeout: 500 })
  }).toPass()
  await expect(page.getByText('已为您找到')).toBeVisible()
})

test('the assistant is offered a copied text once, and takes it when the user agrees', async ({ page }) => {
  const path = '/promotion/diy-template/used'
  // The template lies in the preferences too, so the bar can be drawn before the server's answer
  // arrives.
  await openApp(page, {
    preferences: { ...ownUser(), mainTemplate: JSON.stringify(template) },
    replies: {
      '/app/common': { searchMode: 1 },
      // A template without the assistant, which comes too late for the bar.
      [path]: async (route: Route) => {
        await page.getByRole('navigation').waitFor()
        await route.fulfill({ json: { code: 0, data: { property: { tabBar: { items: [{}] } } } } })
      },
    },
  })
  await page.waitForResponse((response) => response.url().includes(path))
  await button(page, '我的').tap()
  const dialog = page.getByRole('dialog')
  await copy(page, '轻薄羽绒服')
  await resume(page)
  await dialog.getByRole('button', { name: '暂不需要' }).tap()
  await expect(dialog).toHaveCount(0)
  // Coming back with the declined text unchanged must not offer it again; the dialog awaited below
  // has to be about the newly copied one.
  await resume(page)
  await copy(page, '儿童雨衣')
  await resume(page)
  await expect(dialog).toContainText('儿童雨衣')
  await dialog.getByRole('button', { name: '去查券' }).tap()
  await expect(page.getByRole('log')).toContainText('儿童雨衣')
  expect(await clipboard(page)).toBe('')
})
