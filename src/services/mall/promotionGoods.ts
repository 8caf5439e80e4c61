import * as v from 'valibot'
import { count, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

/** Goods in the list of a promotion. Amounts are in fen. */
const promotionGoods = {
  id: needed(number),
  spuId: number,
  name: text,
  picUrl: picture,
  originPrice: count,
  salesCount: count,
  stock: count,
  totalStock: count,
}

/** How many people make a group. */
export const userSize = v.optional(needed(number), 2)

export const combinationGoods = record({ ...promotionGoods, combinationPrice: count, userSize })

export const seckillGoods = record({
  ...promotionGoods,
  seckillPrice: count,
  /** The unit in which the goods are counted. */
  unitName: v.optional(needed(text), '件'),
})

/** `price` is paid beside the points. */
export const pointGoods = record({
  ...promotionGoods,
  spuName: text,
  marketPrice: count,
  point: count,
  price: count,
})

export type CombinationGoods = Read<typeof combinationGoods>
export type SeckillGoods = Read<typeof seckillGoods>
export type PointGoods = Read<typeof pointGoods>
