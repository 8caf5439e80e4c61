import * as v from 'valibot'
import {
  code,
  count,
  fen,
  id,
  listOf,
  maybe,
  needed,
  number,
  publicName,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'
import { picture } from './picture.ts'
import { userSize } from './promotionGoods.ts'

export const groupStatus = { open: 0, complete: 1, failed: 2 } as const

/** A group that others may join, with the user who has opened it. */
export const groupHead = record({
  id: needed(number),
  avatar: picture,
  nickname: v.optional(needed(publicName), '团长'),
  userSize,
  userCount: count,
  expireTime: time,
})

export type GroupHead = Read<typeof groupHead>

/** Goods that a group buys. */
const boughtGoods = { picUrl: picture, spuName: text, combinationPrice: fen, userSize }

/** A group that the user is in. */
export const combinationRecord = record({
  id: needed(number),
  status: code,
  orderId: number,
  ...boughtGoods,
})

export type CombinationRecord = Read<typeof combinationRecord>

/** A group, with the picture of who has opened it. */
const headRecord = record({
  id: needed(number),
  activityId: id,
  status: code,
  expireTime: time,
  userCount: count,
  avatar: picture,
  ...boughtGoods,
})

export type HeadRecord = Read<typeof headRecord>

export const combinationRecordDetail = record({
  headRecord: maybe(headRecord),
  memberRecords: listOf(record({ avatar: picture })),
  /** The user's order in this group; undefined for those who are not in it. */
  orderId: number,
})

export type CombinationRecordDetail = Read<typeof combinationRecordDetail>

/** How many people buy together at the moment, and some of their faces. */
export const combinationSummary = record({ avatars: listOf(needed(picture)), userCount: count })

export type CombinationSummary = Read<typeof combinationSummary>
