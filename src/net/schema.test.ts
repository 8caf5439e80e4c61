/*
 * Feeds the schemas values as a server may send them and compares what is read, first field by
 * field, then for records, lists and pages. Expected values show both the reading and what stands
 * in for something unreadable.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import {
  asSent,
  count,
  fenFromYuan,
  flag,
  id,
  listOf,
  listPage,
  maybe,
  needed,
  number,
  record,
  text,
  time,
} from './schema.ts'

// Each row holds a schema, the values sent and, in the same order, what is read. The large id
// stays a text, while `count` makes a number of such a value.
test.each([
  [text, [' 茶 ', 12.5, Number.NaN, {}, 'null', null], ['茶', '12.5', '', '', '', '']],
  [
    number,
    ['12', ' 1.5 ', 0, '', '约十', [], null],
    [12, 1.5, 0, undefined, undefined, undefined, undefined],
  ],
  [count, ['3', null, 'x', '2000000000000000000'], [3, 0, 0, 2e18]],
  [id, ['3', 7, null, 'x', '1798765432109876543'], [3, 7, 0, 0, '1798765432109876543']],
  [flag, [true, 1, 'true', 0, 'no', null, {}], [true, true, true, false, false, false, false]],
  [asSent, ['007', 7, '', null, {}], ['007', 7, '', undefined, undefined]],
  [
    fenFromYuan,
    [19.99, '1.005', '0.29', 0, '', 'null', '免费'],
    [1999, 101, 29, 0, undefined, undefined, undefined],
  ],
  [
    time,
    [0, '1767225600000', '2026-01-01 08:00:00', 'soon', null],
    [new Date(0), new Date(1767225600000), new Date(1767225600000), undefined, undefined],
  ],
])('field %#', (schema, values, read) => {
  // The fallback for unreadable values lies in `record`: alone, `number` would fail on "约十"
  // instead of giving undefined.
  const fields = record({ value: schema as never })
  expect(values.map((value) => (v.parse(fields, { value }) as { value?: unknown }).value)).toEqual(read)
})

const category = record({ title: needed(text), cid: asSent })
const shelf = record({ list: listOf(category), owner: maybe(category) })

test('a broken entry leaves its list and takes nothing else along', () => {
  // Three entries lack a readable title and go. The last one loses only its `cid`, and the owner
  // without a title vanishes as a whole.
  const list = [null, { title: '零食', cid: '7', more: [1] }, { cid: 8 }, 'x', { title: '茶', cid: {} }]
  expect(v.parse(shelf, { list, owner: { title: '' } })).toEqual({
    list: [{ title: '零食', cid: '7', more: [1] }, { title: '茶' }],
  })
})

test('what is no list is none, and what is no record cannot be read', () => {
  expect(v.parse(shelf, { list: 'null' })).toEqual({ list: [] })
  expect(v.safeParse(shelf, [1]).success).toBe(false)
  expect(v.safeParse(shelf, '<html>').success).toBe(false)
})

test.each([
  ['three entries, one of them broken, have others behind them', 2, {}, { cursor: 'next' }],
  ['two do not', 1, {}, { cursor: '0' }],
  ['the server knows how many there are', 2, { total: 3 }, { total: 3 }],
])('on pages of three: %s', (_, whole, more, next) => {
  // The first entry has no title and is dropped, but still counts as sent. With two whole ones, 3
  // of 3 fill the page; with one, 2 of 3 end the list.
  const list = [{ cid: 7 }, ...Array.from({ length: whole }, (_, cid) => ({ title: '茶', cid }))]
  const { items, ...rest } = v.parse(listPage(category, 3), { list, ...more })
  expect(items).toHaveLength(whole)
  expect(rest).toEqual({ pageSize: 3, ...next })
})
