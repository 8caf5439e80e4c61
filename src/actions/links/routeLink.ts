import type { RouteArguments } from '#/navigator/Entry.ts'
import { appLog } from '#/net/appLog.ts'

/**
 * Reads a route path with an optional query, such as `/fans?tabIndex=1`, into a page name and its arguments,
 * which join those given. Undefined when the link names no page.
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

/** The operator writes the values as they are, without an encoding. */
function readEntries(query: string): RouteArguments {
  const entries = query.split('&').map((entry) => entry.split('='))
  return Object.fromEntries(entries.filter(([key, value]) => key && value !== undefined))
}
