/*
 * Checks which words each goods card shows, and in which order, by rendering it to static markup
 * and stripping the tags. One sample item goes through the card types, and smaller items test
 * single rules. The last test changes the global configuration, which is put back after each test.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { afterEach, expect, test } from 'vitest'
import { parseAppConfig } from '#/store/appConfig.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { goodsCardByStyle } from './goodsCardByStyle.tsx'

/**
 * Taken from the function under test, so the samples follow its signature.
 */
type Item = Parameters<typeof goodsCardByStyle>[1]

/**
 * Each tag becomes a bar and neighbouring bars merge, so <p><b>a</b></p> reads |a|. Spaces inside
 * a text survive, as in "19.90 ". Attributes go with their tags, so labels and picture addresses
 * are not tested.
 */
function textOf(itemType: number, item: Item, columns = 1): string {
  return renderToStaticMarkup(goodsCardByStyle(itemType, item, columns))
    .replace(/<[^>]*>/g, '|')
    .replace(/\|+/g, '|')
}

/**
 * The two titles differ so that a result tells which one a card uses. Sales of 12000 and a
 * distance of 1500 show the shortening to 1.2万 and 1.5km.
 */
const coat: Item = {
  platform: 'tb',
  title: '羽绒服',
  dtitle: '轻薄款',
  shopName: '小店',
  endPrice: '19.9',
  startPrice: '29.9',
  feePlatform: '2.5',
  sales: '12000',
  distance: 1500,
  labels: ['包邮', '正品'],
}

// The whole text is compared, so an added, lost or moved word fails too.
test.each([
  [0, '|羽绒服|已售1.2万|1.5km|￥|19.90 |￥29.9|约返￥2.50|小店|'],
  [1, '|羽绒服|爆卖|已售12000件|￥|19.90 |￥29.9|约返￥2.50|小店|'],
  [2, '|轻薄款|￥|19.90 |￥29.9|热销1.2万+|马上抢|'],
  [3, '|羽绒服|爆卖|已售1.2万件|约返￥2.50|1.5km|券后￥|19.90 |￥29.9|小店|'],
  [4, '|轻薄款|约返￥2.50|1.5km|￥|19.90 |￥29.9|12000|包邮|小店|'],
  [5, '|轻薄款|¥|19 |¥29|马上抢|'],
  [6, '|轻薄款|小店|包邮|正品|￥|19.90 |￥29.9|'],
  [7, '|轻薄款|已售1.2万|小店|￥|19.90 |￥29.9|'],
  [8, '|羽绒服|券后 ¥|19.9 |¥29.9|赚¥2.5|已售1.2万 · 小店| · |1.5km|'],
  [20, '|羽绒服|约返￥2.50|1.5km|￥|19.90 |￥29.9|已售1.2万|小店|'],
  [26, '|小店|12000|约返￥2.50|1.5km|￥|19.90 |￥29.9|羽绒服|'],
  [29, '|羽绒服|约返￥2.50|1.5km|￥|19.90 |￥29.9|已售1.2万|'],
  [31, '|轻薄款|12000|约返￥2.50|￥|19.9元 |￥29.9元|'],
  [32, '|轻薄款| 券后 |19.90 |已售1.2万|'],
  [33, '|羽绒服|￥|19.90 |￥29.9|约返￥2.50|1.5km|已售1.2万|小店|'],
  [40, '|自营|羽绒服|￥|19.90 |￥29.9|已售1.2万|'],
])('card %s reads %s', (itemType, text) => expect(textOf(itemType, coat)).toBe(text))

// Compared with card 0 itself, so a change to the usual card needs no change here.
test.each([-1, 9, 27, 30, 100])('item type %s has the usual card', (itemType) =>
  expect(textOf(itemType, coat)).toBe(textOf(0, coat)),
)

// Only a fragment has to match, because these items leave most fields out.
test.each<[number, Item, string]>([
  [5, { endPrice: '0.9', startPrice: '9.9' }, '¥|0.9 |¥9|'],
  [15, { sales: '0', comments: '23000' }, '评论数2.3万'],
  [28, {}, '唯品自营'],
  // Lists fill what is missing with an empty text.
  [0, { feePlatform: '' }, '约返￥0.00'],
  [20, { feePlatform: '' }, '约返￥0.00'],
  [29, { isFishShop: true, userFishShopGrade: 3 }, '鱼小铺L3'],
  [
    0,
    { platform: 'mt', priceLabel: '人均¥48', rankLabel: '', dianPingRankLabel: '必吃榜' },
    '人均¥48|必吃榜',
  ],
  [
    25,
    { shop_name: '小馆(一店)', price: '98', sold: '12000', item_tag: ['随时退'] },
    '小馆|￥|98.00 |已售1.2万|随时退',
  ],
])('card %s of %o says %s', (itemType, item, text) => expect(textOf(itemType, item)).toContain(text))

// The bars on both sides make sure that the text fills its element, with nothing put before or
// after it.
test.each([0, 1, 2, 3, 8, 20, 29, 32, 33])('card %s adds no words to sales that have some', (itemType) =>
  expect(textOf(itemType, { sales: '热销1000+件' })).toContain('|热销1000+件|'),
)

test('in two columns the picture stands on top of every card', () => {
  for (const itemType of [0, 4, 5, 26, 33]) expect(textOf(itemType, coat, 2)).toBe(textOf(33, coat))
  // Card 32 is the exception: its text is the same in one column and in two.
  expect(textOf(32, coat, 2)).toBe(textOf(32, coat))
})

/**
 * Kept from before the first test. The store is shared within this file, so without the reset a
 * changed configuration would reach the tests that follow.
 */
const { config } = appGlobals
afterEach(() => {
  appGlobals.config = config
})

test.each([0, 1, 8, 33])('card %s tells no rebate where only agents see them', (itemType) => {
  // First the card must show a rebate under the usual configuration; otherwise the check for its
  // absence would prove nothing.
  expect(textOf(itemType, coat)).toMatch(/约返|赚/)
  appGlobals.config = parseAppConfig({ settleMode: 1 })
  expect(textOf(itemType, coat)).not.toMatch(/约返|赚/)
})
