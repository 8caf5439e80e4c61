import { table } from '#/lib/table.ts'

/** Goods of an outside platform as a list, a server page or a chat brings them. */
export type GoodsItem = Readonly<Record<string, unknown>>

/** Each source names the id its own way; the first key that is there counts. */
const anyPlatform = [
  'goodsId',
  'goodsSign',
  'goodsid',
  'itemId',
  'itemid',
  'item_id',
  'originalProductId',
  'goods_sign',
  'productId',
]
/** Favourites and footprints name it like this. */
const kept = 'originalProductId'
const jd = ['goodsId', 'skuId', 'sku_id', 'productId', 'itemId', 'item_id', kept]
const douyin = ['goodsId', 'itemid', 'product_id', 'productId', 'itemId', 'item_id', kept]

/** Reads the first of these keys that is there, as text; "" when none is. */
export const firstText = (keys: string[]) => (goods: GoodsItem) =>
  String(keys.map((key) => goods[key]).find((value) => value !== undefined && value !== null) ?? '')

/** The id as text, "" when there is none. */
const pickGoodsId = firstText(anyPlatform)
const pickJdGoodsId = firstText(jd)
export const dyGoodsIdOf = firstText(douyin)
const ownPicks: Record<string, typeof pickGoodsId> = table({ jd: pickJdGoodsId, dy: dyGoodsIdOf })
/** The id for which Taobao makes a link: it wants the sign of goods where they have one. */
export const goodsIdOfItem = firstText([
  'goodsSign',
  'goodsId',
  'goodsid',
  'itemId',
  'itemid',
  'item_id',
  'originalProductId',
])

/** Puts the id of goods under `goodsId`, and for Taobao also its middle piece under `suffixGoodsId`. */
export function withGoodsId(goods: GoodsItem): GoodsItem {
  const pick = ownPicks[String(goods.platform)] ?? pickGoodsId
  const goodsId = pick(goods)
  if (!goodsId || goods.platform !== 'tb') return { ...goods, goodsId }
  return { ...goods, goodsId, suffixGoodsId: goodsId.split('-')[1] ?? goodsId }
}
