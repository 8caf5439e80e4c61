import { banner } from '../../pictures/addresses.ts'
import { categories } from '../platforms/catalogue.ts'

/** The second level: the kinds of goods in each category, and what they are called there. */
const kinds: Record<string, Record<string, string>> = {
  女装: { dress: '连衣裙', shirt: 'T恤' },
  男装: { trousers: '长裤', shirt: '卫衣 Polo' },
  鞋包: { sneaker: '运动鞋', bag: '女包', backpack: '双肩包' },
  美妆: { lipstick: '口红', cream: '面霜', serum: '精华', sunscreen: '防晒', perfume: '香水' },
  母婴: { diaper: '纸尿裤', toy: '婴幼儿玩具和安抚用品' },
  食品: {
    milk: '牛奶',
    snacks: '零食',
    nuts: '坚果',
    fruit: '水果',
    noodles: '方便速食',
    coffee: '咖啡',
    tea: '茶叶',
  },
  数码: {
    phone: '手机',
    watch: '手表',
    headphones: '头戴耳机',
    earbuds: '入耳耳机',
    keyboard: '键盘',
    speaker: '音箱',
    powerbank: '充电宝',
    charger: '充电器',
  },
  家电: { ricecooker: '电饭煲', kettle: '电水壶', fan: '风扇', lamp: '灯具' },
  居家: {
    pot: '锅具',
    mug: '杯碟',
    thermos: '保温杯',
    towel: '毛巾',
    tissue: '纸品',
    detergent: '衣物清洁',
    bedding: '床上用品',
    storage: '收纳',
    toothbrush: '口腔护理',
    umbrella: '雨伞',
    pet: '宠物',
  },
  运动: { yogamat: '健身器材' },
  文具: { book: '图书本册', pens: '书写工具' },
  礼品卡: {},
}

const picture = (kind: string, tone: number) => `/pictures/goods/${kind}-${tone}.svg`

/** The categories of both levels in one list, as the server sends them; `parentId` is 0 on the first level. */
export const mallCategories = Object.entries(kinds).flatMap(([name, children], index) => {
  const id = index + 1
  const shown = Object.keys(children).slice(0, 2).join()
  const picUrl = shown ? banner('540x200', name, '自营好货 当日发出', shown, index) : ''
  return [
    { id, parentId: 0, name, picUrl, sort: id, status: 0 },
    ...Object.entries(children).map(([kind, title], place) => ({
      id: id * 100 + place,
      parentId: id,
      name: title,
      sort: place,
      status: 0,
      picUrl: picture(kind, (index + place) % 9),
    })),
  ]
})

/** The category of goods on the second level. */
export function categoryIdOf({ category, kind }: { category: string; kind: string }): number {
  return categories.indexOf(category) * 100 + Object.keys(kinds[category] ?? {}).indexOf(kind)
}

/** Whether goods of `categoryId` are found under `wanted`, which may be of either level. */
export function isUnder(wanted: number, categoryId: number): boolean {
  return wanted === categoryId || wanted === Math.floor(categoryId / 100)
}
