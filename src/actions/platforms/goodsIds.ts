/** Goods of an outside platform as a list, a server page or a chat brings them. */
export type GoodsItem = Readonly<Record<string, unknown>>

/** Reads the first of these keys that is there, as text; "" when none is. */
export const firstText = (keys: string[]) => (goods: GoodsItem) =>
  String(keys.map((key) => goods[key]).find((value) => value !== undefined && value !== null) ?? '')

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

/** Each source names the id its own way; favourites and footprints as `originalProductId`. */
const pickGoodsId = firstText([
  'goodsId',
  'goodsSign',
  'goodsid',
  'itemId',
  'itemid',
  'item_id',
  'originalProductId',
  'goods_sign',
  'productId',
])
const picks: Record<string, typeof pickGoodsId> = {
  jd: firstText(['goodsId', 'skuId', 'sku_id', 'productId', 'itemId', 'item_id', 'originalProductId']),
  dy: firstText(['goodsId', 'itemid', 'product_id', 'productId', 'itemId', 'item_id', 'originalProductId']),
}

/** The id that the goods have on their platform, "" when there is none. */
export function platformGoodsId(goods: GoodsItem): string {
  return (picks[String(goods.platform)] ?? pickGoodsId)(goods)
}
