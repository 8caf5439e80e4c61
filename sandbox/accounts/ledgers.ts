import type { Account } from './Account.ts'

/** Money that has come into the wallet or left it, in fen. */
export interface MoneyRecord {
  title: string
  price: number
  createTime: number
  /** For what the user has paid in. */
  recharge?: Recharge
}

interface Recharge {
  payPrice: number
  bonusPrice: number
  /** 0: none, 10: refunded. */
  refundStatus: number
  payChannelName: string
  payOrderChannelOrderNo: string
}

export interface PointRecord {
  title: string
  description: string
  createTime: number
  point: number
}

export const balanceOf = ({ money }: Pick<Account, 'money'>) =>
  money.reduce((sum, { price }) => sum + price, 0)
export const pointsOf = ({ points }: Account) => points.reduce((sum, { point }) => sum + point, 0)

/** Below 0: money that leaves the wallet. */
export function bookMoney({ money }: Account, title: string, price: number, recharge?: Recharge) {
  money.unshift({ title, price, createTime: Date.now(), recharge })
}

/** Below 0: points that are spent. */
export function bookPoints({ points }: Account, title: string, description: string, point: number) {
  points.unshift({ title, description, point, createTime: Date.now() })
}
