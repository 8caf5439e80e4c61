import { fen, type Read, record } from '#/net/schema.ts'

/** What the signed-in user has earned by inviting others. */
export const brokerageUserRecord = record({
  /** Can be withdrawn. */
  brokeragePrice: fen,
  frozenPrice: fen,
})

export type BrokerageUserRecord = Read<typeof brokerageUserRecord>
