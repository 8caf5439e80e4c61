/*
 * Checks the pricing of one specification by skuOfferOf, and then the choosing among several by
 * SkuChoice, which gets its offers from the same function. The first part lays a table of
 * promotions over one specification with the id 7. The second walks through a small stock of
 * shirts, some of them sold out, and looks at the offer, the statuses and the count after each
 * step.
 */
import { describe, expect, test } from 'vitest'
import type { MallSku, MallSpu } from '#/services/mall/MallSpu.ts'
import { SkuChoice } from './SkuChoice.ts'
import { type Promotions, skuOfferOf } from './skuOffer.ts'

/**
 * Only the two prices that skuOfferOf falls back on are filled in, hence the cast.
 */
const goods = { price: 1990, marketPrice: 2990 } as MallSpu

/** "红色/L" */
function sku(id: number, values: string, stock: number, price = 1500): MallSku {
  // An empty text splits into one empty string, which the filter drops, so '' gives a
  // specification without properties.
  const properties = values
    .split('/')
    .filter(Boolean)
    .map((valueName, index) => ({
      propertyId: index + 1,
      propertyName: ['颜色', '尺码'][index] ?? '',
      valueId: 0,
      valueName,
    }))
  // With a market price of 0 the offer takes the 2990 of the goods.
  return { id, name: '', picUrl: '', price, marketPrice: 0, stock, properties }
}

describe('what a specification costs, and how many can be had', () => {
  // Builds an activity with a single offer, for specification 7; a limit of 0 means no limit, so
  // maxCount is then the stock of 10.
  const seckill = (offer: object) => ({
    label: '',
    offers: [{ skuId: 7, price: 900, stock: 10, limit: 0, ...offer }],
  })
  const member = { id: 7, promotionType: 6, promotionPrice: 880 }

  test.each<[string, Partial<MallSku>, Promotions, object]>([
    ['its own price', {}, {}, { price: 1500, stock: 3, maxCount: 3 }],
    ['that of the goods where it has none', { price: 0 }, {}, { price: 1990, marketPrice: 2990 }],
    [
      'less for members',
      {},
      { skus: [member] },
      { price: 880, usualPrice: 1500, promotionType: 6, maxCount: 3 },
    ],
    ['nothing off for others', {}, { skus: [{ ...member, id: 8 }] }, { price: 1500 }],
    [
      'a promotion without a price is none',
      {},
      { skus: [{ ...member, promotionPrice: 0 }] },
      { price: 1500 },
    ],
    [
      'the price of the activity alone',
      {},
      { skus: [member], activity: seckill({}) },
      { price: 900, stock: 10 },
    ],
    ['as many as one user may buy', {}, { activity: seckill({ limit: 2 }) }, { stock: 10, maxCount: 2 }],
    ['no more than there are', {}, { activity: seckill({ limit: 20 }) }, { maxCount: 10 }],
    ['none where the activity lacks it', { id: 8 }, { activity: seckill({}) }, { stock: 0, maxCount: 0 }],
    ['points and money', {}, { activity: seckill({ points: 200 }) }, { price: 900, points: 200 }],
    [
      'the points of an exchange that lacks it',
      { id: 8 },
      { activity: { ...seckill({ points: 200 }), points: 500 } },
      { price: 0, points: 500, stock: 0 },
    ],
    ['points alone', {}, { activity: seckill({ points: 200, price: 0 }) }, { price: 0, points: 200 }],
  ])('%s', (_, own, promotions, expected) => {
    // toMatchObject compares just the fields that a row names, so a row says nothing of the
    // others.
    expect(skuOfferOf(goods, { ...sku(7, '', 3), ...own }, promotions)).toMatchObject(expected)
  })
})

describe('the choice of a specification', () => {
  const choiceFrom = (...skus: MallSku[]) =>
    new SkuChoice(() => skus.map((one) => skuOfferOf(goods, one, {})))
  // Numbers 1 and 5 are sold out; 绿色 exists in no other size, while L can still be had in 蓝色.
  const shirts = [
    ...[sku(1, '红色/L', 0), sku(2, '红色/M', 3), sku(3, '蓝色/L', 2, 1200)],
    ...[sku(4, '蓝色/S', 1), sku(5, '绿色/S', 0)],
  ]

  // 蓝色 is in stock but not in M, so it stands apart; 绿色 has no stock in any size, so it is sold
  // out.
  test('begins with the first that is there, and marks what can not be had with it', () => {
    const choice = choiceFrom(...shirts)
    expect(choice.offer?.sku.id).toBe(2)
    const statuses = choice.groups.map(([name, values]) =>
      values.map((value) => `${value} ${choice.statusOf(name, value)}`),
    )
    expect(statuses).toEqual([
      ['红色 chosen', '蓝色 apart', '绿色 soldOut'],
      ['L apart', 'M chosen', 'S apart'],
    ])
  })

  // 红色/L has no stock, so taking L drops 红色 and leaves no offer, while number 3, 蓝色/L, is still
  // shown for its price.
  test('a value that does not go with the others gives them up, and nothing is chosen until all is', () => {
    const choice = choiceFrom(...shirts)
    choice.choose('尺码', 'L')
    expect([choice.offer, choice.maxCount, choice.shown?.sku.id]).toEqual([undefined, 0, 3])
    choice.choose('颜色', '蓝色')
    expect(choice.offer?.sku.id).toBe(3)
    choice.choose('尺码', 'S')
    expect(choice.offer?.sku.id).toBe(4)
  })

  // Covers all nine pairs of 2, 3 and 4, each with itself too, so choosing a value a second time
  // must keep it and not deselect it.
  test('every specification that is there can be reached from every other', () => {
    const there = shirts.filter(({ stock }) => stock > 0)
    for (const from of there) {
      for (const to of there) {
        const choice = choiceFrom(...shirts)
        for (const { properties } of [from, to]) {
          for (const { propertyName, valueName } of properties) choice.choose(propertyName, valueName)
        }
        expect(choice.offer?.sku.id, `${from.id} → ${to.id}`).toBe(to.id)
      }
    }
  })

  // Three of 红色/M are allowed; the move to 蓝色/L, with a stock of 2, must lower the count to 2.
  test('the count never exceeds what can be had', () => {
    const choice = choiceFrom(...shirts)
    choice.setCount(3)
    expect(choice.count).toBe(3)
    choice.choose('颜色', '蓝色')
    choice.choose('尺码', 'L')
    expect(choice.count).toBe(2)
  })

  test('goods without properties are chosen at once, goods without specifications never', () => {
    expect(choiceFrom(sku(1, '', 0), sku(2, '', 4)).offer?.sku.id).toBe(2)
    expect(choiceFrom().offer).toBeUndefined()
  })
})
