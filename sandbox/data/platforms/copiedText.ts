import { findGoods, goodsById, goodsPerPlatform, type Platform } from './goods.ts'
import type { SentGoods } from './rough.ts'

/** Platforms in the order of their `platType`, with what their links have in common. */
const links: [Platform, RegExp][] = [
  ['tb', /taobao|tmall|tb\.cn/],
  ['jd', /jd\.com|3\.cn/],
  ['pdd', /pinduoduo|yangkeduo/],
  ['dy', /douyin/],
  ['vip', /vip\.com|vipshop/],
]

/** The goods behind a copied link, or the first ones with a copied title. */
export function recogniseGoods(text: string) {
  const place = links.findIndex(([, link]) => link.test(text))
  const goods = place < 0 ? goodsByTitle(text) : goodsByLink(links[place]?.[0] ?? 'tb', text)
  if (!goods) return { title: '', originContent: text }
  const platType = Math.max(place, 0) + 1
  const shortUrl = platType === 1 ? `https://s.click.taobao.com/${goods.goodsId}` : undefined
  return { ...goods, plat: goods.platform, platType, originContent: text, shortUrl }
}

/** Our own links name our goods; any other link leads to some goods, always the same. */
function goodsByLink(platform: Platform, text: string): SentGoods | undefined {
  const own = text.match(/\b[a-z]+-\d{6}\b/)?.[0]
  const number = [...text].reduce((sum, letter) => (sum * 7 + letter.charCodeAt(0)) % goodsPerPlatform, 0)
  return goodsById(own ?? `${platform}-${100_000 + number}`)
}

function goodsByTitle(text: string): SentGoods | undefined {
  return text.length < 4 ? undefined : findGoods('tb', { keyword: text })[0]
}
