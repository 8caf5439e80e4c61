/*
 * Checks placeArticleGoods case by case: a repeated placeholder yields its card twice but uses the
 * place once, while a place outside the list or an unreadable one leaves no trace.
 */
import { expect, test } from 'vitest'
import { placeArticleGoods } from './placeArticleGoods.ts'

const card = (place: number) => `<product-card data-index="${place}"></product-card>`

test.each([
  ['<p>文{{product:0}}</p>', 0, '<p>文</p>', []],
  ['<p>前{{product:1}}后</p>', 3, `<p>前${card(1)}后</p>`, [0, 2]],
  ['{{product:0}}{{product:0}}', 1, card(0) + card(0), []],
  ['文{{product:9}}', 1, '文', [0]],
  ['文{{product:-1}}{{product:x}}{{product:}}', 1, '文', [0]],
])('the article "%s" with %i goods', (content, goodsCount, html, rest) => {
  expect(placeArticleGoods(content, goodsCount)).toEqual({ html, rest })
})
