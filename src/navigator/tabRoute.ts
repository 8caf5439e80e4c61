import { appLog } from '#/net/appLog.ts'
import type { RouteArguments } from './Entry.ts'

/** In a tab, whatever follows the names of these pages is left out. */
const plainNames = [
  '/aiAssistantPage',
  '/priceAlertPage',
  '/listRanking',
  '/listJdRanking',
  '/listTop',
  '/mallCategoryPage',
  '/mallCartPage',
]

/** The page that a tab shows, by the address that the server gives it. */
export function tabRoute(url = ''): { name: string; args: RouteArguments } {
  if (url.startsWith('/customDirPage')) {
    const id = url.split('?')[1]?.split('=')[1]
    if (id === undefined) appLog('A tab names no page', url)
    return { name: '/customDirPage', args: { id } }
  }
  return { name: plainNames.find((name) => url.startsWith(name)) ?? url, args: {} }
}
