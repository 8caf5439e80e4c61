import { day, hour } from '../../times.ts'
import { giftMoneyGoods } from '../activities/giftMoney.ts'
import { findGoods, type Platform } from '../platforms/goods.ts'
import { fanUid } from '../team/fans.ts'

/** What the user or someone they have invited has bought in an outside shop. Amounts are in fen. */
export interface Order {
  orderId: string
  platform: string
  /** "天猫", "外卖" or nothing. */
  orderType?: string
  goodsId?: string
  title: string
  img: string
  /** 0: the user's own; above: that of someone they have invited. */
  level: number
  /** Who has bought it, when that is a fan. */
  fan?: number
  createTime: number
  payPrice: number
  /** The user's reward. */
  fee: number
  /** What a red packet that was earned with tasks adds to it. */
  taskPrice?: number
  /** A new user has paid it with gift money. */
  isTlj?: boolean
  /** Whether the reward waits for the goods to arrive ("10"), is there ("ok") or has lapsed ("err"). */
  remain: '10' | 'ok' | 'err'
  /** Whether the user has taken it: 0 no, 1 yes, 3 too late. */
  bind: 0 | 1 | 3
  /** From when on a taken reward can be withdrawn. */
  unfreezeTime?: number
}

interface Shop {
  platform: string
  title: string
  /** What the user buys there, where no goods are shown. */
  bought?: string
  img?: string
  orderType?: string
}

/** The shops in which the user buys. */
export const orderPlatforms: Shop[] = [
  { platform: 'tb', title: '淘宝' },
  { platform: 'jd', title: '京东' },
  { platform: 'pdd', title: '拼多多' },
  { platform: 'dy', title: '抖音' },
  { platform: 'vip', title: '唯品会' },
  { platform: 'mt', title: '美团', bought: '老街坊牛肉粉（人民广场店）外卖订单', orderType: '外卖' },
  { platform: 'ele', title: '闪购', bought: '鲜果时光·杨枝甘露大杯 2 件', img: '/pictures/goods/tea-3.svg' },
  { platform: 'idleFish', title: '闲鱼' },
  {
    platform: 'didi',
    title: '滴滴',
    bought: '滴滴快车 虹桥火车站—静安寺',
    img: '/pictures/goods/car-1.svg',
  },
  { platform: 'bwc', title: '霸王餐', bought: '川渝小馆 满 25 返 15' },
]

/** The lives of rewards: how many days ago the first order of that kind was placed, and what has become of it. */
const states: { daysAgo: number; remain: Order['remain']; bind: Order['bind']; thawsAfter?: number }[] = [
  { daysAgo: 0, remain: '10', bind: 0 },
  { daysAgo: 6, remain: 'ok', bind: 0 },
  { daysAgo: 11, remain: 'ok', bind: 1, thawsAfter: 35 },
  { daysAgo: 29, remain: 'ok', bind: 1, thawsAfter: 28 },
  { daysAgo: 38, remain: 'err', bind: 0 },
  { daysAgo: 45, remain: 'ok', bind: 3 },
]

/** What the user buys once a week on Taobao has brought its reward long ago. */
const habit = Array.from({ length: 24 }, (_, week) => ({
  daysAgo: 52 + week * 7,
  remain: 'ok' as const,
  bind: 1 as const,
  thawsAfter: 28,
}))

/** Orders of every platform in every state, the newest first; every third is also that of an invited friend. */
export function placedOrders(now = Date.now()): Order[] {
  const orders = [...states, ...habit].flatMap(({ daysAgo, thawsAfter, ...state }, row) =>
    orderPlatforms.slice(0, row < states.length ? undefined : 1).flatMap((shop, column) => {
      const number = row * orderPlatforms.length + column
      const createTime = now - daysAgo * day - (column * 19 + 1) * hour
      const order: Order = {
        ...bought(shop, number),
        orderId: `${2_600_000_000_000_000_000n + BigInt((number + 3) * 7_919_377_153_291)}`,
        level: 0,
        createTime,
        ...state,
        ...(thawsAfter && { unfreezeTime: createTime + thawsAfter * day }),
        ...(number % 8 === 4 && { taskPrice: 200 }),
        ...(number === 0 && boughtWithGiftMoney),
      }
      const ofFriend = {
        ...order,
        orderId: `${order.orderId}1`,
        level: 1,
        fee: Math.ceil(order.fee / 5),
        fan: fanUid(Math.floor(number / 3) % 9),
      }
      return number % 3 === 2 ? [order, ofFriend] : [order]
    }),
  )
  return orders.sort((one, other) => other.createTime - one.createTime)
}

/** The user pays one yuan and gets it back. */
const boughtWithGiftMoney = {
  isTlj: true,
  goodsId: giftMoneyGoods[9]?.goodsId,
  title: String(giftMoneyGoods[9]?.title),
  img: String(giftMoneyGoods[9]?.img),
  payPrice: 100,
  fee: 100,
}

function bought({ platform, bought, img = '', orderType }: Shop, number: number) {
  if (bought) {
    const payPrice = 1880 + number * 137
    return { platform, orderType, title: bought, img, payPrice, fee: Math.round(payPrice * 0.06) }
  }
  const goods = findGoods(platform as Platform, { maxPrice: 2000 })[40 + number]
  const payPrice = Math.round(Number(goods?.endPrice ?? 0) * 100) || 1990
  return {
    platform,
    orderType: goods?.shopType === 1 ? '天猫' : undefined,
    goodsId: goods?.goodsId,
    title: String(goods?.title ?? ''),
    img: String(goods?.img ?? ''),
    payPrice,
    fee: Math.round(payPrice * 0.08) + (number % 7),
  }
}
