import { launchAppOrWebView, launchUrlOrThrow, openInWebView } from '#/bridge/openLink.ts'
import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { parseRouteLink } from './routeLink.ts'

export interface ActivityLinkOptions {
  routeArguments?: RouteArguments
  /** Title bar of the web view. */
  appBarTitle?: string
  appBarTitleColor?: Colour
  showAppBar?: boolean
  /** False: a converted link is only fetched, so that its share word can be copied. */
  openAfterFetch?: boolean
}

type Opener = (link: string, options: ActivityLinkOptions) => unknown

/** What a link is, by its type. A further type is a further row. */
const openers = new Map<unknown, Opener>([
  [0, openRoute],
  [1, openWebPage],
  [3, (link) => link && launchUrlOrThrow(link)],
  [6, (link) => link && launchAppOrWebView(link)],
])

/** Opens a link that the operator has set. A type without a row opens nothing. */
export async function openActivityLink(linkType: unknown, link: string, options: ActivityLinkOptions = {}) {
  try {
    await openers.get(linkType)?.(link, options)
  } catch (error) {
    appLog('activity link', linkType, link, error)
  }
}

function openRoute(link: string, { routeArguments }: ActivityLinkOptions) {
  const route = parseRouteLink(link, routeArguments)
  if (route) pushAnyRoute(route.name, route.args).catch((error) => appLog('activity link', link, error))
}

function openWebPage(url: string, options: ActivityLinkOptions) {
  if (!url) return
  openInWebView(url, {
    pageTitle: options.appBarTitle,
    showTitle: options.showAppBar,
    barColor: options.appBarTitleColor,
  })
}
