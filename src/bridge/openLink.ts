import { isBlankOrNullText, isNotBlank } from '#/lib/texts.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { findInstalledApp, openOutside } from './appLauncher.ts'
import { targetAppForUrl, toAppSchemeUrl } from './outsideApps.ts'

/** A text from the server, which may be missing. */
type Link = string | null | undefined

interface MissingApp {
  /** What the web view opens when the app is missing; by default the link itself. */
  fallbackUrl?: Link
  /** Runs in place of the web view when the app is missing. */
  callback?: () => void
}

export interface WebViewPageOptions {
  /** The title, unless the address belongs to a known app. "闲鱼" marks the link as one of that app. */
  pageTitle?: string
  /** The title, whatever the address. */
  title?: string
  showTitle?: boolean
  /** Whether links inside the page may open outside apps. */
  overrideUrl?: boolean
  onlyShowArrowBack?: boolean
  barColor?: string
}

interface OpenLinkOptions
  extends MissingApp,
    Pick<WebViewPageOptions, 'pageTitle' | 'overrideUrl' | 'barColor'> {
  /** Hands the link to the app as it stands. */
  launchDirect?: boolean
}

/** Opens a link in the outside app that it belongs to, or inside the application when that app is missing. */
export async function openLink(link: Link, options: OpenLinkOptions = {}) {
  if (isBlankOrNullText(link)) return
  const { fallbackUrl, callback, launchDirect, ...webView } = options
  if (await findInstalledApp(targetAppForUrl(link, webView.pageTitle).packageName)) {
    await (launchDirect ? launchUrlOrThrow(link) : launchAppOrWebView(link, options))
  } else if (callback) callback()
  else openInWebView(isNotBlank(fallbackUrl) ? fallbackUrl : link, webView)
}

export async function launchAppOrWebView(link: string, { fallbackUrl, callback }: MissingApp = {}) {
  const isInstalled = await findInstalledApp(targetAppForUrl(link).packageName)
  if (!isInstalled && callback) return callback()
  const appLink = isInstalled && (toAppSchemeUrl(link) ?? ownScheme(link))
  if (appLink && (await openOutside(appLink))) return
  void pushNamedRoute('/webview', { url: isNotBlank(fallbackUrl) ? fallbackUrl : link })
}

/** A link that is no web address is one of its app already. */
function ownScheme(link: string) {
  return /^https?:/.test(link) ? undefined : link
}

export async function launchUrlOrThrow(link: string) {
  if (!(await openOutside(link))) throw new Error(`Could not launch ${link}`)
}

export function openInWebView(url: string, options: WebViewPageOptions = {}) {
  const { pageTitle = '', showTitle = false, overrideUrl = true, onlyShowArrowBack = false } = options
  void pushNamedRoute('/webview', {
    url,
    title: options.title || targetAppForUrl(url, pageTitle).name || pageTitle,
    check: false,
    color: options.barColor,
    showTitle,
    overrideUrl,
    onlyShowArrowBack,
  })
}

export function openLinkRedThemed(link: Link, fallbackUrl?: Link) {
  return openLink(link, { fallbackUrl, barColor: '#F44336' })
}

/** Sets no title, whatever its name says: web pages get an orange bar, and their links stay inside the application. */
export function openLinkWithTitle(link: Link, missingApp?: MissingApp) {
  return openLink(link, { ...missingApp, barColor: '#FF5E00', overrideUrl: false })
}

export function openLinkWithCallback(link: Link, callback?: () => void) {
  return openLink(link, { callback, barColor: '#FF5E00' })
}

export function openPddAppLink(link: Link, missingApp?: MissingApp) {
  return openLink(link, { ...missingApp, barColor: '#FF5E00' })
}

/** The deep links of Vipshop go to the app unchanged. */
export function openVipAppLink(link: Link, missingApp?: MissingApp) {
  return openLink(link, { ...missingApp, launchDirect: true, barColor: '#FB008D' })
}

export function openDouyinAppLink(link: Link, fallbackUrl?: Link) {
  return openLink(link, { fallbackUrl, barColor: '#000000' })
}

export function openIdleFishLink(link: Link, fallbackUrl?: Link) {
  return openLink(link, { fallbackUrl, pageTitle: '闲鱼', barColor: '#FFD100' })
}
