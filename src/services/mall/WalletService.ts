import * as v from 'valibot'
import type { Fen } from '#/lib/money.ts'
import { apiGet, apiPost } from '#/net/http.ts'
import { bounds, type Period } from '#/net/period.ts'
import {
  code,
  count,
  fen,
  id,
  listOf,
  listPage,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'

const wallet = record({
  balance: fen,
  point: count,
})

const walletTransaction = record({
  title: text,
  createTime: time,
  /** Below 0: money that was spent. */
  price: fen,
})

const transactionTotals = record({ totalIncome: fen, totalExpense: fen })

const walletRecharge = record({
  payPrice: fen,
  /** What came on top of it. */
  bonusPrice: fen,
  /** 10: the user has the money back. */
  refundStatus: code,
  payChannelName: text,
  payOrderChannelOrderNo: text,
  payTime: time,
})

/** An amount that the operator offers, with what comes on top of it. */
const rechargePackage = record({ id: needed(number), payPrice: fen, bonusPrice: fen })

/** 0: nothing is left to pay. */
const createdRecharge = v.optional(record({ payOrderId: id }), { payOrderId: 0 })

const pointRecord = record({
  title: text,
  description: text,
  createTime: time,
  /** Below 0: points that were spent. */
  point: count,
})

export type Wallet = Read<typeof wallet>
export type TransactionTotals = Read<typeof transactionTotals>
export type WalletRecharge = Read<typeof walletRecharge>
export type RechargePackage = Read<typeof rechargePackage>
export type PointRecord = Read<typeof pointRecord>

/** Which records of the wallet a list shows. */
export interface RecordFilter {
  period: Period
  /** Only what has come in, or only what has gone. */
  direction?: 'income' | 'expense'
}

const transactionTypes = { income: 1, expense: 2 }

const pageSize = 10

/** The user's money and points in the mall. */
export const walletService = {
  fetchWallet: () => apiGet('/pay/wallet/get', { data: wallet }),

  fetchWalletTransactionPage: (pageNo: number, { period, direction }: RecordFilter) =>
    apiGet('/pay/wallet-transaction/page', {
      query: {
        pageNo,
        pageSize,
        type: direction && transactionTypes[direction],
        ...bounds('createTime', period),
      },
      data: listPage(walletTransaction),
    }),

  /** What has come in, and what has gone. */
  fetchWalletTransactionSummary: (period: Period) =>
    apiGet('/pay/wallet-transaction/get-summary', {
      query: bounds('createTime', period),
      data: transactionTotals,
    }),

  fetchWalletRechargePage: (pageNo: number) =>
    apiGet('/pay/wallet-recharge/page', { query: { pageNo, pageSize }, data: listPage(walletRecharge) }),

  fetchWalletRechargePackages: () =>
    apiGet('/pay/wallet-recharge-package/list', { data: listOf(rechargePackage) }),

  createWalletRecharge: (payPrice: Fen, packageId?: number) =>
    apiPost('/pay/wallet-recharge/create', { body: { payPrice, packageId }, data: createdRecharge }),

  /** Without a filter all there are. */
  fetchPointRecordPage: (pageNo: number, filter?: RecordFilter) =>
    apiGet('/member/point/record/page', {
      query: {
        pageNo,
        pageSize,
        addStatus: filter?.direction && filter.direction === 'income',
        ...bounds('createTime', filter?.period),
      },
      data: listPage(pointRecord),
    }),
}
