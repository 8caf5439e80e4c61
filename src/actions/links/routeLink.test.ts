import { expect, test } from 'vitest'
import { parseRouteLink } from './routeLink.ts'

test.each([
  ['/customDirPage?id=12', { id: '12', showArrowBack: true }],
  ['/fans', {}],
  [
    '/fans?tabIndex= 2 &showArrowBack=true&mtSelected=yes&name=a',
    { tabIndex: 2, showArrowBack: true, mtSelected: false, name: 'a' },
  ],
  ['/fans?name=a&tabIndex=x&showArrowBack=true', { name: 'a' }],
  ['/fans?name=a&tabIndex=&showArrowBack=true', { name: 'a' }],
  ['/fans?name=a&alone&showArrowBack=true', { name: 'a' }],
  ['/fans?a=b=c', { a: 'b' }],
])('%s opens its page with %o', (link, args) => {
  const given = { from: 'banner' }
  expect(parseRouteLink(link, given)).toEqual({ name: link.split('?')[0], args: { ...given, ...args } })
})

test.each(['/customDirPage', '/customDirPage?12'])('%s names no page of the operator', (link) => {
  expect(parseRouteLink(link)).toBeUndefined()
})
