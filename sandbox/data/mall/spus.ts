/*
 * Turns goods of the shared `mall` shelf into articles as the mall shows them, and finds them by
 * query or by id. `findSpus` returns the plain goods with prices in yuan, while `spuOf` and
 * `skuOf` build the whole article with its SKUs and prices in fen. Articles are built anew on each
 * call and nothing is kept, so changing one affects no later reply. Everything about an article
 * derives from its goods, which keeps it the same each time.
 */
import { banner } from '../../pictures/addresses.ts'
import { type Goods, shelfOf } from '../platforms/goods.ts'
import { searchGoods } from '../platforms/search.ts'
import { categoryIdOf, isUnder } from './categories.ts'
import { skusOf } from './skus.ts'

/**
 * Follows what `makeSpu` builds. The entries of `faults` are typed as plain objects, so the nulls
 * they bring in do not show in this type.
 */
export type Spu = ReturnType<typeof makeSpu>

const shelf = shelfOf('mall')

/** 1: sent, 2: fetched at a shop. Most goods come both ways. */
const deliveryTypes: Record<number, number[]> = { 3: [2], 7: [1] }

function makeSpu(goods: Goods) {
  const { id, title, img, kind, labels } = goods
  // Has at least one entry, since `skusOf` drops only combinations beyond the first value of the
  // first property. `Math.min` below therefore has a price to return.
  const skus = skusOf(goods)
  const tone = Number(/-(\d)/.exec(img)?.[1])
  // `faults` is spread last to replace good values: 100018 leaves 11 when divided by 97, so it
  // gets the picture with backslashes and no slider. The slider otherwise has one to four
  // pictures, as `id % 4` cuts off the front of the steps.
  return {
    id,
    name: title,
    categoryId: categoryIdOf(goods),
    introduction: id % 5 ? labels.join('，') : null,
    picUrl: img,
    sliderPicUrls: [0, 2, 5, 7]
      .slice(id % 4)
      .map((step) => `/pictures/goods/${kind}-${(tone + step) % 9}.svg`),
    description: id % 13 ? describe(goods, tone) : '',
    price: Math.min(...skus.map((sku) => sku.price)),
    marketPrice: Math.round(goods.startPrice * 100),
    salesCount: goods.sales,
    stock: skus.reduce((sum, sku) => sum + sku.stock, 0),
    status: 1,
    deliveryTypes: deliveryTypes[id % 10] ?? [1, 2],
    skus,
    ...faults[id % 97],
  }
}

/** What goes wrong when people fill in a form; by the goods that it has happened to. */
const faults: Record<number, object> = {
  11: { picUrl: '\\pictures\\goods\\mug-4.svg', sliderPicUrls: null },
  29: { picUrl: null, sliderPicUrls: [] },
  47: { sliderPicUrls: ['/pictures/goods/gone.svg', '/pictures/goods/bag-1.svg'] },
}

/** As shops write it: a few words, then tall pictures one below the other. */
function describe({ dtitle, labels, kind }: Goods, tone: number): string {
  const pictures = [dtitle, ...labels].map((words, index) =>
    banner('detail', words, '每一处都替你想到', kind, tone + index),
  )
  return `<p>${dtitle}，${labels.join('，')}。</p>${pictures.map((url) => `<p><img src="${url}"></p>`).join('')}`
}

interface SpuQuery {
  categoryIds?: number[]
  ids?: number[]
  keyword?: string
  sortField?: string
  ascending?: boolean
}

/**
 * Goods carry no date here, so a higher id counts as newer.
 */
const orders: Record<string, (goods: Goods) => number> = {
  salesCount: ({ sales }) => sales,
  price: ({ endPrice }) => endPrice,
  createTime: ({ id }) => id,
  id: ({ id }) => id,
}

/** The goods that fit a query. A reply needs more of them: see `makeSpu`. */
export function findSpus({
  categoryIds = [],
  ids = [],
  keyword,
  sortField = '',
  ascending,
}: SpuQuery): Goods[] {
  // An empty list sets no limit. Several categories widen the result, while ids and categories
  // together narrow it.
  const found = searchGoods(shelf, keyword).filter(
    (goods) =>
      (ids.length === 0 || ids.includes(goods.id)) &&
      (categoryIds.length === 0 || categoryIds.some((wanted) => isUnder(wanted, categoryIdOf(goods)))),
  )
  const by = orders[sortField]
  // Descending unless `ascending` is true. An unknown field keeps the order of the search, and
  // `toSorted` leaves `found` untouched.
  return by ? found.toSorted((one, other) => (by(one) - by(other)) * (ascending ? 1 : -1)) : found
}

export function spuOf(id: number): Spu | undefined {
  // Relies on the shelf standing in order of id from 100000 on: 100054 is at index 54. Ids outside
  // the shelf give undefined.
  const goods = shelf[id - 100_000]
  return goods && makeSpu(goods)
}

export function skuOf(id: number) {
  // `skusOf` numbers SKUs as a hundred times the article plus the index: 10002403 is index 3 of
  // article 100024. A combination that was never made gives undefined.
  const spu = spuOf(Math.floor(id / 100))
  const sku = spu?.skus.find((one) => one.id === id)
  return spu && sku && { spu, sku }
}
