import { findGoods, type Platform } from '../data/platforms/goods.ts'
import { wordIn } from '../data/platforms/search.ts'
import { findOffers } from '../data/platforms/shops.ts'
import type { Answered, Asked } from './Asked.ts'

const politeWords =
  /请|帮我|我想|想要|搜索|找一?些?|更多|推荐|看看|一下|有没有|有什么|优惠|买|附近|周边|的|，.*/g

/** The goods that a question names, if need be in the title that it has in quotes. */
function keywordIn(question: string) {
  const named = /「(.+?)」/.exec(question)?.[1] ?? question
  return wordIn(named) ?? named.replace(politeWords, '').trim()
}

const shops: Record<string, Platform> = { 淘宝: 'tb', 京东: 'jd', 拼多多: 'pdd', 唯品会: 'vip' }

type Turn = Pick<Asked, 'question' | 'earlier'>

/** The first ones that were found, or each time further ones for whoever asks for more or for others. */
function someOf<Found>(found: readonly Found[], count: number, { question, earlier }: Turn): Found[] {
  const others = found.slice(count)
  if (others.length === 0 || !/更多|不同|其他/.test(question)) return found.slice(0, count)
  const from = (Math.max(earlier - 1, 0) * count) % others.length
  return others.slice(from, from + count)
}

/** Goods of several platforms, or of the one that is named. */
export function recommendGoods(turn: Turn): Answered {
  const { question } = turn
  const keyword = keywordIn(question)
  const shop = shops[keyword]
  const found = shop
    ? someOf(findGoods(shop), 6, turn)
    : (['tb', 'jd', 'pdd'] as const).flatMap((platform) => someOf(findGoods(platform, { keyword }), 2, turn))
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

/** Each link leads to some goods of its shop. */
export function checkLink({ question }: Asked): Answered {
  const link = question.replace(/.*(?=https?:)/s, '')
  const platform = /jd\.com|3\.cn/.test(link) ? 'jd' : /yangkeduo|pinduoduo/.test(link) ? 'pdd' : 'tb'
  const goods = findGoods(platform)
  const place = Number(/\d+/.exec(link)?.[0].slice(-6) ?? link.length) % goods.length
  return {
    content: '查到了，这款有隐藏优惠券，从这里下单还有返利：',
    productData: goods.slice(place, place + 1),
  }
}

export function recommendShops(turn: Turn): Answered {
  const keyword = /「(.+?)」/.exec(turn.question)?.[1] ?? ''
  const productData = someOf(findOffers(keyword.replace('美食', '')), 5, turn)
  return { content: '附近这几家评价不错，在美团下单有返利：', productData }
}
