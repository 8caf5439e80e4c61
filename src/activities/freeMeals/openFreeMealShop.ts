/*
 * Opens a shop's links in a fixed order of preference: the Meituan app first, then the other ways,
 * and a toast when there are none.
 */
import { openMeituanApp, openWithoutMeituan } from '#/actions/links/openMeituan.ts'
import type { WebViewPageOptions } from '#/bridge/openLink.ts'
import type { FreeMealShopLinks } from '#/services/activities/BaodanService.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens a shop at Meituan to look at it. */
export function openFreeMealShop(links?: FreeMealShopLinks) {
  return openShop(links, '暂无店铺链接', { barColor: '#FFD600' })
}

/** Opens a shop at Meituan for the order. */
export function openFreeMealOrder(links: FreeMealShopLinks, shopName: string) {
  return openShop(links, '暂无下单链接', { title: shopName || '美团外卖' })
}

async function openShop(links: FreeMealShopLinks = {}, noLinkText: string, webPage: WebViewPageOptions) {
  // Missing links become empty strings, so the toast appears only if the app didn't open and both
  // account and lpUrl are empty. A path alone doesn't count.
  const { dpUrl = '', wxAppOrgid: account = '', wxPath: path = '', lpUrl = '' } = links
  if (await openMeituanApp(dpUrl)) return
  if (account || lpUrl) await openWithoutMeituan({ account, path }, lpUrl, webPage)
  else showToast(noLinkText)
}
