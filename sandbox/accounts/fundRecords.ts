import type { Account } from './Account.ts'
import { isAlive, isSettled, isTaken, rewardOf, withdrawalStatus } from './earnings.ts'

const typeNames: Record<number, string> = {
  1: '转入钱包余额',
  2: '提现到银行卡',
  5: '提现到微信',
  6: '提现到支付宝',
}

/** What has come into the user's commission and left it, the newest first: the settled ones add up to the balance. */
export function fundRecords({ orders, withdrawals }: Account) {
  const rewards = orders
    .filter((order) => isTaken(order) || !isAlive(order))
    .map((order) => ({
      title: `${order.level > 0 ? '粉丝' : '自购'}订单奖励：${order.title}`,
      price: rewardOf(order),
      bizType: 1,
      status: isAlive(order) ? Number(isSettled(order)) : 2,
      createTime: order.createTime,
      unfreezeTime: order.unfreezeTime,
    }))
  const payouts = withdrawals.flatMap((withdrawal) => {
    const { type, price, createTime } = withdrawal
    const payout = { title: typeNames[type], price, bizType: 2, status: 1, createTime }
    const refund = { ...payout, title: '提现失败退回', bizType: 16 }
    return withdrawalStatus(withdrawal) === 20 ? [refund, payout] : [payout]
  })
  return [...payouts, ...rewards].sort((one, other) => other.createTime - one.createTime)
}
