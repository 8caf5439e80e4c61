import { openMeituanApp, openWithoutMeituan } from '#/actions/links/openMeituan.ts'
import type { FreeMealWays } from '#/services/activities/BaodanService.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens a shop at Meituan, to order or to look, or says that there is no way. */
export async function openFreeMealShop(ways: FreeMealWays = {}, noWay = '暂无店铺链接') {
  const { dpUrl = '', wxAppOrgid: account = '', wxPath: path = '', lpUrl = '' } = ways
  if (await openMeituanApp(dpUrl)) return
  if (account || lpUrl) await openWithoutMeituan({ account, path }, lpUrl)
  else showToast(noWay)
}
