/*
 * Makes offers of local shops for a city, and the category tree to choose them by. The text tables
 * are parsed once, on loading, into a flat menu whose entries carry a category number, and the
 * tree is read back from that menu. A request repeats the menu for the districts of its city, then
 * filters by number and sorts. The varying figures derive from a seed of menu position, branch and
 * city, so reordering a table changes them.
 */
import { cities } from '../cities.ts'
import { scatter } from './goods.ts'

/**
 * What shops offer: for each sub-category the picture, the shop and its offers with their usual prices. "-" has
 * the offers of a category without any.
 */
const shelves: Record<string, string> = {
  美食: `
火锅 hotpot 川味小馆 双人牛油火锅套餐 168 四人火锅欢聚餐，含毛肚、黄喉、鲜切牛肉和饮料畅饮 298
烧烤 hotpot 老街烤吧 羊肉串二十串 88 小龙虾加烤鱼双拼 139
快餐 burger 堡堡工坊 双层牛肉堡套餐 39 翅桶全家分享 79
面馆 noodles 一碗好面 红烧牛肉面 26 双人面食套餐 49
奶茶 tea 茶言物语 芋泥波波奶茶 16 茉莉奶绿两杯 25
咖啡 coffee 半日咖啡 生椰拿铁 19 咖啡蛋糕下午茶 45
甜品 fruit 甜里糖水铺 杨枝甘露 19 双皮奶加龟苓膏 22
自助餐 pot 海岸自助 平日午市单人自助 128 周末晚市双人自助 336
海鲜 pot 渔港小厨 清蒸石斑鱼套餐 198 海鲜大咖八件 268
早餐 milk 邻里早点 豆浆油条两份 12 鲜奶面包早餐 15`,
  休闲娱乐: `
KTV speaker 麦霸星球 下午场三小时欢唱 88 周末通宵欢唱含小吃 258
电影 snacks 银河影城 工作日观影券两张 59 双人爆米花套票 89
足疗 towel 足间堂 草本足浴六十分钟 99 肩颈加足疗双人 218
密室 lamp 谜案馆 四人恐怖主题 396 新手欢乐本两小时 168
棋牌 tea 清一色茶楼 包厢四小时含茶水 98 全天畅玩 168`,
  丽人: `
美发 perfume 剪约造型 洗剪吹 58 冷烫加染发套餐，长发不加价，含护理 298
美甲 lipstick 指尖日记 纯色美甲 68 日式渐变款 128
美容 cream 素颜工坊 深层清洁补水 99 紧致护理三次卡 399
瑜伽 yogamat 一呼一吸 体验课两节 39 月卡不限次 399
纹绣 serum 眉间 雾眉加补色 599`,
  酒店: `
- bedding 云栖酒店 高级大床房含双早 328 亲子房两晚 899`,
  亲子: `
乐园 toy 小象乐园 一大一小畅玩票 98 十次卡 680
游泳 toothbrush 水宝贝 婴儿游泳单次 88
摄影 phone 童年印记 周岁照套餐 399
早教 book 启明屋 亲子试听课两节 49`,
}

const districts: Record<string, string> = {
  北京: '三里屯 国贸 中关村 望京 五道口 西单 亦庄 通州万达',
  上海: '静安寺 徐家汇 陆家嘴 五角场 中山公园 虹桥天地 七宝 田子坊',
  广州: '天河城 北京路 珠江新城 上下九 番禺万达 白云 大学城 琶洲',
  深圳: '南山 福田 科技园 华强北 海岸城 龙华 东门老街 宝安',
  杭州: '湖滨 滨江 西溪 武林 城西银泰 下沙 萧山 河坊街',
  成都: '春熙路 太古里 建设路 天府三街 宽窄巷子 玉林 高新 双流',
  武汉: '光谷 江汉路 楚河汉街 街道口 汉口 徐东 武昌站 沌口',
}
const elsewhere = '人民路 大学城 万象城 滨江 火车站 科技园 老街 体育馆'

/** The number of a sub-category begins with that of its category. */
const categoryNumber = (index: number) => (index + 1) * 100

const menu = Object.values(shelves).flatMap((shelf, category) =>
  shelf
    .trim()
    .split('\n')
    .flatMap((line, index) => {
      // Single spaces divide the parts, so no title, shop or offer name may contain one.
      const [title = '', kind, shop, ...offers] = line.split(' ')
      // 足疗, the third line of the second category, gets 203; the hotels under "-" get the plain
      // 400. A hundredth line would run into the next category's number.
      const val = categoryNumber(category) + (title === '-' ? 0 : index + 1)
      return offers.flatMap((name, place) =>
        place % 2 ? [] : [{ val, title, kind, shop, name, price: Number(offers[place + 1]) }],
      )
    }),
)

export const localCategories = Object.keys(shelves).map((title, index) => {
  const val = categoryNumber(index)
  // Two offers on one line share a number, and the map keeps one entry for them. Offers numbered
  // as the category itself are left out, so 酒店 has no children.
  const names = new Map(
    menu.filter((offer) => offer.val > val && isOf(offer, val)).map((offer) => [offer.val, offer.title]),
  )
  return { title, val, children: [...names].map(([number, name]) => ({ title: name, val: number })) }
})

/** Whether an offer is of a category or sub-category. */
function isOf({ val }: { val: number }, wanted: number) {
  return val === wanted || val - (val % 100) === wanted
}

const orders: Record<number, (a: Offer, b: Offer) => number> = {
  1: (a, b) => b.popularity - a.popularity,
  2: (a, b) => Number(b.sold) - Number(a.sold),
  3: (a, b) => Number(a.distance) - Number(b.distance),
  4: (a, b) => Number(b.distance) - Number(a.distance),
  5: (a, b) => a.price - b.price,
  6: (a, b) => b.price - a.price,
}

type Offer = ReturnType<typeof offersIn>[number]

export function localOffers(cityCode: number, category: number, order: number) {
  // An unknown code gives an empty name, for which offersIn falls back to the districts in
  // elsewhere.
  const city = cities.find((other) => other.cityCode === cityCode)?.name ?? ''
  return offersIn(city)
    .filter((offer) => isOf(offer, category))
    .toSorted(orders[order] ?? orders[1])
}

/** Each shop has a branch in every district. Some branches lie in another town, and one does not say where. */
function offersIn(city: string) {
  return (districts[city] ?? elsewhere).split(' ').flatMap((district, branch) =>
    menu.map(({ val, kind, shop, name, price }, number) => {
      // Every list has eight districts, which keeps the seeds within a city distinct. A ninth
      // would share its seed with the first branch of the next offer.
      const chance = scatter(number * 8 + branch + (city.codePointAt(0) ?? 0))
      // A price of 168 and a remainder of 15 give 168 * 75 = 12600, so 126.
      const reduced = Math.round(price * (60 + (chance % 30))) / 100
      return {
        val,
        item_title: name,
        item_img: `/pictures/goods/${kind}-${chance % 9}.svg`,
        shop_name: `${shop}(${district}店)`,
        price: reduced,
        origin_price: price,
        feePlatform: Math.round(reduced * 6) / 100,
        sold: String(chance % 7 ? chance % 9000 : chance),
        distance: chance % 23 ? 180 + (chance % 9000) : chance % 2 ? '' : 130_000,
        item_tag: ['随时退', '过期退', '免预约', '周末可用'].slice(0, chance % 5),
        popularity: chance,
      }
    }),
  )
}
