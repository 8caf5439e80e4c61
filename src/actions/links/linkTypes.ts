import { launchAppOrWebView, launchUrlOrThrow, openInWebView } from '#/bridge/openLink.ts'
import type { RouteArguments } from '#/navigator/Entry.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import type { Colour } from '#/ui/style/colours.ts'
import type { activityConversions } from './activityConversions.ts'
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

/** A link that opens as it is. */
interface DirectLink {
  open: (link: string, options: ActivityLinkOptions) => unknown
}

/** A link that the server first turns into one which carries the user's rebate. */
export interface ConvertedLinkType {
  /** A function of `activityConversions.ts`, which is loaded with the first of these links. */
  convert: keyof typeof activityConversions
  /** Where the user has to authorise the operator first, or the rebate is lost. */
  platform?: 'tb' | 'pdd'
  /** Takeaway and rides bring a rebate, which only a logged-in user can get. */
  bringsRebate?: boolean
  /** The link may be empty. */
  needsNoLink?: boolean
  /** The server also makes a share word. */
  hasShareWord?: boolean
  /** Stands under the loading ring. */
  text?: string
  /** Shown when the server has made no link. */
  noLinkText?: string
}

/** All types of links that the operator can set. */
export const linkTypes: Record<number, DirectLink | ConvertedLinkType | undefined> = {
  0: { open: openRoute },
  1: { open: openWebPage },
  2: { convert: 'taobaoActivity', platform: 'tb', hasShareWord: true },
  3: { open: launchUrlOrThrow },
  4: { convert: 'meituanGoods', bringsRebate: true, needsNoLink: true },
  5: { convert: 'idleFishActivity' },
  6: { open: (link) => launchAppOrWebView(link) },
  7: { convert: 'takeawayInTaobao', bringsRebate: true },
  8: { convert: 'takeawayInWeChat', bringsRebate: true },
  9: { convert: 'meituanActivity', bringsRebate: true },
  10: { convert: 'miniProgramPage' },
  11: { convert: 'jdGoods', hasShareWord: true },
  12: { convert: 'offersPage', noLinkText: '网络不可用' },
  13: { convert: 'jdTakeout', bringsRebate: true },
  14: {
    convert: 'didiActivity',
    bringsRebate: true,
    text: '正在打开微信小程序',
    noLinkText: '滴滴活动转链失败',
  },
  15: { convert: 'pddRedPacket', platform: 'pdd', needsNoLink: true, text: '正在打开拼多多' },
  16: { convert: 'localLife' },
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
