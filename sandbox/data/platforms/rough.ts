import type { Goods } from './goods.ts'

/** Goods as replies have them: any field but the id may be missing or of another type. */
export type SentGoods = Readonly<
  Pick<Goods, 'id' | 'goodsId' | 'platform' | 'category'> &
    Record<Exclude<keyof Goods, 'id' | 'goodsId' | 'platform' | 'category'>, unknown>
>

/** What the data of real shops has now and then. */
const faults: ((goods: Goods) => Partial<SentGoods>)[] = [
  () => ({ img: null }),
  () => ({ img: '' }),
  () => ({ img: 'null' }),
  () => ({ img: '/pictures/goods/gone.svg' }),
  () => ({ startPrice: null, coupon: 0 }),
  () => ({ startPrice: '', endPrice: null, feePlatform: 0 }),
  ({ startPrice, endPrice, sales }) => ({
    startPrice: startPrice.toFixed(2),
    endPrice: String(endPrice),
    sales: String(sales),
  }),
  () => ({ sales: '热销1000+件' }),
  () => ({ sales: '热销10万+件', comments: '20万+' }),
  () => ({ sales: 0, comments: null }),
  () => ({ dtitle: 'null', labels: null }),
  () => ({ shopName: null, brandName: '' }),
  ({ labels }) => ({ labels: ['', null, '官方补贴立减再享满三百减五十', ...labels] }),
]

export function roughen(goods: Goods): SentGoods {
  const chance = goods.id % 307
  return { ...goods, ...faults[chance % 8 === 0 ? chance / 8 : -1]?.(goods) }
}
