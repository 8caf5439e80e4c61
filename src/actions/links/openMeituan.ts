import { openMiniProgramOrWebPage } from '#/actions/platforms/openMiniProgram.ts'
import { findInstalledApp, openOutside } from '#/bridge/appLauncher.ts'
import type { WebViewPageOptions } from '#/bridge/openLink.ts'
import { outsideApps } from '#/bridge/outsideApps.ts'
import type { MeituanLinks } from '#/services/platforms/MeituanApi.ts'
import { settings } from '#/settings.ts'

/** Opens an offer in Meituan's app, else in its mini program, else on the web. */
export async function openMeituan({ app, miniProgram, web }: MeituanLinks) {
  if (!(await openMeituanApp(app))) await openWithoutMeituan(meituanTakeaway(miniProgram), web)
}

/** Returns whether the app has opened: not when it is missing, or has no link. */
export async function openMeituanApp(link: string): Promise<boolean> {
  const isInstalled = link !== '' && (await findInstalledApp(outsideApps.mt.packageName))
  return isInstalled && openOutside(link)
}

export function openWithoutMeituan(
  { account, path }: { account: string; path: string },
  web: string,
  options?: WebViewPageOptions,
) {
  const program = { account, path, text: '正在打开美团外卖小程序' }
  return openMiniProgramOrWebPage(program, web, { pageTitle: '美团', showTitle: true, ...options })
}

/** The mini program for food delivery. Without a page of its own it shows the one on which the operator earns. */
function meituanTakeaway(page: string) {
  const { meituanPromotionUrl, miniPrograms } = settings
  const bridge = '/index/pages/h5/h5?f_userId=1&f_token=1&s_cps=1&weburl='
  const path = page || (meituanPromotionUrl && bridge + encodeURIComponent(meituanPromotionUrl))
  return { account: path && miniPrograms.meituan, path }
}
