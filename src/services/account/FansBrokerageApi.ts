import { apiGet } from '#/net/http.ts'
import {
  asSent,
  count,
  flag,
  listOf,
  listPage,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'

const fansTab = record({
  title: needed(text),
  /** 1: those whom the user has invited, 2: those whom these have invited, and so on. */
  level: needed(number),
  hasHb: flag,
})

export type FansTab = Read<typeof fansTab>

const fan = record({
  id: asSent,
  uid: number,
  nickname: text,
  phone: text,
  avatar: text,
  /** That of the membership. */
  level: number,
  /** When they have joined. */
  brokerageTime: time,
  /** How many they have invited themselves. */
  brokerageUserCount: number,
  /** What they have brought so far, in fen, and with how many orders. */
  brokeragePrice: count,
  brokerageOrderCount: count,
  /** What they may bring in 30 days: amounts and ranges in yuan, such as ￥1.5-3#2. */
  fee: text,
  /** When they were last here. */
  updateTime: text,
})

export type Fan = Read<typeof fan>

/** By how many they have invited, what they have brought, or with how many orders. */
export interface FanOrder {
  field: 'userCount' | 'price' | 'orderCount'
  order: 'asc' | 'desc'
}

/** The people whom the user has invited, what they are invited with, and what they bring. */
export const fansBrokerageApi = {
  /** The pictures of the invitation posters. */
  fetchUserShare: () => apiGet('/tk/user/share', { data: listOf(needed(text)) }),

  fetchFansTabs: () => apiGet('/tk/user/fans/tab', { data: listOf(fansTab) }),

  /** Of one level, those whose name has the word in it. */
  fetchBrokerageChildSummaryPage: (
    pageNo: number,
    level = 1,
    nickname: string | null = null,
    sorting?: FanOrder,
  ) =>
    apiGet('/trade/brokerage-user/child-summary-page', {
      query: {
        ...{ pageNo, pageSize: 10, level, nickname },
        'sortingField.field': sorting?.field,
        'sortingField.order': sorting?.order,
      },
      data: listPage(fan),
    }),
}
