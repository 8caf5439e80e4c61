/*
 * Runs each sample link through two lookups, one for the app that owns it and one for the address
 * that opens it there, since a link may have the first without the second. Both read the shared
 * `settings` at each call, so a test can change them in place, and the hook restores them.
 */
import { afterEach, expect, test } from 'vitest'
import { settings } from '#/settings.ts'
import { isTaobaoLink, targetAppForUrl, toAppSchemeUrl } from './outsideApps.ts'

/**
 * The copy is shallow: a test has to replace a list in `settings`, as one changed in place would
 * stay changed.
 */
const usual = { ...settings }
afterEach(() => void Object.assign(settings, usual))

const jdJump = (link: string) =>
  `openapp.jdmobile://virtual?params=${encodeURIComponent(`{"category":"jump","des":"getCoupon","url":"${link}","sourceType":"PCUBE_CHANNEL"}`)}`

test.each([
  ['https://detail.tmall.com/item?id=1', '淘宝', 'taobao://detail.tmall.com/item?id=1'],
  ['tbopen://s.click.taobao.com/t?e=1', '淘宝', 'taobao://s.click.taobao.com/t?e=1'],
  ['https://item.jd.com/1.html', '京东', jdJump('https://item.jd.com/1.html')],
  ['openapp.jdmobile://virtual?params=1', '京东', 'openapp.jdmobile://virtual?params=1'],
  ['https://coupon.m.jd.com/c?id=1', '京东', undefined],
  [
    'https://mobile.yangkeduo.com/g?id=1',
    '拼多多',
    'pinduoduo://com.xunmeng.pinduoduo/https://mobile.yangkeduo.com/g?id=1',
  ],
  ['snssdk1128://goods?id=1', '抖音', 'snssdk1128://goods?id=1'],
  ['https://haohuo.douyin.com/1', '抖音', undefined],
  ['https://h5.ele.me/1', '饿了么', 'https://h5.ele.me/1'],
  ['vipshop://goods/1', '唯品会', 'vipshop://goods/1'],
  ['weixin://meituan', '美团', 'weixin://meituan'],
  ['weixin://dl/business', '微信', 'weixin://dl/business'],
  ['https://render.alipay.com/p', '支付宝', 'alipays://render.alipay.com/p'],
  ['alipay://platformapi', '支付宝', 'alipay://platformapi'],
  ['https://v.didi.cn/1', '滴滴', 'https://v.didi.cn/1'],
  ['idlefish://item?id=1', '闲鱼', undefined],
  ['https://example.com/', '', undefined],
])('%s belongs to “%s”', (link, name, appLink) => {
  expect(targetAppForUrl(link).name).toBe(name)
  expect(toAppSchemeUrl(link)).toBe(appLink)
})

test('the platform name 闲鱼 decides before the link does', () => {
  expect(targetAppForUrl('https://m.tb.cn/1', '闲鱼').packageName).toBe('com.taobao.idlefish')
})

test('an empty setting switches its rule off', () => {
  // Every string includes the empty one, so without the check in `contains` the example link would
  // pass for Taobao.
  Object.assign(settings, {
    taobaoDomains: [''],
    elemeDomain: '',
    vipDomain: '',
    alipayDomain: '',
    jdCouponOrigins: [''],
  })
  expect(isTaobaoLink('https://example.com/')).toBe(false)
  expect(targetAppForUrl('https://example.com/').name).toBe('')
  expect(toAppSchemeUrl('https://example.com/')).toBeUndefined()
  // Every link also starts with the empty string; if that origin counted, this link would give
  // undefined as a coupon.
  expect(toAppSchemeUrl('https://item.jd.com/1')).toMatch(/^openapp/)
})
