import { openMeituanApp, openWithoutMeituan } from '#/actions/links/openMeituan.ts'
import type { FreeMealShopLinks } from '#/services/activities/BaodanService.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens a shop at Meituan, to order or to look, or shows that there is no link to it. */
export async function openFreeMealShop(links: FreeMealShopLinks = {}, noLinkText = '暂无店铺链接') {
  const { dpUrl = '', wxAppOrgid: account = '', wxPath: path = '', lpUrl = '' } = links
  if (await openMeituanApp(dpUrl)) return
  if (account || lpUrl) await openWithoutMeituan({ account, path }, lpUrl)
  else showToast(noLinkText)
}
