import { appLog } from '#/net/appLog.ts'
import type { RouteArguments } from './Entry.ts'

/** Pages that have a form of their own for standing in a tab. */
const tabForms: [address: string, name: string][] = [
  ['/aiAssistantPage', '/aiHomeKeepAlivePage'],
  ['/priceAlertPage', '/priceAlertKeepAlivePage'],
  ['/listRanking', '/listRankingKeepAlivePage'],
  ['/listJdRanking', '/listJdRankingKeepAlivePage'],
  ['/listTop', '/listTopKeepAlivePage'],
  ['/mallCategoryPage', '/mallCategoryKeepAlivePage'],
  ['/mallCartPage', '/mallCartKeepAlivePage'],
]

/** The route behind a tab's address. */
export function tabRoute(url = ''): { name: string; args: RouteArguments } {
  if (url.startsWith('/customDirPage')) {
    const id = url.split('?')[1]?.split('=')[1]
    if (id === undefined) appLog('A tab names no page', url)
    return { name: '/customDirKeepAlivePage', args: { id, showArrowBack: false } }
  }
  const form = tabForms.find(([address, name]) => url.startsWith(address) && !url.startsWith(name))
  return { name: form?.[1] ?? url, args: {} }
}
