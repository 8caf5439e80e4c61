/*
 * Checks which page and arguments the address of a tab leads to; the id is whatever stands between
 * the first two equals signs of the query, even '12&from'.
 */
import { expect, test } from 'vitest'
import { tabRoute } from './tabRoute.ts'

test.each([
  ['/mePage', '/mePage', {}],
  ['/customDirPage?id=12', '/customDirPage', { id: '12' }],
  ['/customDirPage?id=12&from=tab', '/customDirPage', { id: '12&from' }],
  ['/customDirPage', '/customDirPage', {}],
  ['/aiAssistantPage?x=1', '/aiAssistantPage', {}],
  ['/listRanking?showArrowBack=true', '/listRanking', {}],
  ['/listRankingKeepAlivePage', '/listRanking', {}],
  ['/mallCartKeepAlivePage', '/mallCartKeepAlivePage', {}],
])('the tab %s opens %s', (url, name, args) => {
  // Without a query the id is undefined, which `toEqual` accepts as equal to no id at all.
  expect(tabRoute(url)).toEqual({ name, args })
})
