/*
 * Writes the histories of money and points for an account, so that each adds up to a fixed total.
 * Both functions collect what the account's own orders, withdrawals, sign-ins and red packets
 * account for, add some invented regular entries and sort it all with the newest first. One last
 * entry, dated before the invented ones, then makes up the difference to the total. They read the
 * account and change nothing in it, so the list follows whatever has happened there by the time of
 * the call.
 */
import type { Account } from '../../accounts/Account.ts'
import type { MoneyRecord, PointRecord } from '../../accounts/ledgers.ts'
import { hour } from '../../times.ts'

const hoursAgo = (hours: number) => Date.now() - hours * hour

/**
 * In fen. The money records add up to exactly this, whatever has been bought or refunded.
 */
const balance = 128_650

type Movers = Pick<Account, 'mall' | 'withdrawals'>

/** What makes up the balance: a recharge each month, what it has paid for in the mall, and what came back. */
export function moneyRecords({ mall, withdrawals }: Movers): MoneyRecord[] {
  const records = [
    ...Array.from({ length: 12 }, (_, month) => ({
      title: '充值',
      price: 11_000,
      createTime: hoursAgo(month * 30 * 24 + 1),
      recharge: recharge(month, 11_000),
    })),
    ...withdrawals
      .filter(({ type }) => type === 1)
      .map(({ price, createTime }) => ({ title: '佣金转入余额', price, createTime })),
    ...mall.orders.flatMap(({ payChannelName, payPrice, payTime = 0, cancelTime }) => [
      ...(payChannelName === '余额支付'
        ? [{ title: '订单支付', price: -payPrice, createTime: payTime }]
        : []),
      ...(cancelTime && payTime ? [{ title: '拼团失败退款', price: payPrice, createTime: cancelTime }] : []),
    ]),
    ...mall.afterSales.flatMap(({ isPaid, refundPrice, steps }) =>
      isPaid ? [{ title: '订单退款', price: refundPrice, createTime: steps.at(-1)?.time ?? 0 }] : [],
    ),
  ].sort((one, other) => other.createTime - one.createTime)
  // Twelve recharges alone make 132,000, which is 3350 more than the balance. Payments lower the
  // sum; withdrawals to the balance and refunds raise it.
  const moved = records.reduce((sum, { price }) => sum + price, 0)
  // A year back is older than the monthly recharges, the last of which lies 330 days and an hour
  // ago. That is why it can be appended after sorting.
  const first = { createTime: hoursAgo(24 * 365), price: balance - moved }
  return [...records, { ...first, title: '充值', recharge: recharge(12, first.price, 0) }]
}

/**
 * `price` is what reaches the balance, bonus included: 11,000 means 10,000 paid and 1000 on top.
 * The opening recharge passes 0, as its odd amount has no bonus. The index keeps the order numbers
 * apart.
 */
function recharge(index: number, price: number, bonusPrice = 1000) {
  return {
    payPrice: price - bonusPrice,
    bonusPrice,
    refundStatus: 0,
    payChannelName: index % 4 === 1 ? '微信 App 支付' : '支付宝 App 支付',
    payOrderChannelOrderNo: `42000023${String(index * 7919 + 1_000_003).padStart(20, '0')}`,
  }
}

/** What users can pay in at once, and what they get on top. */
export const rechargePackages = [
  { id: 1, payPrice: 5000, bonusPrice: null },
  { id: 2, payPrice: 10_000, bonusPrice: 1000 },
  { id: 3, payPrice: 20_000, bonusPrice: 3000 },
  { id: 4, payPrice: 50_000, bonusPrice: 8880 },
  { id: 5, payPrice: 1_000_000, bonusPrice: 200_000 },
]

/**
 * Tells the mall's sign-ins from the daily ones among the point records, which are titled 签到.
 */
export const signInTitle = '商城签到'

/** On each of the last three days the user has looked into the mall. */
const mallSignIns = [10, 5, 5]

const tasks: [name: string, point: number][] = [
  ['看看外卖红包', 15],
  ['逛逛淘宝返利好物', 10],
  ['搜索想买的商品，领隐藏优惠券', 10],
]

type Sources = Pick<Account, 'signIns' | 'redPackets' | 'mall'>

const points = 2295

/** What the user has got points for in the last month, and what for they went; the rest is from before. */
export function pointRecords({ signIns, redPackets, mall }: Sources): PointRecord[] {
  // Points are worth a fen when exchanged, so a red packet of 500 costs 500 points and reads as 5
  // yuan. Received orders earn one point for each full yuan: 12,345 fen give 123.
  const records = [
    ...signIns.map((signIn) => ({ title: '签到', description: '每日签到获得积分', ...signIn })),
    ...mallSignIns.map((point, index) => ({
      title: signInTitle,
      description: `连续签到第 ${mallSignIns.length - index} 天`,
      point,
      createTime: hoursAgo((index + 1) * 24),
    })),
    ...Array.from({ length: 24 }, (_, index) => {
      // The three tasks take turns, eight rounds in all, which brings 280 points. At 27 hours
      // apart the oldest is 647 hours back, well after the 60 days of the closing entry.
      const [description, point] = tasks[index % tasks.length] ?? ['', 0]
      return { title: '任务', description, point, createTime: hoursAgo(index * 27 + 26) }
    }),
    ...redPackets.map(({ price, createTime = 0 }) => ({
      title: '兑换',
      description: `兑换 ${price / 100} 元红包`,
      point: -price,
      createTime,
    })),
    ...mall.orders.flatMap(({ no, payPrice, receiveTime }) =>
      receiveTime
        ? {
            title: '购物',
            description: `订单完成：${no}`,
            point: Math.floor(payPrice / 100),
            createTime: receiveTime,
          }
        : [],
    ),
  ].sort((one, other) => other.createTime - one.createTime)
  const gained = records.reduce((sum, { point }) => sum + point, 0)
  const earlier = { title: '结转', description: '此前积分结转', createTime: hoursAgo(24 * 60) }
  // Goes below zero if the records gain more than `points`, and the sum still comes out right.
  return [...records, { ...earlier, point: points - gained }]
}
