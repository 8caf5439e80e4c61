import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { bounds, type Period } from '#/net/period.ts'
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

/** All amounts are in fen. */

const brokerageUser = record({
  /** Whether the user may promote goods. */
  brokerageEnabled: v.optional(needed(flag), true),
  nickname: text,
  avatar: text,
})

const brokerageSummary = record({
  /** Can be withdrawn. */
  brokeragePrice: count,
  frozenPrice: count,
  yesterdayPrice: count,
  /** All that has been withdrawn so far. */
  withdrawPrice: count,
  /** Whom the user has invited, and whom these have. */
  firstBrokerageUserCount: count,
  secondBrokerageUserCount: count,
})

export type BrokerageSummary = Read<typeof brokerageSummary>

/** What has come into the user's commission or left it. */
const brokerageRecord = record({
  /** The number of the order. */
  bizId: text,
  bizType: number,
  title: text,
  /** Below 0: it has left. */
  price: count,
  /** 0: frozen, 1: settled, else lapsed. */
  status: number,
  statusName: text,
  typeName: text,
  unfreezeTime: time,
  createTime: time,
})

export type BrokerageRecord = Read<typeof brokerageRecord>

/** What the promotion of goods brings, at least and at most. */
const productBrokerage = record({ brokerageMinPrice: count, brokerageMaxPrice: count })

const rankedPromoter = record({
  nickname: text,
  avatar: text,
  /** How many they have invited in the period, and what they have earned in it: each ranking tells one. */
  brokerageUserCount: count,
  brokeragePrice: count,
})

export type RankedPromoter = Read<typeof rankedPromoter>

const withdrawRecord = record({
  createTime: time,
  price: count,
  type: number,
  typeName: text,
  status: number,
  statusName: text,
})

export type WithdrawRecord = Read<typeof withdrawRecord>

const bankName = record({ value: needed(asSent), label: text })

export type BankName = Read<typeof bankName>

interface RecordWish {
  pageSize?: number
  /** 1: orders. */
  bizType?: number
  bizTypes?: number[]
  /** Null and nothing: all. */
  status?: number | null
  period?: Period
}

/** A request for commission. What else it tells depends on the way that the money goes. */
export interface BrokerageWithdrawal {
  price: number
  type: number
  userAccount?: string
  userName?: string
  bankName?: string | number
  bankAddress?: string
  qrCodeUrl?: string
}

/** What the user earns as a promoter, how it is withdrawn, and how others do. */
export const brokerageService = {
  fetchBrokerageUser: () => apiGet('/trade/brokerage-user/get', { data: brokerageUser }),

  fetchBrokerageUserSummary: () => apiGet('/trade/brokerage-user/get-summary', { data: brokerageSummary }),

  fetchBrokerageRecordPage: (pageNo: number, { pageSize = 10, period, ...wish }: RecordWish = {}) =>
    apiGet('/trade/brokerage-record/page', {
      query: { pageNo, pageSize, ...wish, ...bounds('createTime', period) },
      data: listPage(brokerageRecord),
    }),

  fetchProductBrokeragePrice: (spuId: number) =>
    apiGet('/trade/brokerage-record/get-product-brokerage-price', {
      query: { spuId },
      data: productBrokerage,
    }),

  /** Those who have invited the most people. */
  fetchPromoterRankPage: (pageNo: number, period: Period) =>
    apiGet('/trade/brokerage-user/rank-page-by-user-count', {
      query: { pageNo, pageSize: 10, ...bounds('times', period) },
      data: listPage(rankedPromoter),
    }),

  /** Those who have earned the most. */
  fetchCommissionRankPage: (pageNo: number, period: Period) =>
    apiGet('/trade/brokerage-user/rank-page-by-price', {
      query: { pageNo, pageSize: 10, ...bounds('times', period) },
      data: listPage(rankedPromoter),
    }),

  /** The user's own place among those who have earned the most; 0 for none. */
  fetchMyCommissionRank: (period: Period) =>
    apiGet('/trade/brokerage-user/get-rank-by-price', { query: bounds('times', period), data: count }),

  fetchBrokerageWithdrawPage: (
    pageNo: number,
    { pageSize = 10, period }: Pick<RecordWish, 'pageSize' | 'period'> = {},
  ) =>
    apiGet('/trade/brokerage-withdraw/page', {
      query: { pageNo, pageSize, ...bounds('createTime', period) },
      data: listPage(withdrawRecord),
    }),

  createBrokerageWithdraw: (withdrawal: BrokerageWithdrawal) =>
    apiPost('/trade/brokerage-withdraw/create', { body: withdrawal }),

  /** The banks that commission can go to. */
  fetchBankNameDict: () =>
    apiGet('/system/dict-data/type', { query: { type: 'brokerage_bank_name' }, data: listOf(bankName) }),
}
