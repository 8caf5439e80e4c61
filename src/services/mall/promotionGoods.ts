import * as v from 'valibot'
import { count, fen, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

/** Goods in the list of a promotion. */
const promotionGoods = {
  id: needed(number),
  spuId: number,
  name: text,
  picUrl: picture,
  originPrice: fen,
  salesCount: count,
  stock: count,
  totalStock: count,
}

/** How many people make a group. */
export const userSize = v.optional(needed(number), 2)

export const combinationGoods = record({ ...promotionGoods, combinationPrice: fen, userSize })

export const seckillGoods = record({
  ...promotionGoods,
  seckillPrice: fen,
  /** The unit in which the goods are counted. */
  unitName: v.optional(needed(text), '件'),
})

/** `price` is paid beside the points. */
export const pointGoods = record({
  ...promotionGoods,
  spuName: text,
  marketPrice: fen,
  point: count,
  price: fen,
})

export type CombinationGoods = Read<typeof combinationGoods>
export type SeckillGoods = Read<typeof seckillGoods>
export type PointGoods = Read<typeof pointGoods>
