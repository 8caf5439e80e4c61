import { findGoods } from '../../sandbox/data/goods.ts'

const shelf = findGoods('tb')

/** One reply with 10,000 goods. */
export const manyGoods = {
  code: 0,
  data: {
    list: Array.from({ length: 10_000 }, (_, number) => ({ ...shelf[number % shelf.length], id: number })),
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
