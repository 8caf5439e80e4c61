import { launchAppOrWebView, launchUrlOrThrow, openInWebView } from '#/bridge/openLink.ts'
import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { isBlankOrNullText } from '#/net/format.ts'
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

/** Links that open as they are, by their type. `openConvertedActivity` has the others. */
const openers: Record<number, Opener> = {
  0: openRoute,
  1: openWebPage,
  3: launchUrlOrThrow,
  6: (link) => launchAppOrWebView(link),
}

/** Goods of Meituan, which are told in the arguments, and the red packet of Pinduoduo. */
const typesWithoutLink = [4, 15]

/** Opens a link that the operator has set. A type that nobody knows opens nothing. */
export async function openActivityLink(linkType: unknown, link: string, options: ActivityLinkOptions = {}) {
  if (typeof linkType !== 'number') return
  if (isBlankOrNullText(link) && !typesWithoutLink.includes(linkType)) return
  try {
    const open = openers[linkType]
    if (open) return await open(link, options)
    const { openConvertedActivity } = await import('./openConvertedActivity.ts')
    await openConvertedActivity(linkType, link, options)
  } catch (error) {
    appLog('activity link', linkType, link, error)
  }
}

function openRoute(link: string, { routeArguments }: ActivityLinkOptions) {
  const route = parseRouteLink(link, routeArguments)
  if (route) pushAnyRoute(route.name, route.args).catch((error) => appLog('activity link', link, error))
}

function openWebPage(url: string, options: ActivityLinkOptions) {
  openInWebView(url, {
    pageTitle: options.appBarTitle,
    showTitle: options.showAppBar,
    barColor: options.appBarTitleColor,
  })
}
