import { findInstalledApp, openOutside } from '#/bridge/appLauncher.ts'
import { targetAppForUrl, toAppSchemeUrl } from '#/bridge/outsideApps.ts'
import { showToast } from '../showToast.tsx'

/** Opens a link in its app, or says that the app is missing. */
export async function openSchemeLinkInApp(target: string) {
  const url = toAppSchemeUrl(target)
  if (!url) return
  if (await findInstalledApp(targetAppForUrl(url).packageName)) await openOutside(url)
  else showMissingApp(url)
}

export function showMissingApp(link: string) {
  showToast(`${targetAppForUrl(link).name}APP未安装`)
}
