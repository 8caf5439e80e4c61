/*
 * Builds the messages a user has received from a handful of series, each giving a kind, a number
 * of messages and a few texts that repeat in turn. Every series is spread back in time at its own
 * pace, then all are merged by time, the newest first. The orders passed in only lend their titles
 * to texts that hold #goods#. A separate greeting can be made without any orders.
 */
import type { Message } from '../../accounts/Account.ts'
import { hour } from '../../times.ts'
import type { Order } from './orders.ts'

/** The kinds of messages, as the operator has named them. One comes with a text for its number. */
export const messageKinds = [
  { value: 1, label: '平台公告' },
  { value: 3, label: '收益提醒' },
  { value: '4', label: '订单消息' },
  { value: 5, label: '优惠活动' },
  { value: 2, label: '系统通知' },
  { value: 8, label: '好友互动' },
]

interface Series {
  kind: number
  count: number
  /**
   * So many of the newest are unread; 0 leaves the whole series read.
   */
  unread: number
  /** Hours from one message to the one before. */
  hours: number
  sender?: string | null
  /**
   * Used in turn from the newest message back. Those about orders therefore run backwards, from
   * signed for to paid, so that each round of three tells of one order.
   */
  texts: string[]
}

const series: Series[] = [
  {
    kind: 1,
    count: 6,
    unread: 1,
    hours: 400,
    sender: 'Vantrel 小助手',
    texts: [
      '节假日期间客服在线时间调整为 9:00-18:00，提现照常处理，到账时间可能顺延。感谢您的理解，祝您假期愉快，阖家安康！',
      '《用户服务协议》已更新，主要调整了返利结算周期的说明。',
      '新版本上线：订单找回更快，价格走势看得更清楚。',
    ],
  },
  {
    kind: 3,
    count: 27,
    unread: 4,
    hours: 19,
    sender: '收益中心',
    texts: [
      '您有一笔返利已解锁，快去订单中心领奖励吧',
      '好友“木子***”下单，您获得奖励￥3.20',
      '您有一笔奖励已解冻，可以提现了',
    ],
  },
  {
    kind: 4,
    count: 45,
    unread: 2,
    hours: 31,
    sender: null,
    texts: [
      '您的订单已签收，如有问题请在 7 天内申请售后：#goods#',
      '您购买的#goods#已发货，顺丰速运配送，预计明天 18:00 前送达，请保持电话畅通',
      '订单支付成功，商家正在备货：#goods#',
    ],
  },
  {
    kind: 5,
    count: 130,
    unread: 118,
    hours: 6,
    sender: '优惠情报官',
    texts: [
      '整点秒杀：保温杯 9.9 元包邮，仅剩 200 件',
      '您关注的商品降价了：头戴式主动降噪耳机直降 ￥80',
      '外卖红包已更新，最高 20 元，今天 24:00 失效',
      '🎁 年货节主会场开启，满 199 减 30，上不封顶',
    ],
  },
  {
    kind: 2,
    count: 3,
    unread: 0,
    hours: 900,
    texts: ['您的账号在新设备上登录，如非本人操作请及时修改绑定手机号', ''],
  },
]

/** The newest first. Those about orders tell of each order what has become of it. */
export function receivedMessages(orders: Order[]): Message[] {
  // Only the user's own orders with a goods id count, in the order given. Messages 0 to 2 take the
  // first title, 3 to 5 the second; when titles run out, the placeholder becomes empty.
  const titles = orders.filter(({ level, goodsId }) => level === 0 && goodsId).map(({ title }) => title)
  return series
    .flatMap(({ kind, count, unread, hours, sender, texts }) =>
      Array.from({ length: count }, (_, index) => ({
        id: kind * 1000 + count - index,
        templateType: kind,
        templateNickname: sender,
        templateContent: (texts[index % texts.length] ?? '').replace(
          '#goods#',
          titles[Math.floor(index / texts.length)] ?? '',
        ),
        readStatus: index >= unread,
        createTime: Date.now() - (index + kind / 9) * hours * hour,
      })),
    )
    .toSorted((a, b) => b.createTime - a.createTime)
}

export function welcomeMessage(): Message {
  return {
    id: 1,
    templateType: 1,
    templateNickname: 'Vantrel 小助手',
    templateContent: '欢迎来到 Vantrel！复制任意商品链接，打开应用就能查到优惠券和返利。',
    readStatus: false,
    createTime: Date.now(),
  }
}
