import { expect, test } from 'vitest'
import { tabRoute } from './tabRoute.ts'

test.each([
  ['/mePage', '/mePage', {}],
  ['/customDirPage?id=12', '/customDirKeepAlivePage', { id: '12', showArrowBack: false }],
  ['/customDirPage?id=12&from=tab', '/customDirKeepAlivePage', { id: '12&from', showArrowBack: false }],
  ['/customDirPage', '/customDirKeepAlivePage', { showArrowBack: false }],
  ['/aiAssistantPage?x=1', '/aiHomeKeepAlivePage', {}],
  ['/listRanking', '/listRankingKeepAlivePage', {}],
  ['/listRankingKeepAlivePage', '/listRankingKeepAlivePage', {}],
  ['/listJdRanking', '/listJdRankingKeepAlivePage', {}],
  ['/listTop', '/listTopKeepAlivePage', {}],
  ['/mallCartPage', '/mallCartKeepAlivePage', {}],
])('the tab %s opens %s', (url, name, args) => {
  expect(tabRoute(url)).toEqual({ name, args })
})
