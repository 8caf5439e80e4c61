/*
 * Lists what shops nearby offer and searches it by keyword. The list is built once, on loading:
 * every branch gets all offers of every shop, each is numbered and given its figures, and only
 * then is the list sorted by distance. Searches filter that shared list, so their results keep its
 * order.
 */
import { scatter } from './goods.ts'

interface Shop {
  name: string
  kind: string
  /** What it offers, with the usual price. */
  offers: Record<string, number>
}

const shops: Shop[] = [
  {
    name: '川味小馆',
    kind: 'hotpot',
    offers: { 双人牛油火锅套餐: 168, 四人火锅欢聚餐: 298, 毛肚鸭肠拼盘: 58 },
  },
  { name: '堡堡工坊', kind: 'burger', offers: { 双层牛肉堡套餐: 39, 香辣鸡腿堡两个: 29, 翅桶全家分享: 79 } },
  { name: '一碗好面', kind: 'noodles', offers: { 红烧牛肉面: 26, 葱油拌面加卤蛋: 18, 双人面食套餐: 49 } },
  { name: '半日咖啡', kind: 'coffee', offers: { 生椰拿铁: 19, 桂花美式: 15, 咖啡蛋糕下午茶: 45 } },
  { name: '茶言物语', kind: 'tea', offers: { 芋泥波波奶茶: 16, 杨枝甘露: 19, 茉莉奶绿两杯: 25 } },
  { name: '鲜果时光', kind: 'fruit', offers: { 车厘子果切: 39, 四季水果拼盘: 29, 鲜榨橙汁: 18 } },
  { name: '邻里便利', kind: 'snacks', offers: { 零食饮料满减券: 30, 日用百货代金券: 50, 鲜奶面包早餐: 15 } },
]
const branches = ['人民路店', '大学城店', '万象城店', '滨江店', '火车站店', '科技园店', '老街店', '体育馆店']

const offers = branches
  .flatMap((branch) =>
    shops.flatMap(({ name, kind, offers }) =>
      Object.entries(offers).map(([title, price]) => ({
        title,
        kind,
        shopName: `${name}(${branch})`,
        price,
      })),
    ),
  )
  .map(({ kind, price, ...offer }, number) => {
    // The number is the place before sorting, and it also makes the goodsId. An offer added in the
    // middle of the table therefore changes the ids and figures of those after it.
    const chance = scatter(number)
    // A price of 39 and a remainder of 15 give 39 * 75 = 2925, so 29.25.
    const endPrice = Math.round(price * (60 + (chance % 30))) / 100
    return {
      ...offer,
      platform: 'mt',
      goodsId: `mt-${number}`,
      mtPlatform: 1,
      mtBizLine: 1,
      img: `/pictures/goods/${kind}-${chance % 9}.svg`,
      startPrice: price,
      endPrice,
      feePlatform: Math.round(endPrice * 6) / 100,
      sales: 100 + (chance % 9000),
      distance: 180 + (chance % 6000),
      priceLabel: chance % 3 ? '' : '近期低价',
      rankLabel: chance % 4 ? '' : '附近热卖榜第3名',
      dianPingRankLabel: chance % 5 ? '' : '必吃榜',
      deliveryDuration: `${25 + (chance % 20)}分钟`,
      lastDeliveryFee: '15',
      distributionCost: chance % 2 ? '0' : '3',
    }
  })
  .sort((a, b) => a.distance - b.distance)

/** What the shops around offer, the nearest first. What none of them has comes from a shop that has all. */
export function findOffers(keyword = '') {
  // The keyword is one piece of text, spaces included, and may match the shop or branch as well as
  // the title. An empty one matches everything.
  const found = offers.filter(({ title, shopName }) => `${shopName}${title}`.includes(keyword))
  if (found.length > 0) return found
  return offers
    .filter(({ shopName }) => shopName.startsWith('邻里便利'))
    .map((offer) => ({ ...offer, title: `${keyword} 最快30分钟送达` }))
}
