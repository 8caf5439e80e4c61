/*
 * Picks who answers a question by trying word patterns from top to bottom, and hands the whole
 * request to the chosen function. Narrow patterns must stand above wider ones: below 霸王餐, the line
 * for 霸王餐记录 would never be reached.
 */
import type { Answered, Asked } from './Asked.ts'
import { checkLink, recommendGoods, recommendShops } from './recommend.ts'
import { tools } from './tools.ts'

/**
 * What the assistant can answer. The first topic whose words are in the question answers it; to add an answer, add a
 * line.
 */
const topics: [words: RegExp, answer: (asked: Asked) => Answered | Promise<Answered>][] = [
  [/https?:/, checkLink],
  [/「.+」.*商家|美团|附近.*(美食|好吃)/, recommendShops],
  [/「.+」/, recommendGoods],
  [/优惠券/, tools.coupon],
  [/签到/, tools.signin],
  [/任务/, tools.task],
  [/余额|钱包/, tools.account],
  [/邀请码|佣金账户|提现/, tools.brokerageAccount],
  [/返利订单/, tools.taoke_order],
  [/售后|退款/, tools.aftersale],
  [/订单|快递|物流|发货/, tools.order],
  [/打车|出行/, tools.ride],
  [/霸王餐记录/, tools.baodan_record],
  [/霸王餐/, tools.baodan],
  [/附近|周边/, recommendShops],
  [/购物车/, tools.cart],
  [/佣金/, tools.brokerage],
  [/收藏/, tools.favorite],
  [/降价/, tools.price_alert],
  [/平台/, tools.platform_action],
  [/价保/, () => ({ content: '价保期内降价了可以退差价。选择平台，我来帮您申请价保。' })],
  [/外卖|红包/, () => ({ content: '今天的外卖红包已经备好，每天都能领一次，下单前记得先领外卖红包。' })],
  [/你好|您好|谢谢/, () => ({ content: '您好，我在呢！想买什么，或者把商品链接发给我，我帮您找最低价。' })],
  [/怎么.*(省|低)|哪.*便宜/, () => ({ content: savingTips })],
]

const savingTips = `给您三个省钱小窍门：

1. 下单前先把商品链接发给我，我来查隐藏优惠券和返利。
2. 同一件商品多看几个平台，价格常常差一两成。
3. 不着急买的，设一个降价提醒，到了心里价再下手。`

export function answerTo(asked: Asked): Answered | Promise<Answered> {
  // A question that fits no pattern is taken as a search for goods. One with both 退款 and 订单 goes
  // to `aftersale`, whose line comes before that of `order`.
  return (topics.find(([words]) => words.test(asked.question))?.[1] ?? recommendGoods)(asked)
}
