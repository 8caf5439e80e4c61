import { count, listOf, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

/** A property of a specification, such as the colour red. Its id is 0 where there is nothing to choose. */
const property = record({ propertyId: count, propertyName: text, valueId: count, valueName: text })

const sku = record({
  id: needed(number),
  name: text,
  picUrl: picture,
  price: count,
  marketPrice: count,
  stock: count,
  properties: listOf(property),
})

/** Goods of the mall. Amounts are in fen. */
export const mallSpu = record({
  id: needed(number),
  name: text,
  categoryId: count,
  introduction: text,
  picUrl: picture,
  sliderPicUrls: listOf(needed(picture)),
  /** HTML. */
  description: text,
  price: count,
  marketPrice: count,
  salesCount: count,
  stock: count,
  deliveryTypes: listOf(needed(number)),
  /** What one can choose between. */
  skus: listOf(sku),
})

export type MallSpu = Read<typeof mallSpu>
export type MallSku = Read<typeof sku>
