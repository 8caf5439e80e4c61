import type { MoneyRecord, PointRecord } from '../../accounts/ledgers.ts'
import { hour } from '../../times.ts'

const hoursAgo = (hours: number) => Date.now() - hours * hour

/** The newest first, and again the same from its beginning. */
const movements: [title: string, price: number][] = [
  ['订单支付', -3590],
  ['充值', 11_000],
  ['订单支付', -1250],
  ['订单退款：【北岸】65W氮化镓快充头 2C1A 三合一编织数据线（部分退款，运费险已单独赔付）', 1250],
  ['佣金转入余额', 1100],
  ['订单支付', -5990],
]

const balance = 128_650

/** What makes up the balance: the first money came a year ago. */
export function moneyRecords(): MoneyRecord[] {
  const records = Array.from({ length: 47 }, (_, index) => {
    const [title, price] = movements[index % movements.length] ?? ['', 0]
    const createTime = hoursAgo(index * 19 + 1)
    return { title, price, createTime, ...(title === '充值' && { recharge: recharge(index, price) }) }
  })
  const moved = records.reduce((sum, { price }) => sum + price, 0)
  const first = { createTime: hoursAgo(24 * 365), price: balance - moved }
  return [...records, { ...first, title: '充值', recharge: recharge(47, first.price, 0) }]
}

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

const pointReasons: [title: string, description: string, point: number][] = [
  ['签到', '每日签到获得积分', 5],
  ['签到', '每日签到获得积分', 10],
  ['任务', '浏览会场 30 秒', 20],
  ['兑换', '兑换 2 元红包', -200],
  ['签到', '连续签到 7 天奖励', 50],
  ['购物', '订单完成：【北岸】65W氮化镓快充头 2C1A 三合一编织数据线，实付金额每 1 元得 1 积分', 359],
]

export const signInTitle = '商城签到'

/** On each of the last three days the user has looked into the mall. */
const signIns = [10, 5, 5]

export function pointRecords(): PointRecord[] {
  const signed = signIns.map((point, index) => ({
    title: signInTitle,
    description: `连续签到第 ${signIns.length - index} 天`,
    point,
    createTime: hoursAgo((index + 1) * 24),
  }))
  const others = Array.from({ length: 64 }, (_, index) => {
    const [title, description, point] = pointReasons[index % pointReasons.length] ?? ['', '', 0]
    return { title, description, point, createTime: hoursAgo(index * 27 + 2) }
  })
  return [...signed, ...others].sort((one, other) => other.createTime - one.createTime)
}
