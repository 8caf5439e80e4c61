/*
 * Checks where link items and activities lead, with the real navigator, a stubbed phone and a
 * server that answers by path. Each test starts logged out on "/index", so finding that page on
 * top afterwards means that nothing opened inside the application. Addresses handed to other apps
 * are collected in `launched` instead, and both have to be looked at to know where a link went.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext, pushView } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { convertAndOpenActivityLink } from './convertAndOpenActivityLink.ts'
import { openDiyLink, openDiyLinkWithLogin } from './openDiyLink.ts'

vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => '' }))
const request = vi.spyOn(apiClient, 'request')
const launched: string[] = []
// Calls to the phone arrive here as console messages, which makes them visible without a device.
vi.spyOn(console, 'info').mockImplementation((call, options) => {
  if (call === 'phone: AppLauncher.openUrl') launched.push(options.url)
})

beforeEach(() => {
  launched.length = 0
  request.mockReset()
  appGlobals.loggedIn = false
  vi.stubGlobal('phone', { installed: ['com.taobao.taobao', 'com.tencent.mm'] })
  navigatorContext.entries = []
  // null stands for a route that exists but shows nothing, undefined for one that does not exist.
  // "/fans" matches; "/unknown" and names without a leading slash do not.
  navigatorContext.generateRoute = (name) => (/^\/(?!unknown)/.test(name) ? null : undefined)
  pushView(null, { name: '/index', transition: 'none' })
})

/**
 * Name and arguments in one flat object, so that an expectation can mix both.
 */
const page = () => ({ name: navigatorContext.top?.name, ...navigatorContext.top?.args })

// The type may be a number, digits in a string, empty or absent. "web" and 17 are not among
// `linkTypes` and leave the user where he was, as does a type without an address. The short colour
// "#f00" arrives as "#ff0000".
test.each<[object, object]>([
  [{ url: '/fans?tabIndex=1' }, { name: '/fans', tabIndex: '1' }],
  [
    {
      linkType: 1,
      url: 'https://example.com/',
      appBarTitle: '活动',
      showAppBar: true,
      appBarTitleColor: '#f00',
    },
    { name: '/webview', url: 'https://example.com/', title: '活动', showTitle: true, color: '#ff0000' },
  ],
  [
    { linkType: 6, url: 'https://item.jd.com/1' },
    { name: '/webview', url: 'https://item.jd.com/1' },
  ],
  [{ linkType: '1', url: 'https://example.com/' }, { name: '/webview' }],
  [{ linkType: '', url: '/fans' }, { name: '/fans' }],
  [{ linkType: 'web', url: '/fans' }, { name: '/index' }],
  [{ linkType: 17, url: 'https://example.com/' }, { name: '/index' }],
  [{ url: '/unknown' }, { name: '/index' }],
  [{ linkType: 1 }, { name: '/index' }],
  [{ linkType: 6 }, { name: '/index' }],
  [{}, { name: '/index' }],
])('the link item %j leads to %j', async (item, expected) => {
  await openDiyLink(item)
  expect(page()).toMatchObject(expected)
})

test('a link item that needs a user opens the login instead of its target, and the target after that', async () => {
  const item = { url: '/fans', isLogin: true }
  await openDiyLinkWithLogin(item)
  expect(page()).toMatchObject({ name: '/login' })
  appGlobals.loggedIn = true
  await openDiyLinkWithLogin(item)
  expect(page()).toMatchObject({ name: '/fans' })
})

/** Answers each path with its `data`, which is called `word` where Vipshop sends links. */
function answer(replies: Record<string, object>) {
  // A path that is not listed gets undefined under both names.
  request.mockImplementation(async ({ path }) => ({ code: 0, data: replies[path], word: replies[path] }))
}

// Takes two requests: the first tells the platform and the id, the second makes the link. Taobao
// is installed by `beforeEach`, so the https address is launched with the app's own scheme.
test('a Taobao activity opens in the app', async () => {
  answer({
    '/ku/activity/detail': { meeting: { terrace: 1, activity_id: '7' } },
    '/tao/activity/parse': { click_url: 'https://s.click.taobao.com/7' },
  })
  await convertAndOpenActivityLink({ link: 3 })
  expect(launched).toEqual(['taobao://s.click.taobao.com/7'])
})

test.each([
  [5, { '/vip/goods/word': { longLink: 'https://m.vip.com/7' } }, 'https://m.vip.com/7'],
  [9, { '/ku/dy/banner/word': { zlink: 'https://z.douyin.com/7' } }, 'https://z.douyin.com/7'],
])('an activity on platform %i that has only a web page opens that', async (terrace, links, url) => {
  // Replaces the phone of `beforeEach`, on which two apps are installed.
  vi.stubGlobal('phone', { installed: [] })
  answer({ '/ku/activity/detail': { meeting: { terrace, activity_url: '7' } }, ...links })
  await convertAndOpenActivityLink({ link: 3 })
  expect(page()).toMatchObject({ name: '/webview', url })
})

// No `meeting` at all, or a `terrace` of 3, for which there is no conversion. The single request
// is the one for the activity itself.
test.each([{ '/ku/activity/detail': {} }, { '/ku/activity/detail': { meeting: { terrace: 3 } } }])(
  'an activity without a known platform opens nothing: %j',
  async (replies) => {
    answer(replies)
    await convertAndOpenActivityLink({ link: 3 })
    expect(request).toHaveBeenCalledOnce()
    expect(page()).toEqual({ name: '/index' })
  },
)

test('an answer that comes after the page has closed opens nothing', async () => {
  const tapped = pushView(null, { name: '/search', transition: 'none' })
  answer({
    '/ku/activity/detail': { meeting: { terrace: 2 } },
    '/jd/goods/word': { link: 'https://item.jd.com/1' },
  })
  // Not awaited yet, so that the page closes while the answer is still under way.
  const opening = convertAndOpenActivityLink({ link: 3 })
  navigatorContext.close(tapped)
  await opening
  expect(page()).toEqual({ name: '/index' })
})
