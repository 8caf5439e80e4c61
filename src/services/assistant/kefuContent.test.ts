/*
 * Feeds raw message contents to the reader, one row per content type and JSON shape, and compares
 * the whole object that comes back.
 */
import { expect, test } from 'vitest'
import { readKefuContent } from './kefuContent.ts'

/**
 * What goods and orders look like when the content names nothing: ids become 0 and texts "", and
 * only goods get a title of their own. Rows spread these and override what their JSON supplies.
 */
const goods = { kind: 'goods', id: 0, title: '商品', picture: '', price: '' }
const order = { kind: 'order', id: 0, number: '', title: '', status: '' }

// "2026" parses as JSON but is no object, so it must come back as written.
test.each([
  [1, '{"text":"在吗[可爱]"}', { kind: 'text', text: '在吗[可爱]' }],
  [1, '在吗', { kind: 'text', text: '在吗' }],
  [1, '2026', { kind: 'text', text: '2026' }],
  [2, '{"picUrl":"/a.png"}', { kind: 'picture', address: '/a.png' }],
  [5, '客服已接入', { kind: 'notice', text: '客服已接入' }],
  [
    10,
    '{"spuId":7,"title":"茶","picUrl":"/t.png","price":"9.90"}',
    { kind: 'goods', id: 7, title: '茶', picture: '/t.png', price: '9.90' },
  ],
  [
    10,
    '{"id":7,"name":"茶","imageUrl":"/t.png","price":null}',
    { ...goods, id: 7, title: '茶', picture: '/t.png' },
  ],
  [10, '', goods],
  [
    11,
    '{"orderId":3,"orderNo":"A3","productTitle":"茶","statusText":"待付款"}',
    { kind: 'order', id: 3, number: 'A3', title: '茶', status: '待付款' },
  ],
  [11, '{"no":"A3"}', { ...order, number: 'A3' }],
  [7, '{"text":"?"}', { kind: 'text', text: '{"text":"?"}' }],
])('content of type %i, %s', (contentType, content, shown) =>
  expect(readKefuContent({ contentType, content })).toEqual(shown),
)
