/*
 * Draws goods cards for a list of item types, each with samples that run from usual to overlong,
 * empty and malformed. `samplesOf` picks the raw items, the `rebateGoods` schema parses them, and
 * `goodsCardByStyle` turns the result into a card. All of this runs while the module loads, and
 * `v.parse` throws on input it rejects, so the schema has to accept even `{}` and `broken` or the
 * gallery does not load.
 */
import * as v from 'valibot'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { type RebateGoodsItem, rebateGoods } from '#/services/platforms/RebateGoodsItem.ts'
import { cardDesign } from '../../sandbox/data/pages/cardDesign.ts'
import { makeGoods, type Platform } from '../../sandbox/data/platforms/goods.ts'
import { findOffers } from '../../sandbox/data/platforms/shops.ts'
import type { Section } from './frame/GalleryPage.tsx'

/** What a server sends. */
type Item = { [Key in keyof RebateGoodsItem]?: unknown }

/**
 * A platform without an entry yields `undefined`, and spreading that adds nothing.
 */
const more: Record<string, Item> = {
  idleFish: { isFishShop: true, userFishShopGrade: 3 },
  jd: { sales: 0 },
}

/**
 * Later spreads win: `sample('jd', 3)` has sales of 0 from `more`, while `sample('jd', 3, { sales:
 * 5 })` has 5.
 */
function sample(platform: Platform, number: number, item: Item = {}): Item {
  const goods = makeGoods(platform, number)
  return {
    ...goods,
    label: '官方补贴',
    item_tag: goods.labels,
    ...more[platform],
    ...item,
  }
}

const offer: Item = {
  platform: 'dyLife',
  item_title: '双人火锅套餐，含毛肚、黄喉和饮料',
  item_img: '/pictures/goods/hotpot-2.svg',
  shop_name: '川味小馆(滨江店)',
  price: 98,
  origin_price: 168,
  feePlatform: 4.9,
  distance: 860,
  sold: '23000',
  item_tag: ['随时退', '过期退', '免预约'],
}

/** Which goods show a card best. */
const platforms: Record<number, Platform> = {
  15: 'jd',
  20: 'pdd',
  24: 'dy',
  28: 'vip',
  29: 'idleFish',
  40: 'mall',
}

/**
 * Sets the fields of both goods and set meals, because it is laid over either kind. The long word
 * has no blank, so it shows whether a card can break it.
 */
const long: Item = {
  title: '超长标题的商品'.repeat(12),
  dtitle: 'https://example.com/averyveryverylongwordwithoutanyblank/'.repeat(3),
  shopName: '名字特别特别长的官方旗舰店'.repeat(3),
  item_title: '超长标题的套餐'.repeat(12),
  shop_name: '名字特别特别长的餐厅'.repeat(4),
  startPrice: 123456.78,
  endPrice: 99999.5,
  price: 99999.5,
  origin_price: 123456.78,
  feePlatform: 12345.6,
  sales: 987654321,
  sold: 987654321,
  distance: 1234567,
  labels: ['官方旗舰店正品保障假一赔十终身质保全国联保'],
  item_tag: ['官方旗舰店正品保障', '假一赔十终身质保', '全国联保'],
  label: '一条很长很长的卖点',
}

/** What a server sends on a bad day. */
const broken = {
  platform: 7,
  img: 'null',
  title: null,
  dtitle: {},
  shopName: 'null',
  startPrice: 'abc',
  endPrice: Number.NaN,
  feePlatform: null,
  sales: 'null',
  sold: {},
  distance: 'null',
  labels: 'null',
  item_tag: [null, 5, { text: null }],
  isFishShop: 'true',
} as unknown as Item

const itemTypes = [0, 1, 2, 3, 4, 5, 6, 7, 8, 15, 20, 24, 25, 26, 28, 29, 40, 99, 31, 32, 33]
/** From here on the cards stand in two columns. */
const firstGridType = 31

/**
 * Type 25 gets four items, the offer and the three hard cases; the other types get at least five.
 */
function samplesOf(itemType: number): Item[] {
  const platform = platforms[itemType] ?? 'tb'
  const usual = itemType === 25 ? [offer] : [sample(platform, 3), sample(platform, 8, { distance: 1500 })]
  // `slice` takes one offer at most and none when the search finds nothing.
  if (itemType === 0) usual.push(...findOffers('火锅').slice(0, 1), sample('mall', 6))
  // For types other than 25 the middle spread is of `false`, which adds nothing. `long` comes last
  // so that its texts replace the usual ones.
  return [...usual, { ...sample(platform, 4), ...(itemType === 25 && offer), ...long }, {}, broken]
}

/**
 * Types 31 to 33 stand in two columns. 99 is above the limit too, so it needs its own exception to
 * stay in one.
 */
export const sections: Section[] = itemTypes.map((itemType) => ({
  title: `Item type ${itemType}`,
  view: (
    <div
      className={`-mx-2 grid items-start gap-2 ${itemType < firstGridType || itemType === 99 ? '' : 'grid-cols-2'}`}
    >
      {samplesOf(itemType).map((item, index) => (
        <div key={index} className="min-w-0 overflow-hidden rounded-lg">
          {goodsCardByStyle(itemType, v.parse(rebateGoods, item), 1, cardDesign)}
        </div>
      ))}
    </div>
  ),
}))
