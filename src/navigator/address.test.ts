import { expect, test } from 'vitest'
import { parseAddress } from './address.ts'

test('an address names a page and its plain arguments', () => {
  expect(parseAddress('#/detail?id=007&order=9007199254740993&page=2&all=true&q=%E8%8C%B6&s=')).toEqual({
    name: '/detail',
    args: { id: '007', order: '9007199254740993', page: 2, all: true, q: '茶', s: '' },
  })
})
