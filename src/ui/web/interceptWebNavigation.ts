import { isWebAddress, toAppSchemeUrl } from '#/bridge/outsideApps.ts'
import { settings } from '#/settings.ts'

/** What happens when a page is about to go to another address. */
export type Navigation =
  | 'load'
  | 'stay'
  /** A new page under the title of the privacy policy. */
  | 'openPrivacyPage'
  /** A new page under the name of its site. */
  | 'openSite'
  | 'openPage'
  | 'launchApp'
  /** Opens the app; the page stays where it is. */
  | 'launchSchemeLink'
  /** WeChat Pay wants to know where the payment began. */
  | 'loadWithReferer'
  | 'loadAndOpenStore'

export interface VisitedPage {
  /** The address with which the page was opened. */
  initial: string
  /** Whether links of all outside apps are opened in them. */
  check: boolean
  /** The payment that has been loaded with its referer. */
  payment: string
  privacyUrl: string
  /** The addresses of all agreements with the user. */
  agreements: string[]
}

/** The first rule that applies decides. An empty setting switches its rule off. */
export function interceptWebNavigation(target: string, page: VisitedPage): Navigation {
  const contains = (part: string) => part !== '' && target.includes(part)
  const isWeb = isWebAddress(target)

  // A page that comes back to where it began must not open itself again.
  if (isWeb && target === page.initial) return 'load'
  const privacyBase = page.privacyUrl.slice(0, page.privacyUrl.lastIndexOf('/'))
  if (isWeb && privacyBase && page.initial.includes(privacyBase)) {
    return page.agreements.includes(target) ? 'openPrivacyPage' : 'openSite'
  }
  if (isWeb && settings.h5PagesUrl && page.initial.startsWith(settings.h5PagesUrl)) return 'openPage'
  // Whatever app it names: another scheme reaches into the phone.
  if (!isWeb && !isOutsideLink(toAppSchemeUrl(target))) return 'stay'
  if (isPaymentAppLink(target) || settings.jdDomains.some(contains)) return 'launchApp'
  if (contains(settings.alipayDomain)) {
    return settings.alipayPaymentHosts.some(contains) ? 'load' : 'launchApp'
  }
  if (contains(settings.wechatPayOrigin)) return target === page.payment ? 'load' : 'loadWithReferer'
  if (page.check && toAppSchemeUrl(target)) return 'launchSchemeLink'
  if (settings.appStoreOrigin && target.startsWith(settings.appStoreOrigin)) return 'loadAndOpenStore'
  return isWeb ? 'load' : 'stay'
}

/** The links with which a payment goes on in its app. */
export function isPaymentAppLink(link: string): boolean {
  return /^(weixin|alipays?):\/\//.test(link)
}

function isOutsideLink(link = ''): boolean {
  const schemes =
    /^(taobao|openapp\.jdmobile|pinduoduo|snssdk1128|eleme|vipshop|i?meituan|weixin|alipays?|didi\w*):\/\//
  return isWebAddress(link) || schemes.test(link)
}
