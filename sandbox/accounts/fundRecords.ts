/*
 * Derives the history of a user's commission from orders and withdrawals each time it is asked
 * for. Both are brought into one shape, then named and sorted together.
 */
import type { Account } from './Account.ts'
import { isAlive, isSettled, isTaken, rewardOf } from './earnings.ts'
import { withdrawalState } from './withdrawals.ts'

/**
 * Indexed by `status`: 0 is waiting to be settled, 1 settled, 2 lapsed.
 */
const statusNames = ['待结算', '已结算', '已失效']

const typeNames: Record<number, string> = {
  1: '转入钱包余额',
  2: '提现到银行卡',
  3: '提现到微信收款码',
  4: '提现到支付宝收款码',
  5: '提现到微信',
  6: '提现到支付宝',
}

/**
 * What has come into the user's commission and, below 0, left it, the newest first: the settled ones add up to the
 * balance.
 */
export function fundRecords({ orders, withdrawals }: Account) {
  // An order that is alive but not taken yet is left out.
  const rewards = orders
    .filter((order) => isTaken(order) || !isAlive(order))
    .map((order) => ({
      bizId: order.orderId,
      title: `${order.level > 0 ? '粉丝' : '自购'}订单奖励：${order.title}`,
      price: rewardOf(order),
      bizType: 1,
      status: isAlive(order) ? Number(isSettled(order)) : 2,
      createTime: order.createTime,
      unfreezeTime: order.unfreezeTime,
    }))
  const payouts = withdrawals.flatMap((withdrawal) => {
    const { id, type, price, createTime } = withdrawal
    const payout = {
      bizId: String(id),
      title: typeNames[type],
      price: -price,
      bizType: 2,
      status: 1,
      createTime,
    }
    // A refused withdrawal of 500 gives -500 and +500, which cancel out. Both have the same time,
    // and as sorting is stable, the refund stays above its payout.
    const refund = { ...payout, title: '提现失败退回', price, bizType: 16 }
    return withdrawalState(withdrawal) === 'refused' ? [refund, payout] : [payout]
  })
  return [...payouts, ...rewards]
    .map((record) => ({
      ...record,
      typeName: record.bizType === 1 ? '获得推广佣金' : '提现申请',
      statusName: statusNames[record.status],
    }))
    .sort((one, other) => other.createTime - one.createTime)
}
