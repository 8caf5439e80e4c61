import type { RouteArguments } from '#/navigator/Entry.ts'
import { appLog } from '#/net/appLog.ts'

const isTrue = (value: string) => value === 'true'

/** How the values of some keys are read; all others are texts. */
const readers: Record<string, (value: string) => unknown> = {
  tabIndex: readNumber,
  showArrowBack: isTrue,
  mtSelected: isTrue,
}

/**
 * Reads a route path with an optional query, such as `/fans?tabIndex=1`, into a page name and its
 * arguments, which join those given. Nothing when the page cannot be told.
 */
export function parseRouteLink(link: string, given: RouteArguments = {}) {
  const [name = '', query = ''] = link.split('?')
  const args = name.startsWith('/customDirPage') ? readPageId(query) : readEntries(query)
  if (args) return { name, args: { ...given, ...args } }
  appLog('route link without an id', link)
  return undefined
}

/** The pages that the operator lays out share one name; their id comes first, under whatever key. */
function readPageId(query: string): RouteArguments | undefined {
  const id = query.split('&')[0]?.split('=')[1]
  return id === undefined ? undefined : { id, showArrowBack: true }
}

/** An entry that cannot be read ends the reading; those before it count. */
function readEntries(query: string): RouteArguments {
  const args: RouteArguments = {}
  for (const entry of query ? query.split('&') : []) {
    const [key = '', text] = entry.split('=')
    const value = text === undefined ? undefined : (readers[key] ?? String)(text)
    if (value === undefined) {
      appLog('route link with an unreadable entry', entry)
      break
    }
    args[key] = value
  }
  return args
}

function readNumber(text: string): number | undefined {
  const value = Number(text)
  return text.trim() === '' || Number.isNaN(value) ? undefined : value
}
