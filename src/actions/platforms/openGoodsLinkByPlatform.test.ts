/*
 * Checks where converted goods open, depending on the platform, the links they have and the apps
 * on the phone. A stubbed `phone` says what is installed, and whatever opens is written to
 * `opened` as one line of text, from the navigator for web views and from the logged bridge calls
 * for apps and mini programs.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { settings } from '#/settings.ts'
import type { ConvertedLink } from './convertGoodsLinkByPlatform.ts'
import { openGoodsLinkByPlatform } from './openGoodsLinkByPlatform.ts'

const weChat = 'com.tencent.mm'
const { pdd, vip } = settings.miniPrograms
let opened: string[]

beforeEach(() => {
  opened = []
  navigatorContext.entries = []
  navigatorContext.generateRoute = (_, { url }) => {
    opened.push(`web view ${url}`)
    return null
  }
  // The bridge logs its calls with `console.info`, the name first and the options second, so the
  // spy sees launches without a real phone.
  vi.spyOn(console, 'info').mockImplementation((call, options) => {
    if (call === 'phone: AppLauncher.openUrl') opened.push(`app ${options.url}`)
    if (call === 'phone: WeChat.launchMiniProgram') opened.push(`${options.userName} ${options.path}`)
  })
})

const links: ConvertedLink = {
  link: 'https://long.com/',
  shortUrl: 'https://short.com/',
  deepUrl: 'vipshop://1',
  wechatPath: 'page',
}
const pddLinks = { link: 'https://yangkeduo.com/1', wechatPath: 'page' }

// The vip rows show the order: its app with the deep link, then the mini program when only WeChat
// is there, then the long link in a web view.
test.each<[string, ConvertedLink, string[], string[]]>([
  ['tb', links, [], ['web view https://short.com/']],
  ['jd', { ...links, link: '' }, [], ['web view https://short.com/']],
  ['tb', { link: 'https://tmall.com/1' }, ['com.taobao.taobao'], ['app taobao://tmall.com/1']],
  ['pdd', pddLinks, [weChat], [`${pdd} page`]],
  ['pdd', { ...pddLinks, wechatId: 'gh_7' }, [weChat], ['gh_7 page']],
  ['pdd', pddLinks, [], ['web view https://yangkeduo.com/1']],
  ['vip', links, ['com.achievo.vipshop', weChat], ['app vipshop://1']],
  ['vip', links, [weChat], [`${vip} page`]],
  ['vip', links, [], ['web view https://long.com/']],
  ['idleFish', { ...links, deepUrl: 'fleamarket://1' }, [], ['web view https://short.com/']],
  ['dy', { ...links, deepUrl: 'snssdk1128://1' }, [], ['web view https://short.com/']],
  ['dy', { shortUrl: 'https://short.com/' }, [], ['web view https://short.com/']],
  ['vip', { ...links, deepUrl: '' }, [], ['web view https://long.com/']],
  ['dy', {}, [], []],
])('goods of %s with %j open on a phone with %j as %j', async (platform, goods, installed, expected) => {
  vi.stubGlobal('phone', { installed })
  await openGoodsLinkByPlatform({ ...goods, platform })
  // Lets work that the opener doesn't wait for finish before the comparison.
  await new Promise((resolve) => setTimeout(resolve))
  expect(opened).toEqual(expected)
})
