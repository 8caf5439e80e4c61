/*
 * Follows each kind of activity link from the request to what finally opens on phones with
 * different apps. Web views, launched apps, mini programs and copied words all end up as text in
 * the one list `opened`, so a single comparison shows both what happened and that nothing else
 * did. `follow` sets the phone and the reply, opens the link and waits for what is left running.
 * The link caches live as long as the module and are not emptied between tests, which is why
 * several tests use ids of their own.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { authorisations } from '#/actions/platforms/authorisePlatform.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { settings } from '#/settings.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { showToast } from '#/ui/showToast.tsx'
import { activityLinkCache } from './activityLinkCache.ts'
import type { ActivityLinkOptions } from './linkTypes.ts'
import { openActivityLink } from './openActivityLink.ts'

vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => 'token' }))
vi.mock('#/ui/showToast.tsx', () => ({ showToast: vi.fn() }))
// `opened` is read only when something is copied. By then it has been set, although this factory
// is hoisted above its declaration.
vi.mock('#/bridge/clipboard.ts', () => ({
  writeClipboardText: async (text: string) => opened.push(`copied ${text}`),
}))
const request = vi.spyOn(apiClient, 'request')

const taobao = 'com.taobao.taobao'
const weChat = 'com.tencent.mm'
const meituan = 'com.sankuai.meituan'
/**
 * In order of opening: "app" and an address for another app, "copied" and a word for the
 * clipboard, account and path for a mini program, address and title for a web view.
 */
let opened: string[]

beforeEach(() => {
  opened = []
  request.mockReset()
  vi.mocked(showToast).mockReset()
  appGlobals.config = { ...appGlobals.config, buyLogin: 0 }
  navigatorContext.entries = []
  navigatorContext.generateRoute = (_, { url, title }) => {
    opened.push(`${url} ${title}`.trim())
    // null lets the navigator push a page with nothing to show.
    return null
  }
  vi.spyOn(console, 'info').mockImplementation((call, options) => {
    if (call === 'phone: AppLauncher.openUrl') opened.push(`app ${options.url}`)
    if (call === 'phone: WeChat.launchMiniProgram') opened.push(`${options.userName} ${options.path}`)
  })
})

/**
 * The arguments of `openActivityLink`, in its order.
 */
type Link = [linkType: number, link: string, options?: ActivityLinkOptions]

/** Opens a link on a phone with these apps; the server answers each request with this. */
async function follow([linkType, link, options]: Link, data: unknown, ...installed: string[]) {
  vi.stubGlobal('phone', { installed })
  request.mockResolvedValue({ code: 0, data })
  await openActivityLink(linkType, link, options)
  // A timer fires only after the pending promise steps, so whatever opens without being awaited
  // has been recorded as well.
  await new Promise((resolve) => setTimeout(resolve))
}

/**
 * The id is a number here, while the request must carry it as the string "7".
 */
const meituanGoods = { routeArguments: { goodsId: 7, mtPlatform: 1, mtBizLine: 2 } }

interface Example {
  link: Link
  /** The path of the request and what it is sent. */
  asks?: [string, object]
  reply?: unknown
  /** What opens on a phone with this app; "" for one without any. */
  opens: Record<string, string>
}

