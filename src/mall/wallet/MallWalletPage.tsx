/*
 * Makes the wallet page from `recordsPage`. Unlike the points page it also supplies `loadTotals`,
 * for the income and expenses of a period.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { walletService } from '#/services/mall/WalletService.ts'
import { recordsPage } from './recordsPage.tsx'
import { WalletHead } from './WalletHead.tsx'

export const MallWalletPage = recordsPage({
  title: '我的钱包',
  Head: WalletHead,
  // Retries by itself, bound to the `closed` signal.
  makeBalance: (closed) => new LoadedValue(keepTryingNewest(walletService.fetchWallet, closed)),
  loadTotals: walletService.fetchWalletTransactionSummary,
  fetchPage: walletService.fetchWalletTransactionPage,
  emptyText: '暂无明细记录',
  // `price` is in cents: -250 keeps its sign in the text and is no gain.
  rowOf: ({ title, createTime, price }) => ({
    title,
    createTime,
    amount: formatCentsAsYuan(price),
    isGain: price > 0,
  }),
})
