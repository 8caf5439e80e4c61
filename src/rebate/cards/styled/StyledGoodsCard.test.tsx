/*
 * Checks composed cards by rendering them to static markup, so no DOM is needed, and mostly by
 * comparing the text that is left without the tags. Each case draws a card of a single part, and
 * the tables state just what differs from the sample goods. The config in appGlobals is shared by
 * the tests, so it is put back after each one.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { afterEach, expect, test } from 'vitest'
import { parseAppConfig } from '#/store/appConfig.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { type CardDesign, StyledGoodsCard } from './StyledGoodsCard.tsx'

/**
 * Has no title, so the title part must fall back to dtitle. Prices, rebate and sales are texts,
 * while the distance is a number.
 */
const coat = {
  platform: 'tb',
  dtitle: '轻薄款',
  endPrice: '19.9',
  startPrice: '29.90',
  feePlatform: '2.5',
  sales: '12345',
  distance: 1500,
  shopName: '小店',
  brandName: '青禾',
}

type Part = Record<string, unknown>

/**
 * The given goods are spread last, so they add to the sample or replace its fields: { sales: '' }
 * takes the sales away.
 */
function draw(part: Part, goods: Part = {}): string {
  const design = { list: [part] } as CardDesign
  return renderToStaticMarkup(<StyledGoodsCard goods={{ ...coat, ...goods }} design={design} />)
}

/**
 * React escapes the angle brackets within texts, so the pattern matches nothing but tags.
 */
const textOf = (markup: string) => markup.replace(/<[^>]*>/g, '')

// Types 6 and 50 have no view and must leave no text. The space after ￥19.9 belongs to the end
// price and stays when the list price is left out.
test.each<[Part, Part, string]>([
  [{ itemType: 2 }, {}, '轻薄款'],
  [{ itemType: 2 }, { title: '羽绒服' }, '羽绒服'],
  [{ itemType: 3 }, {}, '￥19.9 ¥29.9'],
  [{ itemType: 3, priceEndPrefix: '券后', pricePrefix: '原价' }, {}, '券后19.9 原价29.9'],
  [{ itemType: 3 }, { startPrice: '19.90' }, '￥19.9 '],
  [{ itemType: 3 }, { endPrice: '' }, ''],
  [{ itemType: 4, feePrefix: '返' }, {}, '返2.50'],
  [{ itemType: 4, feePrefix: '返' }, { feePlatform: '0' }, ''],
  [{ itemType: 5, salePrefix: '已抢' }, {}, '已抢1.2万'],
  [{ itemType: 5, salePrefix: '已抢' }, { sales: '' }, ''],
  [{ itemType: 6 }, {}, ''],
  [{ itemType: 7 }, {}, '1.5km'],
  [{ itemType: 7 }, { distance: 0 }, ''],
  [{ itemType: 8 }, {}, '小店'],
  [{ itemType: 9 }, {}, '青禾'],
  [{ itemType: 50 }, {}, ''],
])('the part %j of goods with %j reads "%s"', (part, goods, text) =>
  expect(textOf(draw(part, goods))).toBe(text),
)

test('the price before the coupon is struck through, unless the server leaves it', () => {
  expect(draw({ itemType: 3 })).toContain('line-through')
  expect(draw({ itemType: 3, priceDelete: false })).not.toContain('line-through')
})

test.each<Part>([
  { itemType: 1, imgRadius: 20 },
  { itemType: 2, titleSize: 20, titleLine: 2, titlePrefixSize: 20 },
  { itemType: 3, priceEndSize: 22, priceEndPrefixSize: 9, priceSize: 9, style: { waliy: 1 } },
  { itemType: 9, brandSize: 20 },
])('the part %j may have its numbers as texts', (part) => {
  // The replacer also reaches nested numbers such as waliy. itemType becomes a text as well and
  // still finds its view, since object keys are texts anyway.
  const asTexts = JSON.parse(JSON.stringify(part), (_, value) =>
    typeof value === 'number' ? String(value) : value,
  )
  // Equal markup shows that the numbers are converted before they are used. With waliy as the text
  // "1", a plain 1 + waliy in PartFrame would give 11 in place of 2.
  expect(draw(asTexts)).toBe(draw(part))
})

// The third case fixes the order of the two names: an Align of 1 holds the line at the start
// though Position says 2.
test.each<[Part, boolean]>([
  [{ shopAlign: '2' }, true],
  [{ shopPosition: '2' }, true],
  [{ shopAlign: '1', shopPosition: '2' }, false],
  [{}, false],
])('a line with the settings %j stands at the right end: %s', (part, isAtEnd) =>
  expect(draw({ itemType: 8, ...part }).includes('justify-end')).toBe(isAtEnd),
)

// Applies to the whole file wherever it stands, and keeps the settleMode set below from reaching
// another test.
afterEach(() => {
  appGlobals.config = parseAppConfig({})
})

test('the operator may keep rebates to agents', () => {
  // The sample rebate of 2.5 isn't zero, so the empty text must come from showsRebates being off.
  appGlobals.config = parseAppConfig({ settleMode: 1 })
  expect(textOf(draw({ itemType: 4 }))).toBe('')
})
