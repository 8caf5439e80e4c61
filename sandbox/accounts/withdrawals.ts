import type { Account } from './Account.ts'
import { bookMoney } from './ledgers.ts'
import { isUnderReview } from './review.ts'

/** Money that the user has moved out of their earnings, in fen. */
export interface Withdrawal {
  id: number
  /** Where to: 1 the wallet, 2 a bank card, 3 and 4 a picture with a code, 5 WeChat, 6 Alipay. */
  type: number
  price: number
  createTime: number
}

/** An amount that ends in 0.44 is refused. */
export function withdrawalState({ type, price, createTime }: Withdrawal): 'pending' | 'paid' | 'refused' {
  if (type === 1) return 'paid'
  if (isUnderReview(createTime)) return 'pending'
  return price % 100 === 44 ? 'refused' : 'paid'
}

/** What goes to the wallet is there at once. */
export function addWithdrawal(account: Account, type: number, price: number): Withdrawal {
  const withdrawal = { id: account.withdrawals.length + 1, type, price, createTime: Date.now() }
  account.withdrawals.unshift(withdrawal)
  if (type === 1) bookMoney(account, '佣金转入余额', price)
  return withdrawal
}
