/*
 * Checks the two things a friend receives: the link to the operator's page and the text for
 * sharing. Both are built from `appGlobals`, so each test starts from the same app name and share
 * settings and changes only what it is about.
 */
import { beforeEach, expect, test } from 'vitest'
import { parseAppConfig } from '#/store/appConfig.ts'
import { appGlobals, emptyShareConfig } from '#/store/appGlobals.ts'
import { buildGoodsShareText } from './buildGoodsShareText.ts'
import { goodsShareAddress } from './goodsShareAddress.ts'

/**
 * The `&` in `img` and the `#` in `shortUrl` would cut a value short, so the link must have them
 * escaped.
 */
const goods = {
  platform: 'tb',
  title: '羽绒服',
  startPrice: '399',
  endPrice: '299.9',
  sales: '12345',
  feePlatform: 3,
  img: 'https://img.example.com/1.jpg?w=8&h=8',
  klUrl: '9￥word￥',
  shortUrl: 'https://s.example.com/a#b',
}
const template =
  '#title# #endPrice#\n#pwdStart#\n复制 #pwd# 打开#platform#\n#pwdEnd#\n下单 #shortUrl#\n#code##APPNAME# #url#'

// Needed before each test, as some replace `shareConfig` and would leave it so to the next.
beforeEach(() => {
  appGlobals.config = parseAppConfig({
    appInfo: { appName: 'Vantrel', appDesc1: '买好货', appDesc2: '100%省' },
  })
  appGlobals.shareConfig = {
    ...emptyShareConfig,
    share: 'https://example.com/app',
    shareContent: template,
    shareGoods: 'https://example.com/goods',
  }
})

test('the link to shared goods has each value as it stands, but for what would end it', () => {
  expect(goodsShareAddress({ ...goods, dtitle: 'A&B=C #1' }, '南风')).toBe(
    'https://example.com/goods?logo=tb.png&t=A%26B=C %231&ep=299.9&sp=399&s=1.2万&hm=3.0' +
      '&img=https://img.example.com/1.jpg?w=8%26h=8&an=Vantrel&ad=买好货&ad1=100%省' +
      '&ku=https://s.example.com/a%23b&pwd=9￥word￥&v=5Y2X6aOO&',
  )
  // Missing fields of the goods keep their keys with empty values; only a missing rebate is sent
  // as -1.
  expect(goodsShareAddress({ platform: 'idleFish' }, '')).toBe(
    'https://example.com/goods?logo=idleFish.png&t=&ep=&sp=&s=&hm=-1.0&img=&an=Vantrel&ad=买好货&ad1=100%省&ku=&pwd=&v=&',
  )
  appGlobals.shareConfig = emptyShareConfig
  expect(goodsShareAddress(goods, '')).toBe('')
})

const first = '羽绒服 299.9\n'
const last = '下单 https://s.example.com/a#b\nNF1280Vantrel https://example.com/app'

// Each row has the goods, the template and the text that comes out. Without a share word the block
// from `#pwdStart#` to `#pwdEnd#` goes together with its line break, be it `\n` or `\r\n`. A title
// that looks like a place is neither filled again nor read as a replacement pattern.
test.each([
  ['a share word', goods, template, `${first}复制 9￥word￥ 打开淘宝\n${last}`],
  ['no share word', { ...goods, klUrl: '' }, template, first + last],
  ['an address in its place', { ...goods, platform: 'vip' }, template, first + last],
  [
    'lines for the word first',
    { ...goods, klUrl: '' },
    '#pwdStart#\r\n#pwd#\r\n#pwdEnd#\r\n#title#',
    '羽绒服',
  ],
  [
    'a title like a place',
    { ...goods, title: '#pwd#$&' },
    '#title#，#title# #1元#',
    '#pwd#$&，#pwd#$& #1元#',
  ],
  ['no text of the operator', goods, '', goods.shortUrl],
])('goods with %s are shared in the right words', (_, shared, shareContent, text) => {
  appGlobals.shareConfig = { ...appGlobals.shareConfig, shareContent }
  expect(buildGoodsShareText(shared, 'NF1280')).toBe(text)
})