// Type 2 with the id "7" stands here twice: opening asks the server again although the first run
// has kept its word, and without an address the word is copied instead.
test.each<Example>([
  {
    link: [2, '7'],
    asks: ['/ku/tao/activity/word', { activityId: '7' }],
    reply: { url: 'https://s.tb.cn/7', tao_code: '￥7￥' },
    opens: { [taobao]: 'app taobao://s.tb.cn/7', '': 'https://s.tb.cn/7 淘宝' },
  },
  {
    link: [2, '7'],
    asks: ['/ku/tao/activity/word', { activityId: '7' }],
    reply: { tao_code: '￥7￥' },
    opens: { [taobao]: 'copied ￥7￥' },
  },
  {
    link: [4, '', meituanGoods],
    asks: ['/mt/goods/word', { linkTypeList: [2, 3, 4], productViewSign: '7', platform: 1, bizLine: 2 }],
    reply: { 2: 'https://i.meituan.com/7', 3: 'imeituan://7', 4: 'goods/7' },
    opens: {
      [meituan]: 'app imeituan://7',
      [weChat]: `${settings.miniPrograms.meituan} goods/7`,
      '': 'https://i.meituan.com/7 美团',
    },
  },
  {
    link: [5, '7'],
    asks: ['/ku/if/goods/word', { itemId: '', activityPageId: '7', materialType: 5, xyUrl: null }],
    reply: { deeplink: 'fleamarket://7', shortUrl: 'https://m.tb.cn/7' },
    opens: { 'com.taobao.idlefish': 'app fleamarket://7', '': 'https://m.tb.cn/7 闲鱼' },
  },
  {
    link: [7, '7'],
    asks: ['/ku/waimai/word', { activityId: '7', type: 2 }],
    reply: { tb_scheme_url: 'tbopen://m.taobao.com/7', full_taobao_word: '￥7￥' },
    opens: { [taobao]: 'app taobao://m.taobao.com/7', '': 'copied ￥7￥' },
  },
  {
    link: [9, '7'],
    asks: ['/mt/activity/code', { activityId: '7' }],
    reply: { appPath: 'imeituan://7', miniProgramPath: 'null', h5Path: 'https://i.meituan.com/7' },
    opens: {
      [meituan]: 'app imeituan://7',
      [weChat]: `${settings.miniPrograms.meituan} /index/pages/h5/h5?f_userId=1&f_token=1&s_cps=1&weburl=${encodeURIComponent(settings.meituanPromotionUrl)}`,
      '': 'https://i.meituan.com/7 美团',
    },
  },
  { link: [10, 'gh_1|pages/x|y'], opens: { [weChat]: 'gh_1 pages/x|y' } },
  {
    link: [11, '7'],
    asks: ['/jd/goods/word', { goodsId: '7', couponLink: null }],
    reply: { link: 'https://u.jd.com/7', pwd: '！7！' },
    opens: { '': 'https://u.jd.com/7 京东' },
  },
  {
    link: [12, '7', { appBarTitle: '话费' }],
    asks: ['/ku/rates/url', { templateId: '7' }],
    reply: 'https://rates.com/',
    opens: { '': 'https://rates.com/ 话费' },
  },
  {
    link: [13, '1'],
    asks: ['/ku/jd/takeout/word', { type: '1' }],
    reply: { longUrl: 'https://item.jd.com/1' },
    opens: { '': 'https://item.jd.com/1 京东' },
  },
  {
    link: [14, '7'],
    asks: ['/app/didi/word', { activityId: '7', linkType: 'mini' }],
    reply: { appSource: 'gh_didi', link: 'ride' },
    opens: { [weChat]: 'gh_didi ride' },
  },
  {
    link: [15, ''],
    asks: ['/pdd/super-red-package', {}],
    reply: {
      longLink: 'https://yangkeduo.com/long',
      link: 'https://p.pinduoduo.com/1',
      wechatId: 'gh_pdd',
      weAppPagePath: 'packet',
    },
    opens: {
      'com.xunmeng.pinduoduo': 'app pinduoduo://com.xunmeng.pinduoduo/https://yangkeduo.com/long',
      [weChat]: 'gh_pdd packet',
      '': 'https://p.pinduoduo.com/1 拼多多',
    },
  },
  {
    link: [16, 'elm'],
    asks: ['/ku/locallife', { platform: 'elm' }],
    reply: { link: 'https://life.com/' },
    opens: { '': 'https://life.com/ 在线点餐' },
  },
])('the link $link leads out by what the phone has', async ({ link, asks, reply, opens }) => {
  // One run for each app, with an emptied list. The name "" matches no app, so that run shows what
  // a bare phone gets.
  for (const [app, expected] of Object.entries(opens)) {
    opened = []
    await follow(link, reply, app)
    expect(opened).toEqual([expected])
  }
  // Arguments travel either as query or as body, and a request with neither counts as {}. Only the
  // first run's request is compared. The mini program link of type 10 sends none, so `sent[0]` is
  // undefined, like its missing `asks`.
  const sent = request.mock.calls.map(([{ path, query, body }]) => [path, query ?? body ?? {}])
  expect(sent[0]).toEqual(asks)
})

