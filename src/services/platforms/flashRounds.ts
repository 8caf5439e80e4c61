import { asSent, listOf, needed, number, type Read, record } from '#/net/schema.ts'
import { rebateGoods } from './RebateGoodsItem.ts'

/** A sale that begins at a fixed hour. */
const flashRound = record({
  /** Date and time with a blank between them. It names the round, and goes back just as it came. */
  ddqTime: needed(asSent),
  /** 0 has begun, 1 sells now, 2 is still to come. */
  status: number,
})

export type FlashRound = Read<typeof flashRound>

/** The rounds of the day, and the goods of the one at `ddqTime`. */
export const flashRounds = record({
  ddqTime: asSent,
  roundsList: listOf(flashRound),
  goodsList: listOf(rebateGoods),
})
