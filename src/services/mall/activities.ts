import * as v from 'valibot'
import { code, count, fen, id, listOf, needed, number, type Read, record, text, time } from '#/net/schema.ts'
import { userSize } from './promotionGoods.ts'

/** What a specification costs in an activity, and how many there are. */
const offer = { skuId: needed(number), stock: count }

/** When an activity ends; 0 stands for never. */
const endTime = v.pipe(
  time,
  v.transform((end) => (end && end.getTime() > 0 ? end : undefined)),
)

export const combinationActivity = record({
  spuId: number,
  name: text,
  /** 0: open. */
  status: number,
  userSize,
  endTime,
  products: listOf(record({ ...offer, combinationPrice: fen })),
})

export const seckillActivity = record({
  stock: count,
  totalStock: count,
  /** How many one user may buy, in all and at once; 0: any number. */
  totalLimitCount: count,
  singleLimitCount: count,
  endTime,
  products: listOf(record({ ...offer, seckillPrice: fen })),
})

export const pointActivity = record({
  point: count,
  totalStock: count,
  /** How the page words the sales: 1 calls them exchanges, 2 only from 10000 on. */
  salesShowType: code,
  endTime,
  /** `price` is paid beside the points; `count`: how many one user may have, 0: any number. */
  products: listOf(record({ ...offer, point: count, price: fen, count })),
})

export const activityTypes: Partial<Record<string, number>> = { seckill: 1, combination: 3, reward: 5 }

/** An activity that goods are in. */
export const spuActivity = record({ id, type: code, name: v.optional(needed(text), '活动') })

export type SpuActivity = Read<typeof spuActivity>

/** An activity with discounts or gifts for larger orders of its goods. */
export const rewardActivity = record({
  name: text,
  rules: listOf(record({ description: text })),
  /** One of `productScopes`. */
  productScope: code,
  productScopeValues: listOf(needed(number)),
})

export type RewardActivity = Read<typeof rewardActivity>