// Type 12 uses the template "8" because the address for "7" may still be cached from the table
// above, and would open. Type 10 fails without any request, as "gh_1" has no "|". Types 12 and 14
// bring messages of their own.
test.each([
  [[2, '7'], '转链失败，请稍后重试'],
  [[4, '', meituanGoods], '转链失败，请稍后重试'],
  [[8, '7'], '转链失败，请稍后重试'],
  [[9, '7'], '转链失败，请稍后重试'],
  [[10, 'gh_1'], '转链失败，请稍后重试'],
  [[12, '8'], '网络不可用'],
  [[14, '7'], '滴滴活动转链失败'],
  [[15, ''], '转链失败，请稍后重试'],
] as [Link, string][])('a link %j that the server can make nothing of says so', async (link, message) => {
  // Both apps are installed, so a missing app cannot be the reason for the message.
  await follow(link, null, taobao, weChat)
  expect(opened).toEqual([])
  expect(showToast).toHaveBeenCalledExactlyOnceWith(message)
})

// Type 4 may come with an empty link, but then needs a goods id in its route arguments, which is
// absent here. The text "null" counts as no link, and 17 is not a known type.
test.each<Link>([
  [2, ''],
  [4, ''],
  [9, 'null'],
  [14, ''],
  [17, '7'],
])('a link of type %i with "%s" tells too little to ask the server', async (...link) => {
  await follow(link, {})
  expect(request).not.toHaveBeenCalled()
  expect(opened).toEqual([])
})

test('an activity can be asked for its share word alone', async () => {
  const options = { openAfterFetch: false }
  await follow([2, '9', options], { url: 'https://s.tb.cn/9', tao_code: '￥9￥' })
  // With both values empty nothing is kept, so the next copy asks again.
  await follow([11, '9', options], { link: '', pwd: '' })
  expect(opened).toEqual([])
  // Looks for one entry among others, since words from earlier tests may be there too.
  expect([...activityLinkCache]).toContainEqual(['2_9', { link: 'https://s.tb.cn/9', pwd: '￥9￥' }])
  expect(activityLinkCache.has('11_9')).toBe(false)
  // The reaction in `activityLinkCache.ts` runs as soon as the counter changes, so the very next
  // line finds the cache empty.
  appGlobals.userChanges++
  expect(activityLinkCache.size, 'of another user').toBe(0)
  // Fills the cache again, or the second trigger would have nothing to clear.
  await follow([2, '9', options], { url: 'https://s.tb.cn/9', tao_code: '￥9￥' })
  authorisations.count++
  expect(activityLinkCache.size, 'made before the authorisation').toBe(0)
})

test('the address of a page with offers is asked for once', async () => {
  await follow([12, '9'], 'https://rates.com/9')
  // The server has nothing this time, yet the page opens from the cached address. `follow` does
  // not empty `opened`, so both runs count below.
  await follow([12, '9'], null)
  expect(request).toHaveBeenCalledOnce()
  expect(opened).toHaveLength(2)
})

test('a phone without WeChat is told that a mini program needs it', async () => {
  // No app is named, so the phone has none. The link itself is complete, which leaves WeChat as
  // the only thing missing.
  await follow([14, '7'], { appSource: 'gh_didi', link: 'ride' })
  expect(showToast).toHaveBeenCalledExactlyOnceWith('请先安装微信')
})
