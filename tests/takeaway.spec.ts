import { allowClipboard, copiedText } from './copiedText.ts'
import { noteLaunches } from './launches.ts'
import { pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { noAnswer, refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const meituan = 'com.sankuai.meituan'
const taobao = 'com.taobao.taobao'
const weChat = 'com.tencent.mm'

async function openPage(page: Page, address: string, installed = [weChat], replies = {}) {
  await openApp(page, {
    preferences: ownUser(),
    address,
    phone: { installed },
    replies,
  })
}

/** Toasts are nameless. */
const loading = (page: Page) => page.getByRole('status', { name: /./ })
const meituanPage = { userName: 'gh_23456789abcd', path: '/index/pages/h5/h5?activity=mt-1' }

const claims = [
  { address: '/waimai', button: '美团外卖', app: weChat, opens: meituanPage },
  {
    address: '/waimai',
    button: '淘宝闪购',
    app: weChat,
    opens: { userName: 'gh_3456789abcde', path: 'pages/activity/index?id=tb-1' },
  },
  { address: '/meiTuanPage', button: '美团外卖', app: weChat, opens: meituanPage },
  { address: '/waimaiNewPage', button: '领红包', app: weChat, opens: meituanPage },
  {
    address: '/waimaiNewPage',
    button: '领红包',
    app: meituan,
    opens: { url: 'imeituan://www.meituan.com/web?activity=mt-1' },
  },
  {
    address: '/waimaiNewPage?mtSelected=false',
    button: '领红包',
    app: taobao,
    opens: { url: 'taobao://m.taobao.com/tbopen/index.html?activity=tb-1' },
  },
  {
    address: '/mtActivityPage',
    button: '立即领取',
    app: meituan,
    opens: { url: 'imeituan://www.meituan.com/web?activity=mt-3' },
  },
  {
    address: '/didiActivityPage',
    button: '领券打车',
    app: weChat,
    opens: { userName: 'gh_456789abcdef', path: 'pages/index/index?activity=101' },
    noLink: '滴滴活动转链失败',
  },
]

for (const { address, button, app, opens, noLink = '转链失败，请稍后重试' } of claims) {
  test(`"${button}" on ${address} says what went wrong, then opens ${app}`, async ({ page }) => {
    const launches = noteLaunches(page)
    const words = /\/app-api\/(ku\/waimai\/word|mt\/activity\/code|app\/didi\/word)/
    await openPage(page, address, [app])
    const claim = page.getByRole('button', { name: button }).first()
    for (const [reply, message] of [
      [noAnswer, '网络异常'],
      [refuse(), '操作失败'],
      [(route: Route) => route.fulfill({ json: { code: 0, data: null } }), noLink],
    ] as const) {
      await page.route(words, reply)
      await claim.tap()
      await expect(page.getByText(message)).toBeVisible()
      await expect(loading(page)).toHaveCount(0)
      await page.unroute(words)
    }
    expect(launches).toEqual([])
    await claim.tap()
    await expect.poll(() => launches).toMatchObject([opens])
    await expect(loading(page)).toHaveCount(0)
  })
}

test('a guest logs in before an order that shall bring a rebate', async ({ page }) => {
  const launches = noteLaunches(page)
  await openApp(page, { phone: { installed: [meituan, taobao, weChat] } })
  const shown = (route: string) => pageOf(page, route)
  for (const { address, button } of claims) {
    await openAddress(page, address)
    const offers = shown(address.replace(/\?.*/, ''))
    await offers.getByRole('button', { name: button }).first().tap()
    await expect(shown('/login')).toBeVisible()
    await page.goBack()
    await expect(shown('/login')).toHaveCount(0)
    await page.goBack()
    await expect(offers).toHaveCount(0)
  }
  expect(launches).toEqual([])
})

test('without an app for it, a red packet of Meituan opens on the web', async ({ page }) => {
  await openPage(page, '/meiTuanPage', [])
  await page.getByRole('button', { name: '美团外卖' }).first().tap()
  await expect(pageOf(page, '/webview').getByText('美团', { exact: true })).toBeVisible()
})

for (const [path, address, app] of [
  ['/mt/activity/hb', '/waimaiNewPage', meituan],
  ['/ku/ele/list', '/waimaiNewPage?mtSelected=false', taobao],
] as const) {
  test(`a claim asks again for the activity that ${path} has not brought`, async ({ page }) => {
    const launches = noteLaunches(page)
    const replies: ((route: Route) => Promise<void>)[] = [
      noAnswer,
      noAnswer,
      (route) => route.fulfill({ json: { code: 0, data: null } }),
    ]
    const reply = (route: Route) => replies.shift()?.(route) ?? route.continue()
    const isLost = page.waitForEvent('requestfailed', (request) => request.url().endsWith(path))
    await openPage(page, address, [app], { [path]: reply })
    await isLost
    const claim = page.getByRole('button', { name: '领红包' })
    for (const message of ['网络异常', '转链失败，请稍后重试']) {
      await claim.tap()
      await expect(page.getByText(message)).toBeVisible()
      await expect(loading(page)).toHaveCount(0)
    }
    await claim.tap()
    await expect.poll(() => launches.length).toBe(1)
  })
}

test('without Taobao, its share word is copied, but only when there is one', async ({ page }) => {
  const link = 'tbopen://m.taobao.com/1'
  await openPage(page, '/waimaiNewPage', [], { '/ku/waimai/word': { tb_scheme_url: link } })
  await page.getByRole('button', { name: '淘宝闪购' }).tap()
  await expect(page.getByText('返利实付金额的4.8%')).toBeVisible()
  const claim = page.getByRole('button', { name: '领红包' })
  await allowClipboard(page)
  await claim.tap()
  await expect(page.getByText('淘宝APP未安装')).toBeVisible()
  await expect(page.getByText('口令复制成功')).toBeHidden()
  await page.goBack()
  await answer(page, '/ku/waimai/word', { tb_scheme_url: link, full_taobao_word: '￥7￥' })
  await claim.tap()
  await expect(page.getByText('口令复制成功，打开淘宝APP下单')).toBeVisible()
  expect(await copiedText(page)).toBe('￥7￥')
})

for (const [address, path, first] of [
  ['/waimai', '/ku/waimai/list', '美团外卖'],
  ['/meiTuanPage', '/mt/activity/list', '美团外卖'],
  ['/mtActivityPage', '/app/mt/enabled-list', '立即领取'],
  ['/didiActivityPage', '/app/didi/enabled-list', '领券打车'],
] as const) {
  test(`the list of ${address} can be loaded again after a failure`, async ({ page }) => {
    let isLost = true
    const reply = (route: Route) => (isLost ? route.abort() : route.continue())
    await openPage(page, address, [], { [path]: reply })
    const retry = page.getByRole('button', { name: '网络异常 点击重试' })
    await expect(retry).toBeVisible()
    isLost = false
    await retry.tap()
    await expect(page.getByRole('button', { name: first }).first()).toBeVisible()
    await expect(retry).toBeHidden()
  })
}

for (const [address, title, link] of [
  ['/mtActivityPage', '美团优惠', 'https://i.meituan.com/7'],
  ['/didiActivityPage', '滴滴打车', 'https://v.didi.cn/7'],
] as const) {
  test(`an offer of ${address} is copied for a friend and handed to a chat`, async ({ page }) => {
    const launches = noteLaunches(page)
    const words = { '/mt/activity/code': { h5Path: link }, '/app/didi/word': { link } }
    await openPage(page, address, [weChat], {
      '/app/mt/enabled-list': [{ materialId: 7 }],
      '/app/didi/enabled-list': [{ activityId: 7 }],
      ...words,
    })
    const share = page.getByRole('button', { name: '分享好友' })
    await expect(share).toBeVisible()
    await allowClipboard(page)
    const isAsked = page.waitForRequest(/activityId=7(&linkType=h5)?$/)
    await share.tap()
    await isAsked
    await expect(page.getByText('已复制，打开微信分享给好友')).toBeVisible()
    const text = `${title}\n-------\n${link}`
    expect(await copiedText(page)).toBe(text)
    await expect.poll(() => launches).toEqual([{ text, scene: 'session' }])
    // Back from the chat, the user is not asked about the words that come from here.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    for (const [reply, message] of [
      [null, '生成链接失败'],
      [noAnswer, '分享失败，请重试'],
    ] as const) {
      for (const path of Object.keys(words)) await answer(page, path, reply)
      await expect(loading(page)).toHaveCount(0)
      await share.tap()
      await expect(page.getByText(message)).toBeVisible()
    }
    await expect(loading(page)).toHaveCount(0)
    expect(launches).toHaveLength(1)
  })
}
