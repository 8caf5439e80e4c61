import { count, fen, flag, needed, number, publicName, type Read, record, text, time } from '#/net/schema.ts'

/** One level of the people who have come through the user. */
export const fansTab = record({
  title: needed(text),
  /** 1: those whom the user has invited, 2: those whom these have invited, and so on. */
  level: needed(number),
  hasHb: flag,
})

export type FansTab = Read<typeof fansTab>

export const fan = record({
  /** Some servers send only one of the two. */
  id: number,
  uid: number,
  /** May be a phone number. */
  nickname: text,
  phone: text,
  avatar: text,
  /** The level of the membership. */
  level: number,
  /** When they have joined. */
  brokerageTime: time,
  /** How many they have invited themselves. */
  brokerageUserCount: number,
  /** What they have brought so far, and with how many orders. */
  brokeragePrice: fen,
  brokerageOrderCount: count,
  /** What they may bring in 30 days: amounts and ranges in yuan, such as ￥1.5-3#2. */
  fee: text,
  /** When they were last here. */
  updateTime: text,
})

export type Fan = Read<typeof fan>

export const rankedPromoter = record({
  nickname: publicName,
  avatar: text,
  /** People invited or commission earned in the period; each ranking has one of them. */
  brokerageUserCount: count,
  brokeragePrice: fen,
})

export type RankedPromoter = Read<typeof rankedPromoter>
