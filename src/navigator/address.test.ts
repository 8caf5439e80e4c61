/*
 * Checks that parseAddress and readRoute together turn the text of an address into typed
 * arguments.
 */
import { expect, test } from 'vitest'
import { parseAddress } from './address.ts'
import { readRoute } from './routes.ts'

test('an address names a page and its plain arguments, which the page reads as what they are', () => {
  const { name, args } = parseAddress(
    '#/customDirPage?id=007&showArrowBack=false&keyword=%E8%8C%B6&itemName=',
  )
  expect(readRoute(name, args)).toEqual({
    name: '/customDirPage',
    args: { id: '007', showArrowBack: false, keyword: '茶', itemName: '' },
  })
})

// Plain objects inherit a constructor, so readRoute must look for own names only; /webview fails
// for want of its url.
test.each([
  ['/nowhere', {}],
  ['constructor', {}],
  ['/webview', { title: '活动' }],
])('%s with %j opens nothing', (name, args) => expect(readRoute(name, args)).toBeUndefined())
