/*
 * Checks the decisions of `interceptWebNavigation` with a table of targets and the pages they are
 * reached from. A row names just what differs from `anyPage`, and the test merges the two before
 * the call. The rules read the shared `settings`, which both tests write to, so they are copied
 * first and put back after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { settings } from '#/settings.ts'
import { interceptWebNavigation, type VisitedPage } from './interceptWebNavigation.ts'

/**
 * The copy is shallow: it undoes a replaced array, but not a change inside one. The tests
 * therefore assign new arrays.
 */
const usual = { ...settings }
afterEach(() => void Object.assign(settings, usual))

const anyPage: VisitedPage = {
  initial: 'https://shop.example.com/',
  check: false,
  payment: '',
  privacyUrl: 'https://vantrel.example/agreements/privacy.html',
  agreements: ['https://vantrel.example/agreements/user.html'],
}
const policy = { initial: anyPage.privacyUrl }
const ownPage = { initial: 'https://vantrel.example/#/pages/help' }
/**
 * Unknown to the page it is loaded with the referer; once it equals `payment` it simply loads.
 */
const payment = 'https://wx.tenpay.com/cgi-bin/mmpayweb-bin/checkmweb?prepay_id=1'

test.each<[string, Partial<VisitedPage>, string]>([
  ['https://shop.example.com/goods', {}, 'load'],
  // Where a page began always loads, whatever rule its address falls under.
  ['https://item.jd.com/1.html', { initial: 'https://item.jd.com/1.html' }, 'load'],
  [policy.initial, policy, 'load'],
  [ownPage.initial, ownPage, 'load'],
  ['https://vantrel.example/agreements/user.html', policy, 'openPrivacyPage'],
  ['https://example.com/', policy, 'openSite'],
  ['https://item.jd.com/1.html', ownPage, 'openPage'],
  ['weixin://wap/pay?prepayid=1', {}, 'launchApp'],
  ['alipays://platformapi/startapp', policy, 'launchApp'],
  ['https://item.jd.com/1.html', {}, 'launchApp'],
  ['https://render.alipay.com/p/s', {}, 'launchApp'],
  ['https://mclient.alipay.com/h5pay', {}, 'load'],
  [payment, {}, 'loadWithReferer'],
  [payment, { payment }, 'load'],
  ['https://detail.tmall.com/item?id=1', {}, 'load'],
  ['https://detail.tmall.com/item?id=1', { check: true }, 'launchSchemeLink'],
  ['vipshop://goods/1', { check: true }, 'launchSchemeLink'],
  ['https://shop.example.com/goods', { check: true }, 'load'],
  ['https://apps.apple.com/app/id1', {}, 'loadAndOpenStore'],
  // The phone is out of reach, also for an address that names an app.
  ['file:///sdcard/meituan', { check: true }, 'stay'],
  ['intent://scan/#Intent;scheme=zxing;end', {}, 'stay'],
  ['tel:10086', policy, 'stay'],
  ['tel:10086?from=alipay.com', {}, 'stay'],
  ['sms:10086?body=jd.com,taobao.com', {}, 'stay'],
  ['pinduoduo://com.xunmeng.pinduoduo/goods', {}, 'stay'],
  ['snssdk1128://ec_goods_detail?id=1', {}, 'stay'],
])('going to %s from %o: %s', (target, page, navigation) => {
  // Set for each row, as `afterEach` has put the old value back.
  settings.h5PagesUrl = 'https://vantrel.example/#/pages'
  expect(interceptWebNavigation(target, { ...anyPage, ...page })).toBe(navigation)
})

test('an empty setting switches its rule off', () => {
  Object.assign(settings, {
    h5PagesUrl: '',
    jdDomains: [''],
    alipayDomain: '',
    alipayPaymentHosts: [''],
    wechatPayOrigin: '',
    appStoreOrigin: '',
  })
  // Every string contains and starts with an empty one, so without their guards the rules would
  // catch this address before the final 'load'.
  expect(interceptWebNavigation('https://example.com/', { ...anyPage, privacyUrl: '' })).toBe('load')
})
