import { fen, number, type Read, record, text, time } from '#/net/schema.ts'

/** How commission stands; any other status: it has lapsed. */
export const commissionStatus = { frozen: 0, settled: 1 } as const

/** What has come into the user's commission or left it. */
export const brokerageRecord = record({
  /** The number of the order. */
  bizId: text,
  bizType: number,
  title: text,
  /** Below 0 for commission that was paid out. */
  price: fen,
  /** See `commissionStatus`. */
  status: number,
  statusName: text,
  typeName: text,
  unfreezeTime: time,
  createTime: time,
})

export type BrokerageRecord = Read<typeof brokerageRecord>

/** Commission that the user has asked for. */
export const withdrawRecord = record({
  createTime: time,
  price: fen,
  type: number,
  typeName: text,
  status: number,
  statusName: text,
})

export type WithdrawRecord = Read<typeof withdrawRecord>
