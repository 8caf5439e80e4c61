import { findGoods, type Platform } from '../data/goods.ts'
import { findOffers } from '../data/shops.ts'
import type { Answered, Asked } from './Asked.ts'
import { tools } from './tools.ts'

/**
 * What the assistant knows to answer. The first topic whose words a question holds counts; to teach it something,
 * add a line.
 */
const topics: [words: RegExp, answer: (asked: Asked) => Answered | Promise<Answered>][] = [
  [/「.+」.*商家|美团|附近.*(美食|好吃)/, recommendShops],
  [/「.+」/, recommendGoods],
  [/优惠券/, tools.coupon],
  [/签到/, tools.signin],
  [/任务/, tools.task],
  [/余额|钱包/, tools.account],
  [/邀请码|佣金账户/, tools.brokerageAccount],
  [/返利订单/, tools.taoke_order],
  [/售后|退款/, tools.aftersale],
  [/自营订单|最近订单/, tools.order],
  [/打车|出行/, tools.ride],
  [/霸王餐记录/, tools.baodan_record],
  [/霸王餐/, tools.baodan],
  [/购物车/, tools.cart],
  [/佣金/, tools.brokerage],
  [/收藏/, tools.favorite],
  [/降价/, tools.price_alert],
  [/平台/, tools.platform_action],
  [/价保/, () => ({ content: '价保期内降价了可以退差价。选择平台，我来帮您申请价保。' })],
  [/外卖|红包/, () => ({ content: '今天的外卖红包已经备好，每天都能领一次，下单前记得先领外卖红包。' })],
  [/你好|您好|谢谢/, () => ({ content: '您好，我在呢！想买什么，或者把商品链接发给我，我帮您找最低价。' })],
  [/怎么.*(省|低)/, () => ({ content: savingTips })],
]

const savingTips = `给您三个省钱小窍门：

1. 下单前先把商品链接发给我，我来查隐藏优惠券和返利。
2. 同一件商品多看几个平台，价格常常差一两成。
3. 不着急买的，设一个降价提醒，到了心里价再下手。`

export function answerTo(asked: Asked): Answered | Promise<Answered> {
  return (topics.find(([words]) => words.test(asked.question))?.[1] ?? recommendGoods)(asked)
}

const politeWords =
  /请|帮我|我想|想要|搜索|找一?些?|更多|推荐|看看|一下|有没有|有什么|优惠|买|附近|周边|的|，.*/g

/** A question may set off what it is about. */
const keywordIn = (question: string) =>
  /「(.+?)」/.exec(question)?.[1] ?? question.replace(politeWords, '').trim()

const shops: Record<string, Platform> = { 淘宝: 'tb', 京东: 'jd', 拼多多: 'pdd', 唯品会: 'vip' }

/** Goods of some platforms, or what one of them offers. Who asks for more or others gets the next ones. */
function recommendGoods({ question }: Asked): Answered {
  const keyword = keywordIn(question)
  const shop = shops[keyword]
  const from = /更多|不同/.test(question) ? 2 : 0
  const found = shop
    ? findGoods(shop).slice(0, 6)
    : (['tb', 'jd', 'pdd'] as const).flatMap((platform) =>
        findGoods(platform, { keyword }).slice(from, from + 2),
      )
  const productData = keyword ? found : []
  if (productData.length === 0)
    return { content: `没有找到和“${question}”有关的商品，换个说法再试试？比如“蓝牙耳机”。` }
  return {
    content: shop
      ? `${keyword}今天这几款最划算，下单还有返利：`
      : `为您比较了淘宝、京东和拼多多的${keyword}，这几款领券后最划算，下单还有返利：`,
    productData,
  }
}

function recommendShops({ question }: Asked): Answered {
  const keyword = /「(.+?)」/.exec(question)?.[1] ?? ''
  const from = /不同|其他/.test(question) ? 5 : 0
  const offers = findOffers(keyword.replace('美食', '')).slice(from, from + 5)
  return { content: '附近这几家评价不错，在美团下单有返利：', productData: offers }
}
