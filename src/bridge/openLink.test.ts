/*
 * Follows links to one of two ends: an address launched outside, gathered in `launched`, or a page
 * on the navigator's stack, read through `openedPage`. Each test first sets which apps the phone
 * has, since that decides the way a link takes. Most tests check both that the right end was
 * reached and that the other was not.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import {
  launchAppOrWebView,
  launchUrlOrThrow,
  openIdleFishLink,
  openInWebView,
  openLink,
  openVipAppLink,
} from './openLink.ts'

const taobaoLink = 'https://detail.tmall.com/item?id=1'
const douyinLink = 'https://haohuo.douyin.com/1'
let launched: string[]

beforeEach(() => {
  launched = []
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
  // Calls to the pretended phone are seen through `console.info`, whose second argument holds the
  // call's options. Other calls are swallowed.
  vi.spyOn(console, 'info').mockImplementation((call, options) => {
    if (call === 'phone: AppLauncher.openUrl') launched.push(options.url)
  })
})

/**
 * Takes package names, because `findInstalledApp` looks for exactly these in the list.
 */
function phoneWith(...installed: string[]) {
  vi.stubGlobal('phone', { installed })
}

const openedPage = () => navigatorContext.top?.args

test('an installed app gets the link in its own form', async () => {
  phoneWith('com.taobao.taobao')
  await openLink(taobaoLink, { fallbackUrl: 'https://example.com/', callback: expect.unreachable })
  expect(launched).toEqual(['taobao://detail.tmall.com/item?id=1'])
  expect(openedPage()).toBeUndefined()
})

test('without the app the web view opens the fallback, or the link when there is none', async () => {
  phoneWith()
  // The tmall link would be titled 淘宝, but the title follows the address that is opened, and the
  // fallback belongs to no known app, so `pageTitle` stands.
  await openLink(taobaoLink, { fallbackUrl: 'https://example.com/', pageTitle: '活动', barColor: '#F44336' })
  expect(openedPage()).toMatchObject({ url: 'https://example.com/', title: '活动', color: '#F44336' })
  await openLink(taobaoLink, { fallbackUrl: '' })
  expect(openedPage()).toMatchObject({ url: taobaoLink, title: '淘宝' })
})

test('without the app the callback runs in place of the web view', async () => {
  phoneWith()
  const callback = vi.fn()
  await openLink(taobaoLink, { callback })
  // Called directly as well, since `openLink` runs the callback itself and never gets here when
  // the app is missing.
  await launchAppOrWebView(taobaoLink, { callback })
  expect(callback).toHaveBeenCalledTimes(2)
  expect(openedPage()).toBeUndefined()
})

test('a link of which the installed app has no form opens in the web view', async () => {
  phoneWith('com.ss.android.ugc.aweme')
  await openLink(douyinLink)
  // This way passes on the address alone, hence the exact match without title or colour.
  expect(openedPage()).toEqual({ url: douyinLink })
  expect(launched).toEqual([])
})

test('deep links go to their apps unchanged', async () => {
  phoneWith('com.achievo.vipshop', 'com.taobao.idlefish')
  // The first is launched directly; the second passes through `launchAppOrWebView`, where a link
  // that is not http counts as its app's own.
  await openVipAppLink('vipshop://goods/1')
  await openIdleFishLink('fleamarket://item?id=1', 'https://m.tb.cn/1')
  expect(launched).toEqual(['vipshop://goods/1', 'fleamarket://item?id=1'])
})

test.each([undefined, null, '', 'null'])('the link %s opens nothing', async (link) => {
  phoneWith()
  await openLink(link, { callback: expect.unreachable })
  expect(openedPage()).toBeUndefined()
})

test.each([
  'javascript:alert("vipshop")',
  'JavaScript:alert("vipshop")',
  ' javascript:alert("vipshop")',
  'data:text/html,vipshop',
  'blob:https://localhost/vipshop',
  'file:///sdcard/vipshop',
  'content://contacts/vipshop',
  'com.achievo.vipshop',
  '到唯品会搜索vipshop: 茶',
])('the phone is never asked to open %s', async (link) => {
  // With the app installed, its absence can't be the reason for the refusal: the address pattern
  // in `openOutside` has to reject each of these, whatever its letter case or leading blank.
  phoneWith('com.achievo.vipshop')
  await openLink(link)
  await expect(launchUrlOrThrow(link)).rejects.toThrow('Could not launch')
  expect(launched).toEqual([])
})

test('a page of an unknown address keeps the title of its caller', () => {
  openInWebView('https://example.com/', { pageTitle: '活动' })
  expect(openedPage()).toMatchObject({ title: '活动', overrideUrl: true, showTitle: false })
})
