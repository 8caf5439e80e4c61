import * as v from 'valibot'
import type { Fen } from '#/lib/money.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { bounds, type Period } from '#/net/period.ts'
import {
  asSent,
  count,
  fen,
  flag,
  listOf,
  listPage,
  maybe,
  needed,
  publicName,
  type Read,
  record,
  text,
} from '#/net/schema.ts'
import { brokerageRecord, withdrawRecord } from './brokerageRecords.ts'
import { fan, fansTab, rankedPromoter } from './promoters.ts'

const brokerageUser = record({
  /** Whether the user may promote goods. */
  brokerageEnabled: v.optional(needed(flag), true),
  nickname: publicName,
  avatar: text,
})

export type BrokerageUser = Read<typeof brokerageUser>

/** Whom the server says nothing about. */
export const unknownBrokerageUser = v.parse(brokerageUser, {})

const brokerageSummary = record({
  /** Can be withdrawn. */
  brokeragePrice: fen,
  frozenPrice: fen,
  yesterdayPrice: fen,
  /** All that has been withdrawn so far. */
  withdrawPrice: fen,
  /** Whom the user has invited, and whom these have. */
  firstBrokerageUserCount: count,
  secondBrokerageUserCount: count,
})

export type BrokerageSummary = Read<typeof brokerageSummary>

/** What the promotion of goods brings, at least and at most. */
const productBrokerage = record({ brokerageMinPrice: fen, brokerageMaxPrice: fen })

const bankName = record({ value: needed(asSent), label: text })

interface RecordQuery {
  pageSize?: number
  /** 1: orders. */
  bizType?: number
  bizTypes?: number[]
  /** Null and undefined: all. */
  status?: number | null
  period?: Period
}

/** By how many they have invited, what they have brought, or with how many orders. */
export interface FanOrder {
  field: 'userCount' | 'price' | 'orderCount'
  order: 'asc' | 'desc'
}

/** A request to pay commission out. Its other fields depend on the method. */
export interface BrokerageWithdrawal {
  price: Fen
  type: number
  userAccount?: string
  userName?: string
  bankName?: string | number
  bankAddress?: string
  qrCodeUrl?: string
}

/** Whom the user has invited, what they earn by that, how it is withdrawn, and how others do. */
export const brokerageService = {
  fetchBrokerageUser: () => apiGet('/trade/brokerage-user/get', { data: maybe(brokerageUser) }),

  fetchBrokerageUserSummary: () => apiGet('/trade/brokerage-user/get-summary', { data: brokerageSummary }),

  /** The pictures of the invitation posters. */
  fetchUserShare: () => apiGet('/tk/user/share', { data: listOf(needed(text)) }),

  fetchFansTabs: () => apiGet('/tk/user/fans/tab', { data: listOf(fansTab) }),

  /** The people of one level, limited to names that contain the word. */
  fetchBrokerageChildSummaryPage: (
    pageNo: number,
    level = 1,
    nickname: string | null = null,
    sorting?: FanOrder,
  ) =>
    apiGet('/trade/brokerage-user/child-summary-page', {
      query: {
        pageNo,
        pageSize: 10,
        level,
        nickname,
        'sortingField.field': sorting?.field,
        'sortingField.order': sorting?.order,
      },
      data: listPage(fan),
    }),

  fetchBrokerageRecordPage: (pageNo: number, { pageSize = 10, period, ...query }: RecordQuery = {}) =>
    apiGet('/trade/brokerage-record/page', {
      query: { pageNo, pageSize, ...query, ...bounds('createTime', period) },
      data: listPage(brokerageRecord),
    }),

  fetchProductBrokeragePrice: (spuId: number) =>
    apiGet('/trade/brokerage-record/get-product-brokerage-price', {
      query: { spuId },
      data: productBrokerage,
    }),

  /** The promoters who have invited the most people. */
  fetchPromoterRankPage: (pageNo: number, period: Period) =>
    apiGet('/trade/brokerage-user/rank-page-by-user-count', {
      query: { pageNo, pageSize: 10, ...bounds('times', period) },
      data: listPage(rankedPromoter),
    }),

  /** The promoters who have earned the most. */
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
    { pageSize = 10, period }: Pick<RecordQuery, 'pageSize' | 'period'> = {},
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
