import { findSpus, spuOf } from '../../sandbox/data/mall/spus.ts'
import { findGoods } from '../../sandbox/data/platforms/goods.ts'

const shelf = findGoods('tb')

/** One reply with 10,000 goods, each with a picture of its own. */
export const manyGoods = {
  code: 0,
  data: {
    list: Array.from({ length: 10_000 }, (_, id) => {
      const goods = shelf[id % shelf.length]
      return { ...goods, id, img: `${goods?.img}?${id}` }
    }),
    total: 0,
  },
}

/** A page with nothing but goods in two columns. */
export const goodsPage = {
  code: 0,
  data: {
    id: 12,
    property: {
      components: [
        { id: 'AppProductList', property: { dataType: 'listTbGoods', itemType: '32', layoutType: 'twoCol' } },
      ],
    },
  },
}

const spus = findSpus({}).flatMap(({ id }) => spuOf(id) ?? [])

/** A cart with 200 lines. */
export const fullCart = {
  code: 0,
  data: {
    validList: Array.from({ length: 200 }, (_, id) => {
      const spu = spus[id % spus.length]
      return { id, count: 1, selected: true, spu, sku: { ...spu?.skus[0], stock: 99 } }
    }),
  },
}
