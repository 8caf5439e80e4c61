import { count, fen, id, listOf, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

/** A property of a specification, such as the colour red. Its id is 0 where there is nothing to choose. */
const property = record({ propertyId: id, propertyName: text, valueId: id, valueName: text })

const sku = record({
  id: needed(number),
  name: text,
  picUrl: picture,
  price: fen,
  marketPrice: fen,
  stock: count,
  properties: listOf(property),
})

/** Goods of the mall. */
export const mallSpu = record({
  id: needed(number),
  name: text,
  categoryId: id,
  introduction: text,
  picUrl: picture,
  sliderPicUrls: listOf(needed(picture)),
  /** HTML. */
  description: text,
  price: fen,
  /** What the goods cost in a promotion; 0 without one. */
  promotionPrice: fen,
  marketPrice: fen,
  salesCount: count,
  stock: count,
  deliveryTypes: listOf(needed(number)),
  /** What one can choose between. */
  skus: listOf(sku),
})

export type MallSpu = Read<typeof mallSpu>
export type MallSku = Read<typeof sku>
