import { findGoods } from './goods.ts'

/** What the operator writes about goods. */
export const articles = [
  {
    id: 1,
    title: '年货怎么买不踩坑',
    content:
      '<h3>年货怎么买不踩坑</h3><p>坚果看<b>生产日期</b>，车厘子看<b>果径</b>，茶礼看<b>产区</b>。先领券再下单，回到订单中心还能拆红包。</p>{{product:0}}<p>送长辈的，我们更推荐下面几样：轻、实用、用得上。</p>',
    productList: [
      ...findGoods('tb', { category: '食品', order: 'sales' }).slice(0, 1),
      ...findGoods('tb', { category: '居家' }).slice(3, 5),
    ],
  },
]
