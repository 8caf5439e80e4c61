/*
 * Checks how a route link splits into a page name and arguments, and when it names no page.
 */
import { expect, test } from 'vitest'
import { parseRouteLink } from './routeLink.ts'

// A key without "=" is dropped, and so is what follows a second "=". Decoding the lone % would
// throw.
test.each([
  ['/customDirPage?id=12', { id: '12', showArrowBack: true }],
  ['/fans', {}],
  ['/fans?tabIndex=2&alone&name=a', { tabIndex: '2', name: 'a' }],
  ['/searchResult?keyword=保温杯 500%', { keyword: '保温杯 500%' }],
  ['/fans?a=b=c', { a: 'b' }],
])('%s opens its page with %o', (link, args) => {
  const given = { from: 'banner' }
  expect(parseRouteLink(link, given)).toEqual({ name: link.split('?')[0], args: { ...given, ...args } })
})

test.each(['/customDirPage', '/customDirPage?12'])('%s names no page of the operator', (link) => {
  expect(parseRouteLink(link)).toBeUndefined()
})
